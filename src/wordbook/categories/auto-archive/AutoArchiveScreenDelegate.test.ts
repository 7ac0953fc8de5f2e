/*
 * Plays one visit to the auto-archive settings: change the switch and a level, fail to save, then
 * save again. The bus and the stores come from openWordBook, while dialogs, navigator and screen
 * are fakes that record what the delegate asks of them.
 */
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { CodedError } from "@/core/utils/CodedError";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { openWordBook } from "../../testing/openWordBook";
import { AutoArchiveScreenDelegate, ObservableAutoArchiveScreen } from "./AutoArchiveScreenDelegate";

test("the rule counts once it is saved, and the screen stays open while it can't be", async () => {
  const { bus, rootStore } = await openWordBook();
  const settings = new ObservableAutoArchiveScreen(config.user.defaultGlobalAutoArchive);
  const dialogs = createFakeDialogs();
  const navigator = createFakeNavigator();
  const delegate = new AutoArchiveScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      observableScreen: settings,
      dialogDelegate: dialogs,
      navigatorDelegate: navigator,
    }),
  );
  // The switch is the opposite of its default, so the last check can't pass on an untouched
  // setting.
  const chosen = { autoArchiveEnabled: !settings.autoArchiveEnabled, writingLevelThreshold: 3 };
  delegate.setEnabled(chosen.autoArchiveEnabled);
  delegate.showLevelMenuForWriting();
  // Takes the entry under 3 from the menu last shown and presses it, as a touch would.
  navigator.showSelectionMenu.mock.lastCall?.[0].items.get(3)?.onPress();

  // Only the next request is rejected. After it the spy calls the real method again, so the second
  // save goes through.
  jest.spyOn(bus, "request").mockRejectedValueOnce(new CodedError(ErrorCode.GENERAL__STORAGE_FULL));
  await delegate.save();
  expect(dialogs.confirm).toHaveBeenCalled();
  expect(navigator.dismissScreen).not.toHaveBeenCalled();
  expect(rootStore.userStore.settings.globalAutoArchive).toEqual(config.user.defaultGlobalAutoArchive);

  await delegate.save();
  expect(rootStore.userStore.settings.globalAutoArchive).toMatchObject(chosen);
  // Once over both saves, so the failed one didn't close the screen.
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
});
