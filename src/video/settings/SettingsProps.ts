import type { Theme } from "@/core/enums/Theme";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import type { VideoDetailScreenDelegate } from "../detail/VideoDetailScreenDelegate";

export interface SettingsProps {
  theme: Theme;
  observableScreen: ObservableVideoDetailScreen;
  screenDelegate: VideoDetailScreenDelegate;
}
