/*
 * Tests how settings are read, changed and stored, with a fake saga in place of the one that edits
 * sets. openScreen joins a keeper, a screen with fake dialogs and a delegate on one event bus. A
 * test then changes fields, leaves and looks at what reached the saga and whether the screen was
 * closed. The remaining tests call the reading and describing functions directly.
 */
import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { SetType } from "@/core/enums/SetType";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { ObservableRemoteConfigStore } from "@/core/store/ObservableRemoteConfigStore";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { CodedError } from "@/core/utils/CodedError";
import { SetBuilder } from "@/database/builders/SetBuilder";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { SpacedRepetitionSettingsDelegate } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { FeatureSettingsResolver, GameCommonSettingsResolver } from "@/validation/settingRecords";
import { QuizSettingsDelegate } from "../quiz/settings/QuizSettingsDelegate";
import { createRecordKeeper } from "./form/createRecordKeeper";
import {
  GameSettingsScreenDelegate,
  ObservableSettingsScreen,
  type SettingsKeeper,
} from "./form/GameSettingsScreenDelegate";
import { toggleGame } from "./mix/ChooseGame";
import { MixGameSettingsDelegate } from "./mix/MixGameSettingsDelegate";
import { describeButtons } from "./review/createReviewRows";
import { describeStrategy } from "./review/describeStrategy";

/**
 * Shared by the saga and the tests: one entry for each edit that succeeded, holding the extra data
 * that was sent.
 */
const saved: unknown[] = [];
/**
 * Read when an edit arrives, so a test can switch it between two saves on the same screen.
 */
let isBroken = false;

/**
 * Answers the edit request that a save sends, with either an error or a set.
 */
class FakeSetSaga extends PublicSaga {
  run() {
    return [
      serve({ request: ActionType.SET__EDIT, progress: ActionType.SET__EDITING }, ({ set }) => {
        // Throws before anything is noted, so a failed save leaves no trace in the list.
        if (isBroken) throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR);
        saved.push(set.extraData);
        return { set: { ...new SetBuilder().build("an"), setType: SetType.LANGUAGE, extraData: [] } };
      }),
    ];
  }
}

/**
 * Has no stored settings: each one reads as undefined, and the delegates start from their
 * fallbacks. The cast is needed because only the members used here exist.
 */
const setStore = {
  existingCurrentSet: { setId: "en", getSetting: () => undefined },
} as unknown as ObservableSetStore;

function openScreen<Settings extends object>(
  createKeeper: (bus: ReturnType<typeof createTestCore>["bus"]) => SettingsKeeper<Settings>,
) {
  // The keeper gets the bus of this core, as the fake saga hears only what is published there.
  const { bus } = createTestCore({ publicSagas: [() => new FakeSetSaga()] });
  const keeper = createKeeper(bus);
  const dialogs = createFakeDialogs();
  const dismissScreen = jest.fn();
  const screen = createFakeScreen({
    eventBus: bus,
    observableScreen: new ObservableSettingsScreen(keeper.getCurrentSettings()),
    dialogDelegate: dialogs,
    navigatorDelegate: createFakeNavigator({ dismissScreen }),
  });
  const delegate = new GameSettingsScreenDelegate(screen, keeper);
  // Saves and then waits, because the answer of the saga comes later and the checks would
  // otherwise run too early.
  const leave = async () => {
    delegate.save();
    await whenIdle();
  };
  return { delegate, dialogs, dismissScreen, leave };
}

beforeEach(() => {
  // Emptied in place, because the saga writes to this same array.
  saved.length = 0;
  isBroken = false;
});

test("a failed save keeps the screen and its choices, and the next one stores just what has changed", async () => {
  const { delegate, dialogs, dismissScreen, leave } = openScreen(
    (bus) => new SpacedRepetitionSettingsDelegate(bus, setStore),
  );
  delegate.change("limit", 30);
  isBroken = true;
  await leave();
  expect(dialogs.confirm).toHaveBeenCalledTimes(1);
  expect(dismissScreen).not.toHaveBeenCalled();
  isBroken = false;
  await leave();
  expect(dismissScreen).toHaveBeenCalledTimes(1);
  // One entry, as the failed try noted nothing, and one record in it, as the other settings did
  // not change. The field limit is stored as spacedRepetitionMaxLimit.
  expect(saved).toEqual([[{ dataName: "spacedRepetitionMaxLimit", dataValue: 30 }]]);
});

test("a screen whose save fails can be left without it", async () => {
  const { delegate, dialogs, dismissScreen, leave } = openScreen(
    (bus) => new SpacedRepetitionSettingsDelegate(bus, setStore),
  );
  delegate.change("limit", 30);
  isBroken = true;
  await leave();
  // Confirms the dialog that the failed save has opened. If there were none, the optional call
  // would do nothing and the next check would fail for want of a dismissal.
  dialogs.confirm.mock.calls[0]?.[0].onConfirm();
  expect([dismissScreen.mock.calls.length, saved]).toEqual([1, []]);
});

test("stored records may lack keys, and the quiz goes by the common settings until it has its own", () => {
  // Only some of the keys are given. The check below expects the missing ones from the config.
  const common = new GameCommonSettingsResolver().resolve(
    { maxLimit: 15, autoShowKeyboard: false, vocabularyPool: "learned" },
    true,
  );
  const times = { createdAt: new Date(), updatedAt: new Date(), firstSyncedAt: null, lastSyncedAt: null };
  const existingCurrentSet = new ObservableSet(new ObservableRemoteConfigStore(), {
    ...new SetBuilder().build("en"),
    setType: SetType.LANGUAGE,
    extraData: [
      { dataName: SetExtraDataName.SET_GAME_COMMON_SETTINGS, dataValue: common, ...times },
      {
        dataName: SetExtraDataName.SET_FEATURE_SETTINGS,
        dataValue: new FeatureSettingsResolver().resolve({ atomEnabled: false }, true),
        ...times,
      },
      { dataName: SetExtraDataName.QUIZ_VOCABULARY_POOL, dataValue: "active", ...times },
    ],
  });
  const store = { existingCurrentSet };
  // The stored record is spread last, so its 15 wins over the maxLimit of the config.
  expect(new GameCommonSettingsDelegate(store).getCurrentSettings()).toEqual({
    ...config.gameCommonSettings,
    ...common,
  });
  expect(getFeatureSettings(existingCurrentSet)).toEqual({
    ...config.set.defaultFeatureSettings,
    atomEnabled: false,
  });
  // The keyboard setting comes from the common record, as the quiz has none of its own. For the
  // pool it has one, so "active" wins over the common "learned".
  expect(new QuizSettingsDelegate(createTestCore({}).bus, store).getCurrentSettings()).toMatchObject({
    writingAutoShowKeyboard: false,
    vocabularyPool: "active",
  });
});

test("leaving without a change closes the screen at once", async () => {
  const { dialogs, dismissScreen, leave } = openScreen(
    (bus) => new SpacedRepetitionSettingsDelegate(bus, setStore),
  );
  await leave();
  expect(dismissScreen).toHaveBeenCalledTimes(1);
  // Neither an edit nor the waiting dialog: without a change nothing is sent.
  expect([saved.length, dialogs.showWaiting.mock.calls.length]).toEqual([0, 0]);
});

test("the switches of the games are always stored whole", async () => {
  const { delegate, leave } = openScreen((bus) =>
    createRecordKeeper(bus, setStore, SetExtraDataName.SET_FEATURE_SETTINGS, {
      // Without a set, the settings start from the fallback values.
      getCurrentSettings: () => getFeatureSettings(undefined),
    }),
  );
  delegate.change("atomEnabled", false);
  await leave();
  // One switch was changed, yet the record holds all of them, unlike the single fields in the
  // first test.
  const dataValue = { ...config.set.defaultFeatureSettings, atomEnabled: false };
  expect(saved).toEqual([[{ dataName: "setFeatureSettings", dataValue }]]);
});

test("a set without settings for the mixed game has exactly the fields that can be stored", () => {
  const settings = new MixGameSettingsDelegate(setStore).getCurrentSettings();
  // Both lists are sorted, so only the names of the fields count and not their order.
  expect(Object.keys(settings).sort()).toEqual(Object.keys(config.gameCommonSettings).sort());
});

test("the last game of the mix stays selected, and others are added behind it", () => {
  expect(toggleGame(["speak"], "speak")).toEqual(["speak"]);
  expect(toggleGame(["speak"], "wc")).toEqual(["speak", "wc"]);
  expect(toggleGame(["speak", "wc"], "speak")).toEqual(["wc"]);
});

test("strategies that turn around say at which levels, and grades are listed for real counts only", () => {
  // Each range of levels starts with a line break, so the breaks count the ranges: four ranges
  // split into five pieces, less one is 4. The bold part is an object and adds no break when
  // joined.
  const count = (strategy: ReviewStrategy) => describeStrategy(strategy).join("").split("\n").length - 1;
  // The numbers follow the order of the enum: the two plain strategies have no ranges, half and
  // half has two, alternating has four.
  expect(Object.values(ReviewStrategy).map(count)).toEqual([0, 0, 2, 4]);
  expect(describeButtons(4)).toEqual([expect.stringContaining("Poor, Fair, Good, Superb")]);
  expect(describeButtons(6)).toEqual([]);
});

// In the third row writing has its own 8, speaking takes the common 24, and flashcards stay at 4
// because they do not follow the common setting. The last row shows that the interval of
// flashcards does not reach the other two.
test.each([
  [{}, [4, 4, 4]],
  [{ gameCommonSettings: { initialInterval: 24 } }, [4, 24, 24]],
  [{ gameCommonSettings: { initialInterval: 24 }, writingInitialInterval: 8 }, [4, 8, 24]],
  [{ spacedRepetitionInitialInterval: 12 }, [12, 4, 4]],
])("with the settings %j, flashcards, writing and speaking wait %j hours", (set, hours) => {
  expect(Object.values(getInitialIntervals(set))).toEqual(hours);
});
