import { ScreenName } from "@/core/enums/ScreenName";

/** The page that is kept, and the record that it has already. */
export interface SaveBookmarkParams {
  url: string;
  image?: string | null;
  title: string;
  /** The article of the page, when that is kept. */
  content?: string;
  isArticle?: boolean;
  id?: string;
  createdAt?: Date;
  isEdit?: boolean;
  savedSuccess?(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SAVE_WEB_BOOK_MARK_SCREEN]: SaveBookmarkParams;
  }
}
