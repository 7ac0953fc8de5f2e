/*
 * Checks when the update dialog appears and what it offers. Each row gives the update flags, the
 * number of dialogs expected after two checks in a row, and the number of buttons in the first of
 * them. Two checks are needed to tell a dialog shown once from one shown each time.
 */
import * as nativeUpdate from "@/core/config/getNativeUpdate";
import { ObservablePopupStore } from "@/core/store/ObservablePopupStore";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { CheckUpdateDelegate } from "./CheckUpdateDelegate";

test.each([
  ["an offered update is told once per run", { isCanUpdate: true, forceUpdate: false }, 1, 2],
  ["a required one each time, without a way around", { isCanUpdate: true, forceUpdate: true }, 2, 1],
  ["the newest version says nothing", { isCanUpdate: false, forceUpdate: false }, 0, 0],
])("%s", (_, update, dialogs, buttons) => {
  jest.spyOn(nativeUpdate, "getNativeUpdate").mockReturnValue({ ...update, newVersion: "2.0.0" });
  const show = jest.fn();
  const delegate = new CheckUpdateDelegate({
    dialogDelegate: createFakeDialogs({ show }),
    rootStore: { popupStore: new ObservablePopupStore() },
  });
  delegate.checkUpdateNative();
  delegate.checkUpdateNative();
  expect(show).toHaveBeenCalledTimes(dialogs);
  expect(show.mock.calls[0]?.[0].buttonList ?? []).toHaveLength(buttons);
});
