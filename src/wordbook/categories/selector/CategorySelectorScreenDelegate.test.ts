/*
 * Checks when a saved choice is handed over and what is published along with it. A fake screen
 * with a real model lets the test play the closing itself, by setting screenState, and the bus
 * records the types of the actions in order.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenState } from "@/core/enums/ScreenState";
import { createTestCore } from "@/core/testing/createTestCore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import {
  CategorySelectorScreenDelegate,
  ObservableCategorySelectorScreen,
} from "./CategorySelectorScreenDelegate";

function open({ name, isRemembered }: { name: string; isRemembered: boolean }) {
  const model = new ObservableCategorySelectorScreen(name);
  const setState = (state: ScreenState) =>
    runInAction(() => {
      model.screenState = state;
    });
  // The delegate waits for UNMOUNTED, so the screen has to begin in another state for the wait to
  // mean anything.
  setState(ScreenState.MOUNTED);
  const published: ActionType[] = [];
  const { bus } = createTestCore({});
  // void drops the number that push returns.
  bus.subscribe(({ action }) => void published.push(action.type));
  const onSelect = jest.fn();
  const delegate = new CategorySelectorScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      rootStore: { setStore: {} },
      observableScreen: model,
      passedProps: { onSelect },
    }),
    isRemembered,
  );
  return { delegate, published, onSelect, close: () => setState(ScreenState.UNMOUNTED) };
}

const { SAVE_GLOBAL_DATA_STORAGE, USER__EDIT } = ActionType;

// A named book that is remembered gives two actions, an empty name just the first, and an
// unremembered choice none.
test.each([
  [{ name: "Food", isRemembered: true }, [SAVE_GLOBAL_DATA_STORAGE, USER__EDIT]],
  [{ name: "", isRemembered: true }, [SAVE_GLOBAL_DATA_STORAGE]],
  [{ name: "Food", isRemembered: false }, []],
])(
  "the choice of %p is told once the screen has closed, and kept where it is for practice",
  (screen, kept) => {
    const { delegate, published, onSelect, close } = open(screen);
    delegate.save();
    // Saving alone must not call the opener; that comes with close below.
    expect(onSelect).not.toHaveBeenCalled();
    close();
    // The image is empty because no book was tapped: the initial name brings none with it.
    expect(onSelect).toHaveBeenCalledWith(screen.name, "");
    expect(published).toEqual(kept);
  },
);
