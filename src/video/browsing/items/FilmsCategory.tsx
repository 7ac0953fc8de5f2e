import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { SHELF_LIMIT } from "@/wordbook/library/shelfLimit";
import { Film } from "./Film";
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
        <Film key={video._id} theme={theme} video={video} viewing={viewing} onPress={openPopup} />
      ))}
    </Shelf>
  );
});
