/*
 * Tests that leaving a choice screen stores the choice, using a real delegate on a test core with
 * fake dialogs and navigator. A fake saga answers the user edit, recording what it was sent or
 * failing on demand. Both are steered through the two variables below, which are reset before each
 * test.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { CodedError } from "@/core/utils/CodedError";
import { UserBuilder } from "@/database/builders/UserBuilder";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ChoiceScreenDelegate, type ChoiceSetting, ObservableChoiceScreen } from "./ChoiceScreenDelegate";

const saved: unknown[] = [];
let isBroken = false;

class FakeUserSaga extends PublicSaga {
  run() {
    return [
      serve({ request: ActionType.USER__EDIT }, ({ user }) => {
        // Thrown before anything is recorded, so a failed attempt leaves saved empty.
        if (isBroken) throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR);
        saved.push(user.extraData);
        return { user: new UserBuilder().build({ userId: "ann", username: "ann" }), editedUser: user };
      }),
    ];
  }
}

/**
 * The screen opens with the value 1. The cast allows a setting with little more than toSettings,
 * so a test must pass in any other member that it relies on.
 */
function openScreen(setting: Partial<ChoiceSetting<number>> = {}) {
  const { bus } = createTestCore({ publicSagas: [() => new FakeUserSaga()] });
  const dialogs = createFakeDialogs();
  const navigator = createFakeNavigator();
  const delegate = new ChoiceScreenDelegate<number>(
    {
      toSettings: (level) => ({ [UserExtraDataName.USER_LEVEL]: level }),
      ...setting,
    } as ChoiceSetting<number>,
    createFakeScreen({
      eventBus: bus,
      observableScreen: new ObservableChoiceScreen(1),
      dialogDelegate: dialogs,
      navigatorDelegate: navigator,
    }),
  );
  // save returns before the storing is done, so the checks have to wait for the core to settle.
  const leave = async () => {
    delegate.save();
    await whenIdle();
  };
  return { delegate, dialogs, navigator, leave };
}

beforeEach(() => {
  // Emptied in place, because the saga writes to this same array.
  saved.length = 0;
  isBroken = false;
});

test("leaving stores a new choice, and nothing when the old one was picked again", async () => {
  const { delegate, navigator, leave } = openScreen();
  delegate.choose(3);
  // Back to the opening value, so the detour over 3 must not cause an edit.
  delegate.choose(1);
  await leave();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
  expect(saved).toEqual([]);

  delegate.choose(3);
  await leave();
  // The count includes the first leaving, so this one added a single dismissal.
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(2);
  expect(saved).toEqual([[{ dataName: "userLevel", dataValue: 3 }]]);
});

test("a choice that could not be stored stays on the screen, and is stored by leaving again or given up", async () => {
  const onSaved = jest.fn();
  const { delegate, dialogs, navigator, leave } = openScreen({ onSaved });
  delegate.choose(2);
  isBroken = true;
  await leave();
  expect(dialogs.confirm).toHaveBeenCalledTimes(1);
  expect(navigator.dismissScreen).not.toHaveBeenCalled();
  expect(onSaved).not.toHaveBeenCalled();

  isBroken = false;
  // Nothing is chosen again: the 2 has to have survived the failure.
  await leave();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
  expect(saved).toEqual([[{ dataName: "userLevel", dataValue: 2 }]]);
  expect(onSaved).toHaveBeenCalledTimes(1);

  // This is still the dialog of the failed attempt. Confirming it leaves the screen without
  // storing, so the dismissals rise to two while saved keeps its one entry.
  dialogs.confirm.mock.lastCall?.[0].onConfirm();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(2);
  expect(saved).toHaveLength(1);
});
