/*
 * Draws one line of a choice of playlists: a picture, a name, a note, and on demand a check mark
 * and a menu button. `describePlayList` turns the loaded videos into the note and picture, in the
 * shape of the row's props, so that a caller can spread its result into the row. The row keeps no
 * state; what it shows and what a tap does come from the caller.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { link } from "@/core/media/link";
import { formatString } from "@/core/strings/formatString";
import { Images } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { countVideos } from "../browsing/items/describeVideo";
import { playListStrings } from "./playListStrings";

/** How many videos a list holds, and the picture of its first one. */
export function describePlayList(videos: ReadonlyMap<string, SavedTerm> | undefined): {
  desc?: string;
  image?: PictureSource;
} {
  // A list that is not loaded yet gets neither note nor picture, which differs from an empty one:
  // that one still gets a count of 0.
  if (!videos) return {};
  // A Map keeps the order in which its entries were put in, so this is the first video inserted,
  // or undefined for an empty list.
  const [first] = videos.values();
  return {
    desc: countVideos(videos.size),
    image: first && { uri: link(readVideoFacts(first.vocabularyText).image) },
  };
}

/**
 * `isAdded` has three states: left out, the row is a plain button; true or false, it is a checkbox
 * with a mark.
 */
interface Props {
  testID?: string;
  image?: PictureSource;
  text: string;
  desc?: string;
  /** Makes a new list, in place of showing one. */
  isCreate?: boolean;
  /** Whether the list holds the video that is being saved; left out where none is. */
  isAdded?: boolean;
  /**
   * Blocks only the tap on the list itself; the menu button stays usable.
   */
  disabled?: boolean;
  onClick(): void;
  /** Opens what can be done with the list. */
  onClickIcon?(): void;
}

/**
 * The menu button stands beside the touchable area, not inside it, so that a tap on it does not
 * also choose the list.
 */
export function PlayListRow(props: Props) {
  // The default picture also steps in when `image` is passed as undefined, as `describePlayList`
  // does for an empty list.
  const { testID, image = Images.PLAY_LIST, text, desc, isCreate, isAdded, onClickIcon } = props;
  const palette = usePalette();
  return (
    <View style={styles.row}>
      <Touchable
        testID={testID}
        role={isAdded === undefined ? "button" : "checkbox"}
        aria-checked={isAdded}
        disabled={props.disabled}
        style={styles.list}
        onPress={props.onClick}
      >
        <View style={[styles.frame, { backgroundColor: palette.tint }]}>
          {isCreate ? (
            <Feather name="plus" size={24} color={palette.textOnTint} />
          ) : (
            <Picture source={image} width={WIDTH} height={HEIGHT} fit="cover" />
          )}
        </View>
        <View style={styles.texts}>
          <DefaultText kind="name" numberOfLines={3} style={{ color: palette.text }}>
            {text}
          </DefaultText>
          {desc ? (
            <DefaultText kind="note" numberOfLines={3} style={{ color: palette.note }}>
              {desc}
            </DefaultText>
          ) : null}
        </View>
        {isAdded === undefined ? null : <ChoiceMark role="checkbox" isSelected={isAdded} />}
      </Touchable>
      {onClickIcon ? (
        <IconButton
          testID={testID && `${testID}_MENU`}
          icon="more-vertical"
          label={formatString(playListStrings.more, text)}
          onPress={onClickIcon}
        />
      ) : null}
    </View>
  );
}

/**
 * Frame and picture share these measures, so that the picture fills the frame exactly; the frame's
 * hidden overflow then rounds its corners.
 */
const WIDTH = 104;
const HEIGHT = 60;
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  list: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
    borderRadius: corners.cover,
  },
  frame: {
    width: WIDTH,
    height: HEIGHT,
    borderRadius: corners.cover,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
  },
  texts: { flex: 1, gap: 2 },
});
