/*
 * Sends new and changed word books over the screen's event bus, after the builder has made a
 * category of the name and picture. An update also carries the name the book had before, and only
 * when it has succeeded is a new name passed on to the active book.
 */
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyCategoryBuilder } from "@/database/builders/VocabularyCategoryBuilder";
import { renameActiveBook } from "@/state/user/activeBook";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

type Book = Pick<ReturnType<VocabularyCategoryBuilder["build"]>, "categoryName" | "categoryImage">;

/** Creates word books, and gives them other names and pictures. */
export class AddWordBookDelegate {
  private readonly builder = new VocabularyCategoryBuilder();

  constructor(private readonly screen: ScreenTools) {}

  async saveAdd(setId: string, book: Book): Promise<void> {
    const vocabularyCategory = this.builder.build(book);
    await this.screen.eventBus.request(ActionType.MANAGE__INSERT_CATEGORY, { vocabularyCategory, setId });
  }

  async update(setId: string, oldVocabularyName: string, book: Book): Promise<void> {
    const vocabularyCategory = this.builder.build(book);
    await this.screen.eventBus.request(
      ActionType.MANAGE__UPDATE_CATEGORY,
      { vocabularyCategory, setId, oldVocabularyName },
      { outlivesScreen: true },
    );
    const { categoryName } = book;
    // A rejected request ends the method before this, so the active book keeps its name. A change
    // of picture alone skips it too.
    if (categoryName !== oldVocabularyName)
      await renameActiveBook(this.screen, oldVocabularyName, categoryName);
  }
}
