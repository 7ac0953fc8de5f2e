import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { InferableAction } from "@/core/actions/InferableAction";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { Answer } from "@/core/saga/Answer";
import { ask } from "@/core/saga/ask";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { serve } from "@/core/saga/serve";
import type { Handlers } from "@/core/store/StoreReducer";

// Nothing here runs: the type check fails once one of the marked lines compiles.

export function send(answer: Answer): void {
  createAction(ActionType.SET__SELECT, { setId: "en" });
  // @ts-expect-error: a payload of the wrong type
  createAction(ActionType.VOCABULARY__ADD, 42);
  // @ts-expect-error: the payload is left out
  createAction(ActionType.USER__SIGN_IN);
  // @ts-expect-error: an action without an entry carries nothing
  createAction(ActionType.USER__SIGN_OUT, { now: true });
  // @ts-expect-error: a notice is checked like any other action
  answer.put(ActionType.USER__SIGNING_IN_CUSTOM, { caseMessage: "banana" });
}

export function receive(action: InferableAction): void {
  once(ActionType.SET__EDIT_SUCCEEDED, ({ set }) => set.setId);
  on(ActionType.SET__EDIT_FAILED, ({ errorCode }) => errorCode);
  // @ts-expect-error: the receiver claims what is not sent
  once(ActionType.SET__EDIT_SUCCEEDED, (answer: { banana: Date }) => answer);
  // @ts-expect-error: only one of the two carries a set
  on([ActionType.SET__ADD_SUCCEEDED, ActionType.SET__SELECT], ({ set }) => set);
  // @ts-expect-error: the action that was tested for has no such field
  if (action.is(ActionType.SET__SELECT)) action.payload.banana;
}

export const handlers: Handlers = {
  [ActionType.SET__SELECT]: ({ setId }) => setId,
  // @ts-expect-error: the reducer claims what is not sent
  [ActionType.SET__ADD_SUCCEEDED]: (answer: { banana: Date }) => answer,
};

export function serveRequests(): void {
  serve({ request: ActionType.CERT__CHECK }, ({ url }) => ({ has: url !== "" }));
  // @ts-expect-error: the saga claims what is not sent
  serve({ request: ActionType.SET__EDIT }, (_payload: number) => Promise.reject());
  // @ts-expect-error: the saga answers with something else
  serve({ request: ActionType.CERT__CHECK }, () => ({ has: "yes" }));
}

export function* askAnotherSaga(): SagaIterator<boolean> {
  (yield* ask(createAction(ActionType.USER__FETCH))).user.userId;
  // @ts-expect-error: who asks does not choose the answer's type
  yield* ask<boolean>(createAction(ActionType.USER__FETCH));
  // @ts-expect-error: nor by the place where the answer goes
  return yield* ask(createAction(ActionType.USER__FETCH));
}

export async function request(eventBus: EventBus): Promise<string> {
  (await eventBus.request(ActionType.SET__EDIT, { set: { setId: "en" } })).set.setName;
  // @ts-expect-error: the payload is left out
  await eventBus.request(ActionType.SET__EDIT);
  // @ts-expect-error: there may be no token
  return (await eventBus.request(ActionType.USER__GET_TOKEN)).accessToken;
}
