/*
 * Runs the confined script and sends one message for each address, and counts what gets through.
 * Both must agree: one call each on the trusted origin, none elsewhere, also where the trusted
 * name is only a prefix or a user name.
 */
import { confineToOrigin } from "./confineToOrigin";

test.each([
  ["https://chat.example/room?name=Linh", true],
  ["https://chat.example.evil.example/", false],
  ["https://chat.example@evil.example/", false],
  ["http://chat.example/", false],
  ["about:blank", false],
])("the script runs in, and messages come from, %s: %s", (address, isTrusted) => {
  const [onMessage, run] = [jest.fn(), jest.fn()];
  // The line break before the closing brace matters here: without it, the trailing comment would
  // swallow the brace.
  const { script = "", receive } = confineToOrigin({
    injectedScript: "run() // ends in a comment",
    trustedOrigin: "https://chat.example",
    onMessage,
  });
  new Function("location", "run", script)(new URL(address), run);
  receive("hello", address);
  expect([run.mock.calls.length, onMessage.mock.calls.length]).toEqual(isTrusted ? [1, 1] : [0, 0]);
});
