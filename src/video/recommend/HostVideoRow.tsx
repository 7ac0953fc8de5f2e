import { formatDate } from "@/core/strings/formatDate";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { VideoCard } from "../views/VideoCard";

interface Props {
  video: ObservableVideoSet;
  /** It has subtitles in the language that is learned. */
  isSupportLang?: boolean;
  onPress(video: ObservableVideoSet): void;
}

/** Services send a text, or a mere day: "2025-05-26". */
const describeAge = (ago: string): string =>
  /^\d{4}-\d\d-\d\d$/.test(ago) ? formatDate(new Date(`${ago}T00:00`)) : ago;

/** A video that is not of our catalogue. */
export const HostVideoRow = ({ video, isSupportLang, onPress }: Props) => (
  <VideoCard
    testID={`VIDEO_${video.videoId}`}
    image={video.image}
    title={video.title}
    duration={video.timestamp}
    isSupportLang={isSupportLang}
    note={[video.author.name, describeAge(video.ago)].filter(Boolean).join(" · ")}
    onPress={() => onPress(video)}
  />
);
