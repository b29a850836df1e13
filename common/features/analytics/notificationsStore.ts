/*
 * Keeps the guest's messages and tracks which of them are new or not yet seen. A load runs through
 * question, which fetches the cards and hands them to addCards; only unknown ids change the state.
 * The first of the new ids is the message in front, and its impression is logged when it gets
 * there. Dismissing, deleting and opening the list shorten the id lists, and clearUserData empties
 * everything at sign-out.
 */
import { without } from 'common/base/lists'
import { neverFailing } from 'common/base/neverFailing'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Question } from 'common/core/stores/Question'
import { engagement } from 'common/platform/services/engagement'
import { observable, observableRef } from 'mobx'
import {
  getKavuContentCardsFromBraze,
  type KavuContentCard,
  mapKavuContentCardToNotificationCard,
} from './contentCards'

/** Long enough to see which messages are new. */
const MARKS_TIME = 400

/**
 * A failing service must not interrupt the store's methods, which log after they have changed the
 * state.
 */
const logImpression = neverFailing((id: string) => engagement.logContentCardImpression(id))
const logDismissal = neverFailing((id: string) => engagement.logContentCardDismissal(id))

/** The guest's messages. Each stays until the guest deletes it, also when the service no longer sends it. */
export class NotificationsStoreBase implements PersistableStore {
  enabled = true
  persistenceKey = 'NotificationsStore'
  entrySamples = { newNotificationIds: '', unseenNotificationIds: '' }
  /** By their id, in the order of the list. */
  @observableRef accessor contentCards: Record<string, KavuContentCard> = {}
  /**
   * The order counts: the first id is the one in front, and the next moves up when it is
   * dismissed.
   */
  @observableRef accessor newNotificationIds: string[] = []
  @observableRef accessor unseenNotificationIds: string[] = []
  @observable accessor showNotificationList = false
  readonly question = new Question(getKavuContentCardsFromBraze, cards => this.addCards(cards))

  // Not kept from one read to the next: each card tells how long ago it came.
  get notifications() {
    return Object.fromEntries(this.notificationsList.map(card => [card.id, card]))
  }

  get notificationsList() {
    return Object.values(this.contentCards).map(mapKavuContentCardToNotificationCard)
  }

  /**
   * Follows the order of the list, not that of newNotificationIds: with cards C, D, A, B and new
   * ids D, A, B, C it starts with C.
   */
  get newNotifications() {
    return this.notificationsList.filter(({ id }) => this.newNotificationIds.includes(id))
  }

  get hasNewNotifications() {
    return this.newNotificationIds.length > 0
  }

  get hasUnseenNotifications() {
    return this.unseenNotificationIds.length > 0
  }

  loadNotifications = async () => {
    await this.question.ask()
  }

  /** Keeps the cards as they were first delivered. */
  private addCards(fetched: Record<string, KavuContentCard>) {
    const added = Object.keys(fetched).filter(id => !(id in this.contentCards))
    const [first, ...unseen] = added
    // Leaves before any assignment, so a fetch without new cards does not alert observers.
    if (!first) return
    // Fetched keys come first, but stored values win. With A, B, C stored and C, D fetched, the
    // order becomes C, D, A, B, and C keeps its stored content. This relies on insertion order,
    // which JavaScript does not keep for keys that look like whole numbers.
    this.contentCards = { ...fetched, ...this.contentCards }
    this.newNotificationIds = [...new Set([...added, ...this.newNotificationIds])]
    // The first added card is left out, as its impression is logged right below.
    this.unseenNotificationIds = [...new Set([...unseen, ...this.unseenNotificationIds])]
    logImpression(first)
  }

  /** The next new message takes its place; the card stays in the list. */
  dismissNotification(id: string) {
    this.newNotificationIds = without(this.newNotificationIds, id)
    const [next] = this.newNotificationIds
    if (next) {
      this.unseenNotificationIds = without(this.unseenNotificationIds, next)
      logImpression(next)
    }
    logDismissal(id)
  }

  deleteNotification(id: string) {
    // Builds a new object without the card instead of changing the old one, because observers
    // react to a new reference.
    const { [id]: _deleted, ...contentCards } = this.contentCards
    this.contentCards = contentCards
    if (this.newNotificationIds.includes(id)) {
      this.newNotificationIds = without(this.newNotificationIds, id)
      const [next] = this.newNotificationIds
      if (next) logImpression(next)
    }
    logDismissal(id)
  }

  setShowNotificationList(isShown: boolean) {
    this.showNotificationList = isShown
    const hasMarks = this.hasNewNotifications || this.hasUnseenNotifications
    // Without marks no timer starts. When it fires, it also removes marks that were added in the
    // meantime.
    if (hasMarks) setTimeout(() => this.clearMarks(), MARKS_TIME)
  }

  /**
   * Leaves the unseen ids as they are, unlike clearMarks.
   */
  clearNewNotifications() {
    this.newNotificationIds = []
  }

  clearUserData() {
    // Without this, an answer still under way would put the former guest's cards into the emptied
    // store.
    this.question.drop()
    this.contentCards = {}
    this.clearMarks()
  }

  /**
   * Whether the list is open is not kept.
   */
  getPersistedValues() {
    const { contentCards, newNotificationIds, unseenNotificationIds } = this
    return { contentCards, newNotificationIds, unseenNotificationIds }
  }

  private clearMarks() {
    this.newNotificationIds = []
    this.unseenNotificationIds = []
  }
}

export const notificationsStore = new NotificationsStoreBase()
