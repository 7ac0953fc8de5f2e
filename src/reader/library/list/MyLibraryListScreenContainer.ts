/*
 * Wires the library list screen together, with the view kept apart. The passed type picks the
 * kind, whose list classes are created here and given to the delegate along with the menu and the
 * dialogs it shows. Mounting loads the lists and unmounting closes them.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CategoryScreenFactory } from "@/wordbook/categories/CategoryScreenFactory";
import type { LibraryList } from "../lists/LibraryList";
import { getLibraryKind } from "../lists/libraryLists";
import "./MyLibraryListParams";
import { MyLibraryListScreen } from "./MyLibraryListScreen";
import { MyLibraryListScreenDelegate } from "./MyLibraryListScreenDelegate";
import { ObservableMyLibraryListScreen } from "./ObservableMyLibraryListScreen";

export const MyLibraryListScreenContainer = defineScreen({
  name: ScreenName.MY_LIBRARY_LIST_SCREEN,
  kind: "page",
  topBarID: "MY_LIBRARY_LIST_THEME_TOP_BAR",
  factory: CategoryScreenFactory<ParamsOf<ScreenName.MY_LIBRARY_LIST_SCREEN>>,
  model: () => new ObservableMyLibraryListScreen(),
  delegate: (screen) => {
    const { passedProps, screenFactory, observableScreen } = screen;
    const lists = getLibraryKind(passedProps.type).lists.map(({ List }) => {
      // Each list gets the opened screen and a way to say that it changed, which reloads that list
      // alone. The callback names list before it is assigned, so a list must not call it from its
      // own constructor.
      const list: LibraryList = new List({ ...screen, onChanged: () => list.load() });
      return list;
    });
    return new MyLibraryListScreenDelegate(
      observableScreen,
      lists,
      screenFactory.createActionMenuDelegate(),
      screenFactory.createDialogDelegate(),
    );
  },
  topBar: ({ passedProps, navigatorDelegate, screenDelegate }) => {
    // One button for all tabs: which list it adds to is settled by the delegate at the press.
    const add = new ObservableTopBarButton({
      testID: "ADD_ENTRY_BTN",
      icon: "plus",
      label: strings.add,
      onPress: screenDelegate.add,
    });
    return new ObservableTitleTopBar({
      title: getLibraryKind(passedProps.type).getTitle(),
      left: createBackButton(() => navigatorDelegate.dismissScreen()),
      right: add,
    });
  },
  onMount: ({ screenDelegate }) => screenDelegate.refresh(),
  onUnmount: ({ screenDelegate }) => {
    // Closing is optional for a list; those without a close are skipped.
    for (const list of screenDelegate.lists) list.close?.();
  },
  view: MyLibraryListScreen,
});
