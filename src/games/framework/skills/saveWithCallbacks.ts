/*
 * Joins one request to three answer types: the action goes out on the bus together with a group of
 * listeners that turn each answer into a callback.
 */
import type { Action } from "@/core/actions/Action";
import type { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { SaveCallbacks } from "./SaveCallbacks";

/** Publishes a save and tells the callbacks what becomes of it. */
export function saveWithCallbacks(
  eventBus: EventBus,
  action: Action,
  answers: { saving: ActionType; succeeded: ActionType; failed: ActionType },
  callbacks: SaveCallbacks,
): void {
  // The saving answer is listened to with `on`, the two outcomes with `once`. Only a failure hands
  // its payload on.
  eventBus.pubsub(
    action,
    group(
      on(answers.saving, () => callbacks.onSaving()),
      once(answers.succeeded, () => callbacks.onSaveSucceeded()),
      once<Failure>(answers.failed, (failure) => callbacks.onSaveFailed(failure)),
    ),
  );
}
