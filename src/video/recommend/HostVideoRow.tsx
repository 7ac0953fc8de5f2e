import type { Theme } from "@/core/enums/Theme";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { VideoRow } from "../views/VideoRow";

interface Props {
  theme: Theme;
  video: ObservableVideoSet;
  onPress(video: ObservableVideoSet): void;
}

/** A video that is not of our catalogue. */
export const HostVideoRow = ({ theme, video, onPress }: Props) => (
  <VideoRow
    testID={`VIDEO_${video.videoId}`}
    theme={theme}
    image={video.image}
    title={video.title}
    duration={video.timestamp}
    note={[video.author.name, video.ago].filter(Boolean).join(" · ")}
    onPress={() => onPress(video)}
  />
);
