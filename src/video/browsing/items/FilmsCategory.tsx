import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { SHELF_LIMIT } from "@/wordbook/library/ShelfRow";
import { getViewStatus } from "../lists/getViewStatus";
import { ItemVideoHorizontal } from "./ItemVideoHorizontal";
import { Shelf } from "./Shelf";

interface Props {
  testID: string;
  theme: Theme;
  margin: number;
  displayName: string;
  list: readonly ObservableGoVideo[];
  /** What the learner has watched. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  openPopup(video: ObservableGoVideo): void;
  seeAll?(): void;
}

/** Videos side by side under their title; nothing where there are none. */
export const FilmsCategory = observer(function FilmsCategory(props: Props) {
  const { testID, theme, margin, displayName, list, viewing, openPopup, seeAll } = props;
  if (list.length === 0) return null;
  return (
    <Shelf testID={testID} theme={theme} margin={margin} title={displayName} onAction={seeAll}>
      {list.slice(0, SHELF_LIMIT).map((video) => (
        <ItemVideoHorizontal
          key={video._id}
          testID={`VIDEO_${video._id}`}
          theme={theme}
          image={video.image}
          title={video.title}
          timestamp={video.duration > 0 ? formatTimeFromDuration(video.duration) : ""}
          viewStatus={getViewStatus(viewing, video._id)}
          onClick={() => openPopup(video)}
        />
      ))}
    </Shelf>
  );
});
