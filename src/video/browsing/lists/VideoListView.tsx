import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { StateView } from "@/ui-framework/controls/StateView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { VideoGrid } from "../../views/VideoGrid";
import { FilmFullWidth } from "../items/FilmFullWidth";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  state: ObservableGoVideoListState;
  /** What the learner has watched, where that is known. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  header?: ReactElement;
  /** What to say where there is nothing. */
  emptyText: string;
  openPopup(video: ObservableGoVideo): void;
}

/** All videos of a list, with its states. */
export const VideoListView = observer(function VideoListView(props: Props) {
  const { theme, state, viewing, emptyText, openPopup, ...shared } = props;
  return (
    <VideoGrid
      {...shared}
      theme={theme}
      list={state}
      empty={<StateView testID="NO_RESULTS" theme={theme} kind="empty" text={emptyText} />}
      renderItem={(video) => (
        <FilmFullWidth theme={theme} video={video} viewing={viewing} onPress={openPopup} />
      )}
    />
  );
});
