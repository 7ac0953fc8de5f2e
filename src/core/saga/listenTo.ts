import { eventChannel } from "redux-saga";
import { call, take } from "redux-saga/effects";
import type { SagaIterator } from "./SagaLoop";

/**
 * Does the work for each thing that a device service reports, one after the other, until the saga ends:
 * `yield* listenTo(network.subscribe, function* ({ isConnected }) {...});`
 */
export function* listenTo<Value extends NonNullable<unknown>>(
  subscribe: (listener: (value: Value) => void) => () => void,
  work: (value: Value) => SagaIterator,
): SagaIterator<never> {
  const channel = eventChannel<Value>(subscribe);
  try {
    while (true) yield call(work, yield take(channel));
  } finally {
    channel.close();
  }
}
