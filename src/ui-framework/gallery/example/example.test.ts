/*
 * Runs the example list screen end to end on test doubles: a delegate, an observable screen and a
 * saga joined by a test core's event bus, with `httpClient.request` spied on. One good answer is
 * loaded, a word is deleted and brought back through the snack bar, and then an answer of the
 * wrong shape must end in the error state. The steps share one word list and one mocked request,
 * so their order matters.
 */
import { ActivityState } from "@/core/enums/ActivityState";
import { httpClient } from "@/core/request/httpClient";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ExampleListScreenDelegate, ObservableExampleListScreen } from "./ExampleListScreenDelegate";
import { ExampleSaga } from "./ExampleSaga";

test("a deleted word can be brought back, and an answer that makes no sense is no empty list", async () => {
  const report = jest.fn();
  setFailureReporter(report);
  const { bus, signIn } = createTestCore({ protectedSagas: [() => new ExampleSaga()] });
  await signIn();
  const observableScreen = new ObservableExampleListScreen();
  const { words } = observableScreen;
  // Confirms at once, so the deletion has already happened when `askToDelete` returns and can be
  // checked without waiting.
  const dialogDelegate = createFakeDialogs({ confirm: ({ onConfirm }) => onConfirm() });
  const passedProps = { beginning: "sun" };
  const delegate = new ExampleListScreenDelegate(
    createFakeScreen({ eventBus: bus, passedProps, observableScreen, dialogDelegate }),
  );
  const answer = jest.spyOn(httpClient, "request");

  answer.mockResolvedValue({ data: ["sun", "sunny"], status: 200, headers: {} });
  await delegate.load();
  delegate.askToDelete("sun");
  expect(words.items).toEqual(["sunny"]);
  const message = shownMessage.get();
  // Were there no snack bar, nothing would be restored and the next expectation would find just
  // "sunny".
  if (message?.kind === "snackBar") message.onAction?.();
  expect(words.items).toEqual(["sun", "sunny"]);

  // The status is still 200, so it has to be the text in place of an array that makes the load
  // fail.
  answer.mockResolvedValue({ data: "<html>", status: 200, headers: {} });
  await delegate.load();
  expect(words.fetchState).toBe(ActivityState.ERROR);
  // Counted over the whole test: the good load, the deletion and the undo reported nothing.
  expect(report).toHaveBeenCalledTimes(1);
});
