import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { Observer } from "@/core/observer/Observer";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import type { AiResult } from "@/state/ai/ChatAIDelegate";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { ChatAIGetExplainAndExamDelegate } from "../explain/ChatAIGetExplainAndExamDelegate";
import type { DownloadDelegate } from "../offline/downloads/DownloadDelegate";
import type { SuggestTextDelegate } from "../translate/SuggestTextDelegate";
import type { TranslateLightBoxDelegate } from "../translate/TranslateLightBoxDelegate";
import { DictionaryPromptDelegate } from "./DictionaryPromptDelegate";
import { ObservableTransReaderScreen } from "./ObservableTransReaderScreen";
import { TransReaderScreenDelegate } from "./TransReaderScreenDelegate";

function startReader(history: readonly string[]) {
  const model = new ObservableTransReaderScreen();
  const publish = jest.fn();
  const suggest: Parameters<SuggestTextDelegate["searchSuggestAction"]>[1][] = [];
  const translate = {
    setSearchInput: (text: string) => {
      model.searchInput = text;
    },
    submit: (text: string) => {
      model.searchedText = text;
    },
  };
  const delegate = new TransReaderScreenDelegate(
    new Observer(),
    { publish },
    model,
    { historySearchStore: { history }, userStore: {} } as RootStores,
    {
      searchSuggestAction: (_text: string, callbacks: (typeof suggest)[number]) => suggest.push(callbacks),
    } as unknown as SuggestTextDelegate,
    translate as unknown as TranslateLightBoxDelegate,
    {} as DictionaryPromptDelegate,
    new ChatAIGetExplainAndExamDelegate({ fetchTextAI: jest.fn() }, model.aiExplainItem),
  );
  const list = () => (model.suggestListState.showSuggest ? model.suggestListState.suggestList : []);
  return { model, delegate, publish, suggest, list };
}

test("the ten newest searches are offered, then completions in their place", () => {
  const { delegate, suggest, list } = startReader(Array.from({ length: 25 }, (_, index) => `word ${index}`));
  delegate.onFocus();
  expect(list().map(({ text }) => text)).toEqual(Array.from({ length: 10 }, (_, index) => `word ${index}`));
  delegate.onChangeText("um");
  expect(list()).toEqual([]);
  delegate.onChangeText("umb");
  suggest[0]?.onSuccess(["um"]);
  expect(list()).toEqual([]);
  suggest[1]?.onSuccess(["umbrella", "umbrella"]);
  expect(list()).toMatchObject([{ text: "umbrella", type: undefined }]);
});

test("completions that come late do not cover what was found, and the search is remembered", () => {
  const { delegate, publish, suggest, list } = startReader([]);
  delegate.onChangeText("bus");
  delegate.setSearchInputAndSubmit();
  suggest[0]?.onSuccess(["bus stop"]);
  expect(list()).toEqual([]);
  expect(publish).toHaveBeenCalledWith({ type: ActionType.HISTORY__SEARCH, payload: { text: "bus" } });
});

test("the AI is asked once at a time, again after a failure, and never answers for an earlier search", () => {
  const answers: ((result: AiResult) => void)[] = [];
  const { aiExplainItem } = new ObservableTransReaderScreen();
  const delegate = new ChatAIGetExplainAndExamDelegate(
    { fetchTextAI: (_, done) => answers.push(done) },
    aiExplainItem,
  );
  const answer = (index: number, message: string) =>
    answers[index]?.({ message, selectedText: "", disableTrans: false });

  delegate.getExplainAndExam("bus");
  delegate.getExplainAndExam("bus");
  delegate.reset();
  delegate.getExplainAndExam("rain");
  answer(0, "A large vehicle.");
  expect([answers.length, aiExplainItem.explain, aiExplainItem.state]).toEqual([2, "", ActivityState.ACTIVE]);
  answer(1, "");
  expect(aiExplainItem.state).toBe(ActivityState.ERROR);
  delegate.getExplainAndExam("rain");
  answer(2, "Water from clouds.\nExample: It rains.");
  expect([aiExplainItem.explain, aiExplainItem.exam]).toEqual(["Water from clouds.", "It rains."]);
});

test("the dictionary is offered again after a reminder was wished, but not once it was skipped", async () => {
  let dialog: DialogRecord | undefined;
  const dialogDelegate = createFakeDialogs({
    showCustomDialog: (record: DialogRecord) => {
      dialog = record;
    },
    dismiss: () => {
      const closed = dialog;
      dialog = undefined;
      closed?.onClose?.();
    },
  });
  const downloads = { isGenDownloadedOrDownloading: false } as DownloadDelegate;
  const prompt = new DictionaryPromptDelegate(
    { subscribe: jest.fn() } as never,
    dialogDelegate,
    createFakeNavigator(),
    downloads,
    { isConnected: true },
  );
  const onDone = jest.fn();
  const press = (testID: string) =>
    dialog?.buttonList?.find((button) => button.testID === testID)?.onPress?.();

  await prompt.showDownloadDictionaryPrompt(onDone);
  press("OKAY_BTN");
  expect([dialog?.buttonList?.length, onDone.mock.calls.length]).toEqual([1, 0]);
  press("CLOSE_DIALOG_BTN");
  expect(onDone).toHaveBeenCalledTimes(1);
  await prompt.showDownloadDictionaryPrompt(onDone);
  press("CANCEL_BTN");
  await KeyValueStorage.getString("");
  await prompt.showDownloadDictionaryPrompt(onDone);
  expect([dialog, onDone.mock.calls.length]).toEqual([undefined, 3]);
});
