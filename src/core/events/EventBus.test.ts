import { ActionType } from "../actions/ActionType";
import { createAction } from "../actions/createAction";
import { EventBusFactory } from "./EventBusFactory";
import { EventFacade } from "./EventFacade";
import { group } from "./group";
import { on } from "./on";
import { once } from "./once";
import type { EventRecord } from "./Subscriber";

const { SET__ADD, SET__ADDING, SET__ADD_SUCCEEDED, SET__ADD_FAILED } = ActionType;

function createBuses() {
  const facade = new EventFacade();
  const dispatch = facade.getMiddleware()({ dispatch: () => {}, getState: () => {} } as never)(
    (action) => action,
  );
  const factory = new EventBusFactory({ dispatch }, facade);
  return { bus: factory.createBus(), other: factory.createBus() };
}

test("a group hears progress until its first ending answer, which removes it", () => {
  const { bus } = createBuses();
  const seen: string[] = [];
  bus.pubsub(
    createAction(SET__ADD),
    group(
      on(SET__ADDING, () => seen.push("adding")),
      once(SET__ADD_SUCCEEDED, (payload: { setId: string }) => seen.push(payload.setId)),
      once(SET__ADD_FAILED, () => seen.push("failed")),
    ),
  );
  for (const type of [SET__ADDING, SET__ADDING]) bus.publish(createAction(type));
  bus.publish(createAction(SET__ADD_SUCCEEDED, { setId: "s1" }));
  bus.publish(createAction(SET__ADD_FAILED));
  expect(seen).toEqual(["adding", "adding", "s1"]);
});

test("who subscribes during a pass hears the same event; who is removed before its turn does not", () => {
  const { bus, other } = createBuses();
  const events: [string, EventRecord][] = [];
  const removed = jest.fn();
  bus.subscribe((record, remove) => {
    events.push(["first", record]);
    remove();
    removeSecond();
    other.subscribe((late) => events.push(["late", late]));
  });
  const removeSecond = bus.subscribe(removed);
  bus.publish(createAction(SET__ADD));
  expect(events.map(([name]) => name)).toEqual(["first", "late"]);
  expect(events[0]![1].eventId).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(events[1]![1]).toBe(events[0]![1]);
  expect(removed).not.toHaveBeenCalled();
});

test("a screen that unmounts hears nothing more, not even that its request was never answered", () => {
  jest.useFakeTimers();
  const { bus, other } = createBuses();
  const [gone, stays] = [jest.fn(), jest.fn()];
  bus.pubsub(createAction(SET__ADD), on([SET__ADD_SUCCEEDED, SET__ADD_FAILED], gone));
  other.subscribe(on([SET__ADD_SUCCEEDED, SET__ADD_FAILED], stays));
  bus.unsubscribeAll();
  other.publish(createAction(SET__ADD_SUCCEEDED));
  jest.advanceTimersByTime(300_000);
  expect(gone).not.toHaveBeenCalled();
  expect(stays).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
