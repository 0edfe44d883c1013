import { html, render, type TemplateResult } from 'lit-html'
import { addDeclarant } from '../../ledger/declarants/declarants'
import { openContextMenu } from '../controls/anchored-menu'
import { sketchIcon } from '../controls/icons'
import { pressAndHold } from '../controls/press-and-hold'
import { backButton } from '../shell/navigation'
import { type ListedDeclarant, pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { refreshDomainViews } from '../shell/view-refresh'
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
  if (picked?.size) lists.page.ports.declarants.prepareDeclarantDeletion([...picked])
}

const newName = (): HTMLInputElement => pageElement('newDeclarantName') as HTMLInputElement

const addTypedDeclarant = ({ page }: ManagedLists) =>
  mutationHandler(page, {
    capture: () => newName().value,
    run: async (name) => {
      if (!(await commit(page, addDeclarant(page.state, name)))) return
      if (newName().value === name) newName().value = ''
      refreshDomainViews(page)
      page.showToast('已添加申报人')
    },
  })

function declarantsPage(lists: ManagedLists): TemplateResult {
  const query = declarantSearch()?.value.trim().toLowerCase() ?? ''
  const items = lists.page.declarants.filter(({ name, nicknames }) =>
    [name, ...nicknames].join(' ').toLowerCase().includes(query),
  )
  const search = () => lists.show('declarant')
  const clear = () => {
    const field = declarantSearch()
    if (field) field.value = ''
    search()
    field?.focus()
  }
  const submit = (event: Event) => {
    event.preventDefault()
    search()
    declarantSearch()?.blur()
  }
  return html`
    <header class="header">
      ${backButton(lists.page, 'settings', '返回')}
      <h1>申报人设置</h1>
    </header>
    <form class="managed-line" role="search" @submit=${submit}>
      <div class="search-field">
        ${sketchIcon('search')}
        <input
          class="field"
          id="manageDeclarantSearch"
          placeholder="搜索申报人"
          aria-label="搜索申报人设置"
          enterkeyhint="search"
          autocomplete="off"
          @input=${search}
        />
        <button class="icon" id="clearManageDeclarantSearch" type="button" aria-label="清除搜索" ?hidden=${!query} @click=${clear}>
          ×
        </button>
      </div>
      <button class="word">搜索</button>
    </form>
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
      ...{ id: 'manageDeclarantList', caption: '申报人列表', items },
      remove: () => deletePicked(lists),
    })}
    <p class="managed-empty" ?hidden=${items.length > 0}>暂无申报人</p>
  `
}
