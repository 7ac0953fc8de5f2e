/*
 * Checks when the start of the app asks learners for their own language, and what their choice
 * saves. Each case builds a fresh core with a user and a set, runs the delayed start-up work and
 * hands back the menu that was shown with the settings that were sent for saving. Edits are caught
 * on the event bus, so no server takes part.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { toSettingRows } from "@/state/settings/saveUserSettings";
import { stateStores } from "@/state/stateStores";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import type { UserSettings } from "@/validation/userSettings";
import { StartUpDelegate } from "./StartUpDelegate";

const { OWN_LANGUAGE_ASKED, USER_COMPLETED_ONBOARD, USER_NATIVE_LANGUAGE } = UserExtraDataName;

/** A start of the app by a learner of English whose set explains it in that language. */
function start(explainedIn: string, settings: Partial<UserSettings>) {
  const { bus, rootStore } = createTestCore({ stores: [...coreStores, ...stateStores] });
  const { userStore, setStore } = rootStore;
  const extraData = toSettingRows({ [USER_COMPLETED_ONBOARD]: true, ...settings });
  userStore.setUser({ userId: "an", extraData } as never);
  const set = { learningLanguageCode: "en", storedTranslatedToLanguageCode: explainedIn };
  // Replaces the getter itself, so the stores need no real set to be loaded.
  jest.spyOn(setStore, "currentSet", "get").mockReturnValue(set as never);
  const saved: unknown[] = [];
  // Subscribed before the delegate runs, so edits made during the start are caught too. Rows of
  // several edits end up in one flat list.
  bus.subscribe(({ action }) => {
    if (action.is(ActionType.USER__EDIT))
      saved.push(...((action.payload as PayloadOf<ActionType.USER__EDIT>).user.extraData ?? []));
  });
  const navigator = createFakeNavigator({
    showSelectionMenu: jest.fn(),
    // Runs the follow-up at once, so what waits for the menu to close is done before `onPress`
    // returns.
    dismissLightBox: (then?: () => void) => then?.(),
  });
  const screen = createFakeScreen({ eventBus: bus, rootStore, navigatorDelegate: navigator });
  const delegate = new StartUpDelegate(screen);
  delegate.initOnceDataLater();
  delegate.stop();
  // `saved` is the live array: choosing a language after `start` has returned still adds to it.
  // `menu` is undefined when none was shown.
  return { saved, menu: jest.mocked(navigator.showSelectionMenu).mock.lastCall?.[0] };
}

test("who has English explained in English is asked once which language they speak", () => {
  const { menu, saved } = start("en", { [USER_NATIVE_LANGUAGE]: "en" });
  menu?.items.get("es")?.onPress();
  // The choice also records that the question was asked, and that mark alone keeps the menu away
  // in the next case.
  expect(saved).toEqual(toSettingRows({ [OWN_LANGUAGE_ASKED]: true, [USER_NATIVE_LANGUAGE]: "es" }));
  expect(start("en", { [OWN_LANGUAGE_ASKED]: true }).menu).toBeUndefined();
  expect(start("vi", {}).menu).toBeUndefined();
});
