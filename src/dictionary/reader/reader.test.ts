/*
 * Tests the reader's search, the AI explanation and the dictionary prompt against hand-made fakes.
 * `startReader` joins a delegate to an event bus whose suggestion requests stay open until the
 * test answers them, so the test decides which answer comes late. The AI test holds back its
 * answers in the same way, and the prompt test keeps the open dialog in a variable and presses its
 * buttons by their test IDs.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { whenIdle } from "@/core/testing/whenIdle";
import type { AiResult } from "@/state/ai/ChatAIDelegate";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ChatAIGetExplainAndExamDelegate } from "../explain/ChatAIGetExplainAndExamDelegate";
import { DictionaryPromptDelegate } from "./DictionaryPromptDelegate";
import { ObservableTransReaderScreen, TransReaderScreenDelegate } from "./TransReaderScreenDelegate";

function startReader(history: readonly string[]) {
  const observableScreen = new ObservableTransReaderScreen();
  // One function for each suggestion request, in the order they were made; calling it answers that
  // request.
  const suggest: ((texts: readonly string[]) => void)[] = [];
  // Nobody else gets an answer.
  const request = (type: ActionType) =>
    new Promise((resolve) => {
      if (type === ActionType.API_YT__SUGGEST) suggest.push((data) => resolve({ data }));
    });
  const publish = jest.fn();
  const delegate = new TransReaderScreenDelegate(
    createFakeScreen({
      observableScreen,
      eventBus: { publish, subscribe: jest.fn(), request } as unknown as EventBus,
      rootStore: {
        historySearchStore: { history },
        userStore: { settings: {} },
        setStore: {},
        networkStore: {},
        downloadStore: { downloadList: new Map(), downloadState: {} },
      },
    }),
  );
  // Gives what the page would show: a hidden list counts as empty even while `suggestList` still
  // holds lines.
  const list = () => {
    const { showSuggest, suggestList } = observableScreen.suggestListState;
    return showSuggest ? suggestList : [];
  };
  return { delegate, publish, suggest, list };
}

test("the ten newest searches are offered, then completions in their place", async () => {
  const { delegate, suggest, list } = startReader(Array.from({ length: 25 }, (_, index) => `word ${index}`));
  delegate.onFocus();
  expect(list().map(({ text }) => text)).toEqual(Array.from({ length: 10 }, (_, index) => `word ${index}`));
  // Not awaited, as the answer is still to come. The call runs up to its first wait at once, so
  // the history is already hidden on the next line.
  const early = delegate.onChangeText("um");
  expect(list()).toEqual([]);
  const late = delegate.onChangeText("umb");
  // The answer for "um" comes when the field holds "umb", so it must not show.
  suggest[0]?.(["um"]);
  await early;
  expect(list()).toEqual([]);
  // The repeated word has to come out as one line, since the text is the key of a row.
  suggest[1]?.(["umbrella", "umbrella"]);
  await late;
  expect(list()).toMatchObject([{ text: "umbrella", type: undefined }]);
});

test("completions that come late do not cover what was found, and the search is remembered", async () => {
  const { delegate, publish, suggest, list } = startReader([]);
  const typing = delegate.onChangeText("bus");
  // Without an argument it searches what stands in the field. The field still holds "bus"
  // afterwards, so only the comparison with `searchedText` can turn the late answer away.
  delegate.setSearchInputAndSubmit();
  suggest[0]?.(["bus stop"]);
  await typing;
  expect(list()).toEqual([]);
  expect(publish).toHaveBeenCalledWith({ type: ActionType.HISTORY__SEARCH, payload: { text: "bus" } });
});

test("the AI is asked once at a time, again after a failure, and never answers for an earlier search", async () => {
  // Its length is also the number of requests made.
  const answers: ((result: AiResult) => void)[] = [];
  const { aiExplainItem } = new ObservableTransReaderScreen();
  const delegate = new ChatAIGetExplainAndExamDelegate(
    { fetchTextAI: () => new Promise((done) => answers.push(done)) },
    aiExplainItem,
  );
  // Answers one request, then waits so that the code behind the promise has run before anything is
  // checked.
  const answer = async (index: number, message: string) => {
    answers[index]?.({ message, disableTrans: false });
    await whenIdle();
  };

  // Three calls make two requests: the second "bus" is ignored while the first is running, and
  // `reset` makes room for "rain" although "bus" has no answer yet.
  delegate.getExplainAndExam("bus");
  delegate.getExplainAndExam("bus");
  delegate.reset();
  delegate.getExplainAndExam("rain");
  await answer(0, "A large vehicle.");
  // The answer for "bus" came after the reset, so the explanation is still empty and the state
  // still belongs to the running "rain".
  expect([answers.length, aiExplainItem.explain, aiExplainItem.state]).toEqual([2, "", ActivityState.ACTIVE]);
  // An empty message counts as a failure, after which the same word may be asked again.
  await answer(1, "");
  expect(aiExplainItem.state).toBe(ActivityState.ERROR);
  delegate.getExplainAndExam("rain");
  // The line break and "Example:" part the message in two, and neither ends up in the explanation
  // or the example.
  await answer(2, "Water from clouds.\nExample: It rains.");
  expect([aiExplainItem.explain, aiExplainItem.exam]).toEqual(["Water from clouds.", "It rains."]);
});

test("the dictionary is offered again after a reminder was wished, but not once it was skipped", async () => {
  let dialog: DialogRecord | undefined;
  const dialogDelegate = createFakeDialogs({
    showCustomDialog: (record: DialogRecord) => {
      dialog = record;
    },
    // The variable is emptied before `onClose` runs, so a dialog opened from there would not be
    // wiped out.
    dismiss: () => {
      const closed = dialog;
      dialog = undefined;
      closed?.onClose?.();
    },
  });
  const downloadStore = { downloadState: { download: {} } };
  const prompt = new DictionaryPromptDelegate(
    createFakeScreen({ dialogDelegate, rootStore: { downloadStore } }),
  );
  const onDone = jest.fn();
  const press = (testID: string) =>
    dialog?.buttonList?.find((button) => button.testID === testID)?.onPress?.();

  await prompt.showDownloadDictionaryPrompt(onDone);
  press("OKAY_BTN");
  // One button is left, so the first dialog has given way to another, and `onDone` waits until
  // that one is closed.
  expect([dialog?.buttonList?.length, onDone.mock.calls.length]).toEqual([1, 0]);
  press("CLOSE_DIALOG_BTN");
  expect(onDone).toHaveBeenCalledTimes(1);
  await prompt.showDownloadDictionaryPrompt(onDone);
  press("CANCEL_BTN");
  // Waits for a storage read, which gives work begun by the press a turn before the prompt is
  // called again.
  await KeyValueStorage.getString("");
  await prompt.showDownloadDictionaryPrompt(onDone);
  // The three calls are one for the closed reminder, one for the skipped dialog, and one for the
  // last prompt, which went straight on without opening a dialog.
  expect([dialog, onDone.mock.calls.length]).toEqual([undefined, 3]);
});
