import type { ScreenName } from "@/core/enums/ScreenName";

/** As a list shows it. */
export interface FirstVideo {
  videoId: string;
  image?: string;
  /** Its length, as a clock shows it. */
  timestamp: string;
  title: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ONBOARDING_VIDEO_SCREEN]: {
      videos: readonly FirstVideo[];
      /** Takes the chosen video and all of them by their id. */
      goToVideo?(video: FirstVideo, videos: ReadonlyMap<string, FirstVideo>): void;
      goToSearchYt?(): void;
    };
  }
}
