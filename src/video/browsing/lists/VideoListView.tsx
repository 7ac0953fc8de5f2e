import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { StateView } from "@/ui-framework/controls/StateView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { VideoGrid } from "../../views/VideoGrid";
import { browsingStrings } from "../browsingStrings";
import { FilmFullWidth } from "../items/FilmFullWidth";

interface Props {
  screenLayout: Layout;
  state: ObservableGoVideoListState;
  /** What the learner has watched, where that is known. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  header?: ReactElement;
  /** What to say where there is nothing. */
  emptyText: string;
  /** Leads to other videos from there. */
  onEmpty?(): void;
  openPopup(video: ObservableGoVideo): void;
  /** Opens what can be done with a video of the learner's own list. */
  showOptions?(video: ObservableGoVideo): void;
}

/** All videos of a list, with its states. */
export const VideoListView = observer(function VideoListView(props: Props) {
  const { state, viewing, emptyText, onEmpty, openPopup, showOptions, ...shared } = props;
  return (
    <VideoGrid
      {...shared}
      list={state}
      empty={
        <StateView
          testID="NO_RESULTS"
          kind="empty"
          text={emptyText}
          actionText={browsingStrings.findVideo}
          onAction={onEmpty}
        />
      }
      renderItem={(video) => (
        <FilmFullWidth video={video} viewing={viewing} onPress={openPopup} onMore={showOptions} />
      )}
    />
  );
});
