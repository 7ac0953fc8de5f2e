/*
 * Opens the course screen by navigation and checks when its units may appear. The course comes out
 * of the signed-in user's extra data, so its title shows without an answer from any service. With
 * mustLoadProgress false, progress counts as known as soon as the course is taken; with true, the
 * units wait for an answer or for the delegate's 5000 ms, and the assertions run before that.
 */
import { act, render, screen } from "@testing-library/react-native";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { coreStores } from "@/core/store/coreStores";
import { ServiceRegistry, type Services } from "@/core/store/ServiceRegistry";
import { createTestCore } from "@/core/testing/createTestCore";
import { UserBuilder } from "@/database/builders/UserBuilder";
import { stateStores } from "@/state/stateStores";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import { ObservableScreenRegistry } from "@/ui-framework/models/ObservableScreenRegistry";
import { registerScreens } from "@/ui-framework/registration/registerScreens";
import { ScreenContainers } from "@/ui-framework/registration/ScreenContainers";
import { AppRoot } from "@/ui-framework/root/AppRoot";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { LessonAllScreenContainer } from "./LessonAllScreenContainer";

jest.mock("@expo/vector-icons/Feather", () => "Feather");

/** As the learner's settings hold it. */
const currentCourse = {
  course: { _id: 7, title: "Everyday English", groups: [{ title: "Around town", unitsOrder: [1] }] },
  units: [{ _id: 1, title: "At the bakery", lessonList: [{ id: 10, name: "Bread", path: "" }] }],
};

// The second value counts units and "learn now" buttons alike: the course has one unit, and its
// only lesson is still to do.
test.each([
  [true, 0],
  [false, 1],
])(
  "with mustLoadProgress %s, %i units of a stored course are shown before its progress has come",
  async (mustLoadProgress, count) => {
    // Without sagas, nothing is ever answered.
    const core = createTestCore({ stores: [...coreStores, ...stateStores] });
    // Extra data holds its values as text, hence the stringified course.
    const extraData = [
      { dataName: UserExtraDataName.CURRENT_COURSE, dataValue: JSON.stringify(currentCourse) } as const,
    ];
    const user = new UserBuilder().build({ userId: "linh", email: "linh@example.com", extraData });
    // Must come before the push, since the delegate looks up the stored course and the user's id
    // while the screen mounts.
    core.bus.publish(createAction(ActionType.USER__SIGN_IN_SUCCEEDED, { user }));
    ServiceRegistry.registerAll({
      ...core,
      observableLightBox: new ObservableLightBox(),
      observableScreenRegistry: new ObservableScreenRegistry(),
    } as unknown as Services);
    let navigator: NavigatorDelegate | undefined;
    const name = ScreenName.PRELOAD_SCREEN;
    const Opener = defineScreen({
      name,
      kind: "tab",
      // Rendering hands out the navigator. Had the opener not rendered, the optional push below
      // would do nothing and the title check would fail.
      view: ({ navigatorDelegate }) => {
        navigator = navigatorDelegate;
        return null;
      },
    });
    registerScreens(
      new ScreenContainers(
        { [ScreenName.LESSON_ALL_SCREEN]: async () => LessonAllScreenContainer },
        { [name]: () => Opener },
      ),
    );
    await act(async () => new RootScreenDelegate(core.rootStore.themeStore).setRootToSingleScreen(name));
    await render(<AppRoot />);

    await act(async () => navigator?.push(ScreenName.LESSON_ALL_SCREEN, { id: 7, mustLoadProgress }));
    expect(screen.getByText("Everyday English")).toBeOnTheScreen();
    // A getBy query would throw in the case that expects none.
    expect(screen.queryAllByText("At the bakery")).toHaveLength(count);
    expect(screen.queryAllByTestId("LEARN_NOW_BTN")).toHaveLength(count);
  },
);
