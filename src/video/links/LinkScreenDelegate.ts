/*
 * Keeps the text of the link field and, on submit, turns it into a video id and pushes the detail
 * screen with it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { youtubeParserId } from "./youtubeParserId";

/** Opens the video whose link or id was typed. */
export class LinkScreenDelegate {
  private value = "yBtMwyQFXwA";

  constructor(private readonly screen: OpenScreen) {}

  /**
   * Like the handlers below, an arrow field, so it keeps its `this` when the view passes it on
   * bare.
   */
  readonly getValue = (): string => this.value;

  readonly onChangeText = (text: string): void => {
    this.value = text;
  };

  readonly goToVideoDetail = (): void => this.navigateToVideoDetailScreen(youtubeParserId(this.value));

  readonly navigateToVideoDetailScreen = (videoId: string): void =>
    this.screen.navigatorDelegate.push(
      ScreenName.VIDEO_DETAIL_SCREEN,
      { videoId },
      { layout: { orientation: ["portrait", "landscape"] }, popGesture: false },
    );
}
