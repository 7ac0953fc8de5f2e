/*
 * Ties the general props of an open screen to the types of the video detail screen, and reads from
 * them the `wordP` of each listed phrase, giving an empty list where none were passed.
 */
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import type { VideoDetailFactory } from "./VideoDetailFactory";
import type { VideoDetailParams } from "./VideoDetailParams";
import type { VideoDetailScreenDelegate } from "./VideoDetailScreenDelegate";

export type DetailProps = OpenScreen<
  VideoDetailParams,
  ObservableVideoDetailScreen,
  VideoDetailScreenDelegate,
  VideoDetailFactory
>;

/** What a course wants underlined in the lines. */
export const getPhrases = ({ passedProps }: DetailProps): readonly string[] =>
  (passedProps.listPhrase ?? []).map(({ wordP }) => wordP);
