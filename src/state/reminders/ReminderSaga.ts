/*
 * Carries out reminder actions on the device's notifications. Setting up and deleting find the
 * same notification through an id made from its kind, so at most one per kind is addressed.
 * Permission requests and checks are served separately, and the registration for pushed messages
 * waits in the background for the start of the app or a granted request.
 */
import { call, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { KEY_NOTIFY } from "@/core/names/KEY_NOTIFY";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { background } from "@/core/saga/SagaLoop";
import { inOrder, serve } from "@/core/saga/serve";
import { countText } from "@/core/strings/countText";
import { notifications } from "@/platform/notifications";
import type { DailyNotification } from "@/platform/notifications/types";
import type { ReminderKind } from "../settings/ReminderDelegate";
import type { ClockTime } from "./clockTime";
import { reminderStrings } from "./reminderStrings";

declare module "@/core/actions/ActionPayloads" {
  // Declaration merging adds these payloads to the shared interface, so that whoever publishes the
  // actions is type-checked too.
  interface ActionPayloads {
    [ActionType.REMINDER__SET_UP_REMINDER]: ClockTime & {
      /**
       * Without a kind, both setting up and deleting mean `words`.
       */
      kind?: ReminderKind;
      /**
       * Travels with hours and minutes to `scheduleDaily`, for a day on which the matter is
       * already done.
       */
      skipsToday?: boolean;
      /** The words that wait. */
      count?: number;
    };
    [ActionType.REMINDER__DELETE_REMINDER]: { kind?: ReminderKind };
    [ActionType.REMINDER__CHECK_PERMISSION_SUCCEEDED]: { hasPermission: boolean };
  }
}

/**
 * Must give the same id for setting up and for deleting: `streak` becomes `reminder.streak` in
 * both.
 */
const getId = (kind: ReminderKind) => `reminder.${kind}`;

type Content = Pick<DailyNotification, "title" | "body" | "payload">;

/** Other reminders name the words, too, where they come for both. */
const countWords = (count?: number) =>
  count ? countText(count, reminderStrings.wordWaits, reminderStrings.wordsWait) : undefined;

/**
 * The record demands an entry for each kind, so a new kind without texts does not compile. A count
 * of 0 is treated like none, and the general text is used instead of "0 words".
 */
const getContent: Record<ReminderKind, (count?: number) => Content> = {
  words: (count) => ({
    title: reminderStrings.wordsTitle,
    body: countWords(count) ?? reminderStrings.wordsText,
  }),
  lesson: (count) => ({
    title: reminderStrings.lessonTitle,
    body: countWords(count) ?? reminderStrings.lessonText,
    payload: { extra: { keyNoti: KEY_NOTIFY.NOTIFY_ONE_KEY_LESSON } },
  }),
  streak: (count) => ({
    title: reminderStrings.streakTitle,
    body: countWords(count) ?? reminderStrings.streakText,
    payload: { extra: { keyNoti: KEY_NOTIFY.NOTIFY_ONE_KEY_STREAK } },
  }),
};

/** Has the device show the daily reminders, and what a server pushes. */
export class ReminderSaga extends PublicSaga {
  run() {
    return [
      background("registration for pushed notifications", function* () {
        // Registers again after each of these actions. The `catch` below also keeps a failure from
        // ending the loop.
        while (true) {
          yield take([
            ActionType.APP__INITIALIZE_SUCCEEDED,
            ActionType.REMINDER__REQUEST_PERMISSION_SUCCEEDED,
          ]);
          // It fails without the network, and is tried again at the next start.
          yield call(() => notifications.registerForPush().catch(() => undefined));
        }
      }),
      inOrder(
        serve(
          { request: ActionType.REMINDER__SET_UP_REMINDER, failed: null },
          async ({ kind = "words", count, ...time }) => {
            // `time` holds what is left of the payload: hours, minutes and `skipsToday`. With kind
            // `streak` and count 3, the id is `reminder.streak`, the title is the streak's and the
            // body names 3 words.
            await notifications.scheduleDaily({ id: getId(kind), ...time, ...getContent[kind](count) });
          },
        ),
        serve({ request: ActionType.REMINDER__DELETE_REMINDER, failed: null }, async ({ kind = "words" }) => {
          await notifications.cancel(getId(kind));
        }),
      ),
      serve(
        {
          request: ActionType.REMINDER__REQUEST_PERMISSION,
          progress: ActionType.REMINDER__REQUESTING_PERMISSION,
        },
        // A refusal is an answer too: whoever asked checks the permission afterwards.
        async () => {
          await notifications.requestPermission();
        },
      ),
      serve(
        {
          request: ActionType.REMINDER__CHECK_PERMISSION,
          progress: ActionType.REMINDER__CHECKING_PERMISSION,
        },
        async () => ({ hasPermission: await notifications.hasPermission() }),
      ),
    ];
  }
}
