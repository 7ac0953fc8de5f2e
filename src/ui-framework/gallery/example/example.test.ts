import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { httpClient } from "@/core/request/httpClient";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { ExampleListScreenDelegate } from "./ExampleListScreenDelegate";
import { ExampleSaga } from "./ExampleSaga";
import { ObservableExampleListScreen } from "./ObservableExampleListScreen";

test("a deleted word can be brought back, and an answer that makes no sense is no empty list", async () => {
  const report = jest.fn();
  setFailureReporter(report);
  const { bus, signIn } = createTestCore({ protectedSagas: [() => new ExampleSaga()] });
  await signIn();
  const model = new ObservableExampleListScreen("1", ScreenName.EXAMPLE_LIST_SCREEN);
  const dialogs = createFakeDialogs({ confirm: ({ onConfirm }) => onConfirm() });
  const delegate = new ExampleListScreenDelegate(model, bus, dialogs);
  const answer = jest.spyOn(httpClient, "request");

  answer.mockResolvedValue({ data: ["sun", "sunny"], status: 200, headers: {} });
  await delegate.load("sun");
  delegate.askToDelete("sun");
  expect(model.words.items).toEqual(["sunny"]);
  const message = shownMessage.get();
  if (message?.kind === "snackBar") message.onAction?.();
  expect(model.words.items).toEqual(["sun", "sunny"]);

  answer.mockResolvedValue({ data: "<html>", status: 200, headers: {} });
  await delegate.load("sun");
  expect(model.words.fetchState).toBe(ActivityState.ERROR);
  expect(report).toHaveBeenCalledTimes(1);
});
