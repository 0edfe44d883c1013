import { html, render, type TemplateResult } from 'lit-html'
import { addDeclarant } from '../../ledger/declarants/declarants'
import { openContextMenu } from '../controls/anchored-menu'
import { sketchIcon } from '../controls/icons'
import { pressAndHold } from '../controls/press-and-hold'
import { type ListedDeclarant, pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { refreshDomainViews } from '../shell/view-refresh'
import { mutationHandler } from '../shell/write-actions'
import {
  declarantSearch,
  type ManagedLists,
  managementSelectionItems,
  renderManagedRows,
  selectionControls,
  syncManagementSelection,
  toggleManagementSelection,
} from './selection-mode'

/** All declarants. */
export function renderManagedDeclarants(lists: ManagedLists): void {
  const items = managementSelectionItems(lists, 'declarant')
  pageElement('clearManageDeclarantSearch').hidden = declarantSearch().value.trim() === ''
  syncManagementSelection(lists, 'declarant', items)
  renderManagedRows(lists, 'declarant', items, pageElement('manageDeclarantList'))
  pageElement('manageDeclarantEmpty').hidden = items.length > 0
}

export function startManagedDeclarants(lists: ManagedLists): void {
  const { page, managementSelections } = lists
  render(frame(lists), page.section('declarant-list'))

  const isSelecting = () => managementSelections.declarant.enabled
  const personOf = (row: HTMLElement) => page.declarants.find(({ id }) => id === row.getAttribute('data-id'))
  const { cancel } = pressAndHold(pageElement('manageDeclarantList'), {
    rows: '.row',
    mayHold: () => !isSelecting(),
    onTap: (row) => {
      const person = personOf(row)
      if (!person) return
      if (isSelecting()) toggleManagementSelection(lists, 'declarant', person.id)
      else page.ports.declarants.openManagedPolicy(person)
    },
    onHold: (row) => {
      const person = personOf(row)
      if (person && !isSelecting()) openDeclarantMenu(lists, row, person) // a right click comes here in any mode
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

function deleteSelected(lists: ManagedLists): void {
  lists.show('declarant') // whoever has gone meanwhile is chosen no more
  const { ids } = lists.managementSelections.declarant
  if (ids.size) lists.page.ports.declarants.prepareDeclarantDeletion([...ids])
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

function frame(lists: ManagedLists): TemplateResult {
  const search = () => lists.show('declarant')
  const clear = () => {
    declarantSearch().value = ''
    search()
    declarantSearch().focus()
  }
  const submit = (event: Event) => {
    event.preventDefault()
    search()
    declarantSearch().blur()
  }
  return html`
    <header class="header">
      <button class="icon" data-back="settings" aria-label="返回">${sketchIcon('back')}</button>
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
        <button class="icon" id="clearManageDeclarantSearch" type="button" aria-label="清除搜索" hidden @click=${clear}>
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
    ${selectionControls(lists, 'declarant', { caption: '申报人列表', remove: () => deleteSelected(lists) })}
    <div id="manageDeclarantList"></div>
    <p class="managed-empty" id="manageDeclarantEmpty" hidden>暂无申报人</p>
  `
}
