import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { BankScreenFactory } from "@/wordbook/bank/BankScreenFactory";
import type { LibraryList } from "../lists/LibraryList";
import { getLibraryKind } from "../lists/libraryLists";
import "./MyLibraryListParams";
import { MyLibraryListScreen } from "./MyLibraryListScreen";
import { MyLibraryListScreenDelegate } from "./MyLibraryListScreenDelegate";
import { ObservableMyLibraryListScreen } from "./ObservableMyLibraryListScreen";

export const MyLibraryListScreenContainer = defineScreen({
  name: ScreenName.MY_LIBRARY_LIST_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.MY_LIBRARY_LIST_SCREEN, {
    testID: "MY_LIBRARY_LIST_THEME_TOP_BAR",
    matchesPage: true,
  }),
  factory: BankScreenFactory<ParamsOf<ScreenName.MY_LIBRARY_LIST_SCREEN>>,
  model: ({ componentId }) => new ObservableMyLibraryListScreen(componentId),
  delegate: (screen) => {
    const { passedProps, screenFactory, observableScreen } = screen;
    const lists = getLibraryKind(passedProps.type).lists.map(({ List }) => {
      const list: LibraryList = new List({ ...screen, onChanged: () => list.load() });
      return list;
    });
    return new MyLibraryListScreenDelegate(
      observableScreen,
      lists,
      screenFactory.createActionMenuDelegate(),
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
    );
  },
  topBar: ({ passedProps, navigatorDelegate, screenDelegate }) => {
    const icon = { light: "plus", dark: "plus" } as const;
    const add = new ObservableTopBarButton("ADD_ENTRY_BTN", null, null, screenDelegate.add, icon);
    add.label = strings.add;
    return new ObservableTitleTopBar(
      getLibraryKind(passedProps.type).getTitle(),
      createBackButton(() => navigatorDelegate.dismissScreen()),
      add,
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.refresh(),
  onUnmount: ({ screenDelegate }) => {
    for (const list of screenDelegate.lists) list.close?.();
  },
  view: MyLibraryListScreen,
});
