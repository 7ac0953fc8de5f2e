import type { EventBus } from "@/core/events/EventBus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { isTooLongToSend } from "@/database/models/ExtraDataModel";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { WebArticleResolver } from "@/validation/settingRecords";
import { cleanArticle } from "../article/cleanArticle";
import { changeSetList } from "./changeSetList";

export type WebArticle = Resolved<WebArticleResolver>;

/** The articles that were taken from web pages, newest first. */
export class WebArticleDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
  ) {}

  getAllArticle(): readonly WebArticle[] {
    return this.setStore.currentSet?.webArticle ?? [];
  }

  /** The list has outgrown what the server takes. */
  get staysOnDevice(): boolean {
    return isTooLongToSend(this.getAllArticle());
  }

  /** An article of a page that was saved before takes the earlier one's place. */
  saveAdd(given: WebArticle, callbacks?: Partial<SaveCallbacks>): void {
    const article = { ...given, content: given.content && cleanArticle(given.content) };
    this.change((all) => {
      const same =
        all.find(({ id }) => id === article.id) ?? all.find(({ url }) => Boolean(url) && url === article.url);
      return same ? all.map((old) => (old === same ? article : old)) : [article, ...all];
    }, callbacks);
  }

  deleteWebArticle(articleId: string, callbacks?: Partial<SaveCallbacks>): void {
    this.change((all) => all.filter(({ id }) => id !== articleId), callbacks);
  }

  private change(
    change: (all: readonly WebArticle[]) => readonly WebArticle[],
    callbacks?: Partial<SaveCallbacks>,
  ): void {
    changeSetList(this.eventBus, this.setStore, SetExtraDataName.SET_WEB_ARTICLE, change, callbacks);
  }
}
