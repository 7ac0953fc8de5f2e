/*
 * Turns the kept web articles into library entries, each with its question and deletion. The
 * delegate can be built in a field, since the base constructor has run by then and screen is set.
 */
import { computed } from "mobx";
import { strings } from "@/core/strings/strings";
import { WebArticleDelegate } from "../WebArticleDelegate";
import type { LibraryEntry } from "./LibraryList";
import { WebPageList } from "./WebPageList";

export class ArticleList extends WebPageList {
  private readonly articles = new WebArticleDelegate(
    this.screen.eventBus,
    this.screen.props.rootStore.setStore,
  );

  @computed get items(): readonly LibraryEntry[] {
    return this.articles.getAllArticle().map((article) =>
      this.toEntry(article, {
        question: strings.Delete_article_confirm,
        run: () => this.articles.deleteWebArticle(article.id, this.deleteCallbacks),
      }),
    );
  }
}
