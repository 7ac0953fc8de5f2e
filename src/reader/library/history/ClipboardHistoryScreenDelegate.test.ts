/*
 * Checks what the opener of the earlier texts is told, and when, with a fake navigator and a fake
 * screen around the real model and delegate.
 */
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import {
  type ClipboardHistoryParams,
  ClipboardHistoryScreenDelegate,
  ObservableClipboardHistoryScreen,
} from "./ClipboardHistoryScreenDelegate";

test("the reader gets the chosen text, and hears of an emptied list only when the learner goes back", async () => {
  const history = ["first", "second"].map((text) => ({ text, createdDate: new Date(0) }));
  const onBack = jest.fn();
  const dismissScreen = jest.fn();
  // Each call opens the screen afresh, because a delegate accepts only one choice.
  const open = () =>
    new ClipboardHistoryScreenDelegate(
      createFakeScreen<ClipboardHistoryParams, ObservableClipboardHistoryScreen>({
        observableScreen: new ObservableClipboardHistoryScreen(history),
        navigatorDelegate: createFakeNavigator({ dismissScreen }),
        passedProps: {
          clipBoardTextHistory: history,
          onBackFromHistory: onBack,
          // Adds to the stored text, so the answer shows that the whole text was read and not just
          // the row's own.
          read: async ({ text }) => `${text}, and the rest`,
        },
      }),
    );
  await open().selectClipBoardItem(1);
  expect(onBack.mock.calls).toEqual([[{ text: "second, and the rest" }]]);
  const delegate = open();
  delegate.empty();
  // Still the one call from the choice above: emptying alone tells the opener nothing.
  expect(onBack).toHaveBeenCalledTimes(1);
  delegate.back();
  expect(onBack).toHaveBeenLastCalledWith({ resetHistory: true });
  // Going back with both texts still there gives no answer, so the count stays at 2.
  open().back();
  expect(onBack).toHaveBeenCalledTimes(2);
  // The opener's array keeps its 2 texts although the copy was cleared, and each of the three
  // visits closed its screen once.
  expect([history.length, dismissScreen.mock.calls.length]).toEqual([2, 3]);
});
