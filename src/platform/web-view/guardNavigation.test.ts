/*
 * Asks the guard about one address at a time, and checks both whether the view loads it and
 * whether another app is asked for. An undefined frame counts as the top one, so "tel:123" asks
 * once; only a definite false keeps it silent.
 */
import { guardNavigation } from "./guardNavigation";

test.each([
  ["https://example.com/", true, { loads: true, asks: 0 }],
  ["about:blank", true, { loads: true, asks: 0 }],
  ["tel:123", true, { loads: false, asks: 1 }],
  ["tel:123", undefined, { loads: false, asks: 1 }],
  ["tel:123", false, { loads: false, asks: 0 }],
  ["file:///etc/hosts", true, { loads: false, asks: 1 }],
])("a web view loads web pages and nothing else: %s, top frame %s", (url, isTopFrame, expected) => {
  const onOtherApp = jest.fn();
  const guard = guardNavigation({ onNewWindow: jest.fn(), onOtherApp });
  const loads = guard.onShouldStartLoadWithRequest({ url, isTopFrame });
  expect({ loads, asks: onOtherApp.mock.calls.length }).toEqual(expected);
});
