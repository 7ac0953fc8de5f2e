/*
 * Keeps the state of the library list screen and carries out what the learner does there. All
 * lists of the kind are created at once and live as long as the delegate, so changing tabs only
 * changes which one is read. The list and its entries are derived from the tab index and the
 * search text at each read and are not stored.
 */
import { observable, runInAction } from "mobx";
import type { LibraryItemType } from "@/core/enums/LibraryItemType";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { LibraryEntry, LibraryList } from "../lists/LibraryList";
import { getLibraryKind } from "../lists/libraryLists";

export class ObservableMyLibraryListScreen extends ObservableScreen {
  /** The place of the list that is shown, where there are several. */
  @observable accessor tabIndex = 0;
  @observable accessor searchInput = "";
}

/** Shows one kind of what the learner keeps, and what can be done to each thing. */
export class MyLibraryListScreenDelegate {
  private readonly lists: readonly LibraryList[];

  constructor(private readonly screen: OpenScreen<{ type: LibraryItemType }, ObservableMyLibraryListScreen>) {
    this.lists = getLibraryKind(screen.passedProps.type).lists.map(({ List }) => {
      // A changed list reloads only itself. The callback may run only after the constructor has
      // returned, because list has no value before that.
      const list: LibraryList = new List({ ...screen, onChanged: () => list.load() });
      return list;
    });
  }

  get list(): LibraryList {
    // Relies on a valid index: it starts at 0, so a kind needs at least one list, and selectTab
    // stores what it is given unchecked.
    return this.lists[this.screen.observableScreen.tabIndex]!;
  }

  /** Those whose title holds what the learner looks for. */
  get entries(): readonly LibraryEntry[] | null {
    const wanted = this.screen.observableScreen.searchInput.trim().toLowerCase();
    const { items } = this.list;
    // " Cat " is looked for as "cat" and finds "Category". Items that are still null stay null, so
    // a list that hasn't loaded isn't taken for a search without results.
    return wanted ? (items?.filter(({ title }) => title.toLowerCase().includes(wanted)) ?? null) : items;
  }

  /**
   * A list that can't add by itself sends the learner to where such things are found.
   */
  readonly add = (): void => {
    const { list } = this;
    if (list.add) list.add();
    else list.findFirst();
  };

  readonly refresh = (): void => {
    for (const list of this.lists) list.load();
  };

  readonly close = (): void => {
    for (const list of this.lists) list.close?.();
  };

  readonly search = (text: string): void =>
    runInAction(() => {
      this.screen.observableScreen.searchInput = text;
    });

  /**
   * A search belongs to the tab it was typed in. Both changes are in one action, so nothing is
   * drawn with the new list and the old search.
   */
  readonly selectTab = (tabIndex: number): void =>
    runInAction(() => {
      this.screen.observableScreen.tabIndex = tabIndex;
      this.screen.observableScreen.searchInput = "";
    });

  /**
   * The entry decides what the menu offers: without edit or remove, that item is left out. Editing
   * starts at once, while removing asks first.
   */
  readonly showOptions = ({ title, edit, remove }: LibraryEntry): void => {
    const { navigatorDelegate } = this.screen;
    navigatorDelegate.showActionMenu({
      testID: "LIBRARY_ENTRY_MENU",
      title,
      items: [
        ...(edit
          ? [{ testID: "EDIT_ENTRY_BTN", text: edit.text, icon: "edit-2" as const, onPress: edit.run }]
          : []),
        ...(remove
          ? [
              {
                testID: "DELETE_ENTRY_BTN",
                text: strings.delete,
                icon: "trash-2" as const,
                textColor: "red",
                onPress: () => this.confirm(remove),
              },
            ]
          : []),
      ],
    });
  };

  private confirm({ question, run }: NonNullable<LibraryEntry["remove"]>): void {
    this.screen.dialogDelegate.confirm({
      icon: Images.EGG_MAN_DELETE,
      message: question,
      answer: strings.delete,
      isDestructive: true,
      onConfirm: run,
    });
  }
}
