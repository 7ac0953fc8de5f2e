/*
 * Runs the delegate against an opened word book store with fake dialogs and navigation. The
 * recorded calls prove both what happened and in which order.
 */
import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { openWordBook } from "../../testing/openWordBook";
import {
  type AddWordBookParams,
  AddWordBookScreenDelegate,
  ObservableAddWordBookScreen,
} from "./AddWordBookScreenDelegate";

test("a word book is created once, under a name that is free, and handed on when the screen has closed", async () => {
  const { bus, request, rootStore } = await openWordBook();
  const calls: string[] = [];
  const model = new ObservableAddWordBookScreen();
  const delegate = new AddWordBookScreenDelegate(
    createFakeScreen<AddWordBookParams, ObservableAddWordBookScreen>({
      eventBus: bus,
      rootStore,
      observableScreen: model,
      dialogDelegate: createFakeDialogs({ showSaveFailedDialog: () => calls.push("failed") }),
      navigatorDelegate: createFakeNavigator({ dismissScreen: () => calls.push("closed") }),
      passedProps: { finishCreateCategory: (name, image) => calls.push(`${name} ${image}`) },
    }),
  );
  // A blank name is refused before anything is sent.
  delegate.onChangeName("  ");
  delegate.save();
  delegate.onChangeName("Fruit ");
  // Trimmed to "Fruit", which the opened store already holds, so the save fails.
  delegate.save();
  // `save` is not awaited, so the test waits for the flag it sets.
  await when(() => model.isNameTaken);
  delegate.onChangeName(" Trips ");
  expect(model.isNameTaken).toBe(false);
  delegate.selectImage("cover9");
  delegate.save();
  // The first call has set `isSaving` before its first await, so this one returns at once.
  delegate.save();
  // Word books are created in order: when this one is done, so are all before it.
  const vocabularyCategory = { categoryName: "Last", categoryImage: null };
  const { existingCurrentSetId: setId } = rootStore.setStore;
  await request(createAction(ActionType.MANAGE__INSERT_CATEGORY, { vocabularyCategory, setId }));
  // One pair of entries shows a single save, and the missing "failed" shows that a taken name
  // opens no dialog.
  expect(calls).toEqual(["closed", "Trips cover9"]);
});
