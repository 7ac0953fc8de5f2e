/*
 * Shows the first videos of a list on a titled shelf, each drawn by Film with its watched state.
 * Pressing one calls openPopup with that video, while seeAll becomes the action of the shelf.
 */
import { observer } from "mobx-react-lite";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { SHELF_LIMIT } from "@/ui-framework/lists/shelfLimit";
import { Film } from "./Film";
import { Shelf } from "./Shelf";

interface Props {
  testID: string;
  margin: number;
  displayName: string;
  /**
   * May be longer than the shelf, which takes at most SHELF_LIMIT from the front. The order is
   * kept, and ids must not repeat because they serve as React keys.
   */
  list: readonly ObservableGoVideo[];
  /** What the learner has watched. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  openPopup(video: ObservableGoVideo): void;
  seeAll?(): void;
}

/** Videos side by side under their title; nothing where there are none. */
export const FilmsCategory = observer(function FilmsCategory(props: Props) {
  const { testID, margin, displayName, list, viewing, openPopup, seeAll } = props;
  if (list.length === 0) return null;
  return (
    <Shelf testID={testID} margin={margin} title={displayName} onAction={seeAll}>
      {list.slice(0, SHELF_LIMIT).map((video) => (
        <Film key={video._id} video={video} viewing={viewing} onPress={openPopup} />
      ))}
    </Shelf>
  );
});
