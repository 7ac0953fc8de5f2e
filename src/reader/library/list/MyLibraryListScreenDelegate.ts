import { observable, runInAction } from "mobx";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { LibraryEntry, LibraryList } from "../lists/LibraryList";

export class ObservableMyLibraryListScreen extends ObservableScreen {
  /** The place of the list that is shown, where there are several. */
  @observable accessor tabIndex = 0;
  @observable accessor searchInput = "";
}

/** Shows one kind of what the learner keeps, and what can be done to each thing. */
export class MyLibraryListScreenDelegate {
  constructor(
    private readonly model: ObservableMyLibraryListScreen,
    readonly lists: readonly LibraryList[],
    private readonly menuDelegate: Pick<ActionMenuDelegate, "show">,
    private readonly dialogDelegate: Pick<DialogDelegate, "confirm">,
  ) {}

  get list(): LibraryList {
    return this.lists[this.model.tabIndex]!;
  }

  /** Those whose title holds what the learner looks for. */
  get entries(): readonly LibraryEntry[] | null {
    const wanted = this.model.searchInput.trim().toLowerCase();
    const { items } = this.list;
    return wanted ? (items?.filter(({ title }) => title.toLowerCase().includes(wanted)) ?? null) : items;
  }

  readonly add = (): void => {
    const { list } = this;
    if (list.add) list.add();
    else list.findFirst();
  };

  readonly refresh = (): void => {
    for (const list of this.lists) list.load();
  };

  readonly search = (text: string): void =>
    runInAction(() => {
      this.model.searchInput = text;
    });

  readonly selectTab = (tabIndex: number): void =>
    runInAction(() => {
      this.model.tabIndex = tabIndex;
      this.model.searchInput = "";
    });

  readonly showOptions = ({ title, edit, remove }: LibraryEntry): void =>
    this.menuDelegate.show({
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

  private confirm({ question, run }: NonNullable<LibraryEntry["remove"]>): void {
    this.dialogDelegate.confirm({
      icon: Images.EGG_MAN_DELETE,
      message: question,
      answer: strings.delete,
      isDestructive: true,
      onConfirm: run,
    });
  }
}
