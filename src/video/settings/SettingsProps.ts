/*
 * Pairs the observable state of the video screen with the delegate that acts on it.
 */
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import type { VideoDetailScreenDelegate } from "../detail/VideoDetailScreenDelegate";

export interface SettingsProps {
  observableScreen: ObservableVideoDetailScreen;
  screenDelegate: VideoDetailScreenDelegate;
}
