/*
 * Checks what the learner reads when a request fails, with the real conversion from server answer
 * to error code run before `getFailureMessage`. A proxy's page or an empty body must end in the
 * general advice, while a sentence from the server must come through unchanged.
 */
import { apiHttpClient } from "@/core/request/apiHttpClient";
import { errorConverter } from "@/core/request/ErrorConverter";
import { handleServerError } from "@/core/request/handleServerError";
import { strings } from "@/core/strings/strings";
import { delegateStrings } from "./delegateStrings";
import { getFailureMessage } from "./getFailureMessage";

const PAGE = "<html><body><h1>502 Bad Gateway</h1></body></html>";
const tell = (error: unknown) => getFailureMessage({ errorCode: errorConverter.getErrorCode(error), error });

test.each([
  [PAGE, delegateStrings.tryLater],
  ["", delegateStrings.tryLater],
  [{ message: "This account is closed." }, "This account is closed."],
])("of a refusal with the body %j the learner reads %j", (data, text) => {
  expect(tell(handleServerError({ data }))).toBe(text);
});

test("a proxy's page is not shown where only the code was kept", () => {
  expect(getFailureMessage({ errorCode: PAGE })).toBe(delegateStrings.tryLater);
});

test("a server that cannot be reached is a matter of the connection", async () => {
  // Nothing is expected to listen on port 1 of the local machine, so the request fails without an
  // answer, and `catch` turns the rejection into the value to test.
  const error = await apiHttpClient
    .request({ method: "get", url: "http://127.0.0.1:1/" })
    .catch((caught) => caught);
  expect(tell(error)).toBe(strings.checkYourInternet);
});
