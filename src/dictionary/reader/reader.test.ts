import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import type { DownloadDelegate } from "../offline/downloads/DownloadDelegate";
import type { SuggestTextDelegate } from "../translate/SuggestTextDelegate";
import type { TranslateLightBoxDelegate } from "../translate/TranslateLightBoxDelegate";
import { DictionaryPromptDelegate } from "./DictionaryPromptDelegate";
import { ObservableTransReaderScreen } from "./ObservableTransReaderScreen";
import { TransReaderScreenDelegate } from "./TransReaderScreenDelegate";

function startReader(history: readonly string[]) {
  const model = new ObservableTransReaderScreen("reader");
  const publish = jest.fn();
  const suggest: Parameters<SuggestTextDelegate["searchSuggestAction"]>[1][] = [];
  const translate = {
    setSearchInput: (text: string) => {
      model.searchInput = text;
    },
    submit: () => {
      model.translateFullListState.translateState = ActivityState.ACTIVE;
    },
  };
  const delegate = new TransReaderScreenDelegate(
    { publish },
    model,
    { history },
    {
      searchSuggestAction: (_text: string, callbacks: (typeof suggest)[number]) => suggest.push(callbacks),
    } as unknown as SuggestTextDelegate,
    translate as unknown as TranslateLightBoxDelegate,
    {} as DictionaryPromptDelegate,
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
  const downloads = { isGenDownloadeOrDownloading: false } as DownloadDelegate;
  const prompt = new DictionaryPromptDelegate(
    { subscribe: jest.fn() } as never,
    dialogDelegate,
    createFakeNavigator(),
    downloads,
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
