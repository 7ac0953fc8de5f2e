import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { AddWordBookDelegate } from "../../library/AddWordBookDelegate";
import { bankStrings } from "../bankStrings";
import type { ActionMenuDelegate } from "./ActionMenuDelegate";
import { addWordTo } from "./addWordTo";
import type { BookNameDelegate } from "./BookNameDelegate";
import { CategoryActionMenuIds as Ids } from "./CategoryActionMenuIds";
import { createPracticeItems } from "./createPracticeItems";
import type { WordBookEditDelegate } from "./WordBookEditDelegate";
import type { WordBooks } from "./WordBooks";

interface ShownBook {
  /** Of the terms that the screen lists. */
  vocabularyStatus: VocabularyStatus;
  isClipbank: boolean;
  /** Of the list that this book is in. */
  select?(): void;
  viewDetail?(): void;
}

/** The menu of one word book or clip book. */
export class CategoryActionMenuDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: ObservableSetStore,
    private readonly menu: ActionMenuDelegate,
    private readonly editDelegate: WordBookEditDelegate,
    private readonly addWordBookDelegate: AddWordBookDelegate,
    private readonly bookNameDelegate: BookNameDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  show(category: ObservableCategory, { vocabularyStatus, isClipbank, select, viewDetail }: ShownBook): void {
    const { categoryName } = category;
    const items: ActionMenuItemRecord[] = [];
    if (select)
      items.push({
        testID: Ids.TOGGLE_SELECT_BTN,
        text: strings.selectCard,
        icon: "check-square",
        onPress: select,
      });
    if (viewDetail)
      items.push({ testID: Ids.VIEW_DETAIL_BTN, text: strings.view, icon: "list", onPress: viewDetail });
    if (!isClipbank)
      items.push({
        testID: Ids.ADD_TERMS_BTN,
        text: bankStrings.addWord,
        icon: "plus",
        onPress: () => addWordTo(category, this.navigatorDelegate),
      });
    items.push({
      testID: Ids.EDIT_WORD_BOOK_BTN,
      text: bankStrings.rename,
      icon: "edit-2",
      onPress: () => this.rename(category, isClipbank),
    });
    const books: WordBooks = isClipbank
      ? { vocabularyStatus, setId: category.id }
      : { vocabularyStatus, setId: this.setStore.existingCurrentSetId, categoryNames: [categoryName] };
    if (!isClipbank)
      items.push(this.editDelegate.createRecategorizeItem(books), this.editDelegate.createMoveItem(books));
    items.push(...this.editDelegate.createStatusItems(books, isClipbank));
    if (!isClipbank)
      items.push(...createPracticeItems([categoryName], this.setStore, this.navigatorDelegate));
    this.menu.show({
      testID: Ids.ACTION_MENU,
      title: isClipbank ? strings.clipOptions : strings.Action,
      items,
    });
  }

  readonly addWordBook = (): void =>
    this.bookNameDelegate.ask(strings.Create_Wordbook, "", (name) =>
      this.addWordBookDelegate.saveAdd(this.setStore.existingCurrentSetId, name, null, {
        onSaveSucceeded: () => showSnackBar({ text: strings.Saved }),
        onSaveFailed: (failure) => showSnackBar({ text: getFailureMessage(failure) }),
      }),
    );

  private rename(category: ObservableCategory, isClipbank: boolean): void {
    const { categoryName, categoryImage, id } = category;
    const showName = (name: string) =>
      runInAction(() => {
        category.categoryName = name;
      });
    this.bookNameDelegate.ask(bankStrings.rename, categoryName, (name) => {
      if (isClipbank) {
        this.eventBus.publish(createAction(ActionType.SET__EDIT, { set: { setId: id, setName: name } }));
        showName(name);
        return;
      }
      this.addWordBookDelegate.update(this.setStore.existingCurrentSetId, name, categoryImage, categoryName, {
        onSaveSucceeded: () => showName(name),
        onSaveFailed: (failure) => showSnackBar({ text: getFailureMessage(failure) }),
      });
    });
  }
}
