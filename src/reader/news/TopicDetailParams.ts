import { ScreenName } from "@/core/enums/ScreenName";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TOPIC_DETAIL_SCREEN]: {
      /** Its id is what the news service calls it. */
      topic: { id: string };
    };
  }
}
