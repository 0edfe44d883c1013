import { html, render, type TemplateResult } from 'lit-html'
import { addDeclarant } from '../../ledger/declarants/declarants'
import { openContextMenu } from '../controls/anchored-menu'
import { pressAndHold } from '../controls/press-and-hold'
import { searchForm } from '../controls/search-form'
import { backButton } from '../shell/navigation'
import { type ListedDeclarant, pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import { type ManagedLists, managedList, togglePicked } from './managed-list'

/** All declarants. */
export function renderManagedDeclarants(lists: ManagedLists): void {
  render(declarantsPage(lists), lists.page.section('declarant-list'))
}

const declarantSearch = () => document.querySelector<HTMLInputElement>('#manageDeclarantSearch')

export function startManagedDeclarants(lists: ManagedLists): void {
  lists.show('declarant')
  const { page, picked } = lists
  const personOf = (row: HTMLElement) => page.declarants.find(({ id }) => id === row.getAttribute('data-id'))
  const { cancel } = pressAndHold(pageElement('manageDeclarantList'), {
    rows: '.row',
    mayHold: () => !picked.declarant,
    onTap: (row) => {
      const person = personOf(row)
      if (!person) return
      if (picked.declarant) togglePicked(lists, 'declarant', person.id)
      else page.ports.declarants.openManagedPolicy(person)
    },
    onHold: (row) => {
      const person = personOf(row)
      if (person && !picked.declarant) openDeclarantMenu(lists, row, person) // a right click comes here in any mode
    },
  })
  lists.cancelHold = cancel
}

function openDeclarantMenu({ page }: ManagedLists, row: HTMLElement, person: ListedDeclarant): void {
  const { declarants } = page.ports
  openContextMenu(row, [
    { label: '设置', action: () => declarants.openManagedPolicy(person) },
    { label: '删除', danger: true, action: () => declarants.requestDeclarantDelete(person, { managed: true }) },
  ])
}

function deletePicked(lists: ManagedLists): void {
  lists.show('declarant') // whoever has gone meanwhile is picked no more
  const { declarant: picked } = lists.picked
  if (picked?.size) lists.page.ports.declarants.prepareDeclarantDeletion({ people: [...picked] })
}

const newName = (): HTMLInputElement => pageElement('newDeclarantName') as HTMLInputElement

const addTypedDeclarant = ({ page }: ManagedLists) =>
  mutationHandler(page, {
    capture: () => newName().value,
    run: async (name) => {
      if (!(await commit(page, addDeclarant(page.state, name)))) return
      if (newName().value === name) newName().value = ''
      page.showToast('已添加申报人')
    },
  })

function declarantsPage(lists: ManagedLists): TemplateResult {
  const query = declarantSearch()?.value.trim().toLowerCase() ?? ''
  const items = lists.page.declarants.filter(({ name, nicknames }) =>
    [name, ...nicknames].join(' ').toLowerCase().includes(query),
  )
  const search = {
    className: 'managed-line',
    id: 'manageDeclarantSearch',
    label: '搜索申报人设置',
    placeholder: '搜索申报人',
    clearId: 'clearManageDeclarantSearch',
    clearLabel: '清除搜索',
    isEmpty: !query,
  }
  return html`
    <header class="header">
      ${backButton(lists.page, 'settings', '返回')}
      <h1>申报人设置</h1>
    </header>
    ${searchForm(search, () => lists.show('declarant'))}
    <form class="managed-line ask" @submit=${addTypedDeclarant(lists)}>
      <input
        class="field"
        id="newDeclarantName"
        placeholder="输入名称"
        aria-label="新增申报人名称"
        autocomplete="off"
      />
      <button class="button">新增申报人</button>
    </form>
    ${managedList(lists, 'declarant', {
      id: 'manageDeclarantList',
      caption: '申报人列表',
      items,
      remove: () => deletePicked(lists),
    })}
    <p class="managed-empty" ?hidden=${items.length > 0}>暂无申报人</p>
  `
}
