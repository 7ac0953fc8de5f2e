import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { VideoCard } from "../views/VideoCard";

interface Props {
  video: ObservableVideoSet;
  /** It has subtitles in the language that is learned. */
  isSupportLang?: boolean;
  onPress(video: ObservableVideoSet): void;
}

/** A video that is not of our catalogue. */
export const HostVideoRow = ({ video, isSupportLang, onPress }: Props) => (
  <VideoCard
    testID={`VIDEO_${video.videoId}`}
    image={video.image}
    title={video.title}
    duration={video.timestamp}
    isSupportLang={isSupportLang}
    note={[video.author.name, video.ago].filter(Boolean).join(" · ")}
    onPress={() => onPress(video)}
  />
);
