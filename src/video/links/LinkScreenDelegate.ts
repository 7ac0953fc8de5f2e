import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { youtubeParserId } from "./youtubeParserId";
import "../detail/VideoDetailParams";

/** Opens the video whose link or id was typed. */
export class LinkScreenDelegate {
  private value = "yBtMwyQFXwA";

  constructor(private readonly navigatorDelegate: Pick<NavigatorDelegate, "push">) {}

  readonly getValue = (): string => this.value;

  readonly onChangeText = (text: string): void => {
    this.value = text;
  };

  readonly goToVideoDetail = (): void => this.navigateToVideoDetailScreen(youtubeParserId(this.value));

  readonly navigateToVideoDetailScreen = (videoId: string): void =>
    this.navigatorDelegate.push(
      ScreenName.VIDEO_DETAIL_SCREEN,
      { videoId },
      { layout: { orientation: ["portrait", "landscape"] }, popGesture: false },
    );
}
