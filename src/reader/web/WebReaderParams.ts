import { ScreenName } from "@/core/enums/ScreenName";

interface OpenedSite {
  url?: string | null;
  title?: string | null;
  image?: string | null;
}

/** How the web reader is opened. Without a site it asks for an address. */
export interface WebReaderParams {
  site?: OpenedSite;
  isShowArticle?: boolean;
  /** An article whose text the opener has already. */
  topicContent?: { title: string; url: string; content: string; image?: string | null };
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.READER_SEARCH_SCREEN]: WebReaderParams;
  }
}
