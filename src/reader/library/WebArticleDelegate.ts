import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { isTooLongToSend } from "@/database/models/ExtraDataModel";
import type { WebArticleResolver } from "@/validation/settingRecords";
import { cleanArticle } from "../article/cleanArticle";
import { changeSetList, type ListScreen } from "./changeSetList";

export type WebArticle = Resolved<WebArticleResolver>;

/** The articles that were taken from web pages, newest first. */
export class WebArticleDelegate {
  constructor(private readonly screen: ListScreen) {}

  getAllArticle(): readonly WebArticle[] {
    return this.screen.rootStore.setStore.currentSet?.webArticle ?? [];
  }

  /** The list has outgrown what the server takes. */
  get staysOnDevice(): boolean {
    return isTooLongToSend(this.getAllArticle());
  }

  /** An article of a page that was saved before takes the earlier one's place. */
  saveAdd(given: WebArticle): Promise<void> {
    const article = { ...given, content: given.content && cleanArticle(given.content) };
    return this.change((all) => {
      const same =
        all.find(({ id }) => id === article.id) ?? all.find(({ url }) => Boolean(url) && url === article.url);
      return same ? all.map((old) => (old === same ? article : old)) : [article, ...all];
    });
  }

  deleteWebArticle(articleId: string): Promise<void> {
    return this.change((all) => all.filter(({ id }) => id !== articleId));
  }

  private change(change: (all: readonly WebArticle[]) => readonly WebArticle[]): Promise<void> {
    return changeSetList(this.screen, SetExtraDataName.SET_WEB_ARTICLE, change);
  }
}
