/*
 * Draws a row with a video's picture beside its name and an optional note. A tap on the row calls
 * onPress. Where onMore is given, a menu button stands next to the row; the remaining props go to
 * VideoPicture unchanged.
 */
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { playListStrings } from "../playlists/playListStrings";
import { getVideoName } from "./getVideoName";
import { VideoPicture, type VideoPictureProps } from "./VideoPicture";

interface Props extends VideoPictureProps {
  /**
   * The menu button's id is made from it: "A" gives "A_MENU", and without one the button has none
   * either.
   */
  testID?: string;
  title: string;
  /**
   * Left out when empty, so that the name stands in the middle alone.
   */
  note?: string;
  onPress(): void;
  /** Opens what can be done with the video. */
  onMore?(): void;
}

/** A video or scene in a list. */
export function VideoCard({ testID, title, note, onPress, onMore, ...picture }: Props) {
  const palette = usePalette();
  // Shown in the card and also put into the menu button's label, so a screen reader tells which
  // video the menu is for.
  const name = getVideoName(title);
  const card = (
    <Touchable testID={testID} style={[styles.row, onMore ? styles.besideMenu : undefined]} onPress={onPress}>
      <VideoPicture {...picture} style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="name" numberOfLines={2} style={{ color: palette.text }}>
          {name}
        </DefaultText>
        {note ? (
          <DefaultText kind="note" numberOfLines={3} style={{ color: palette.note }}>
            {note}
          </DefaultText>
        ) : null}
      </View>
    </Touchable>
  );
  // Without a menu the card is returned bare, and needs no flex to leave room for a button.
  if (!onMore) return card;
  // The button is a neighbour of the touchable row, not inside it, so a tap on it does not also
  // open the video.
  return (
    <View style={styles.withMenu}>
      {card}
      <IconButton
        testID={testID && `${testID}_MENU`}
        icon="more-vertical"
        label={formatString(playListStrings.more, name)}
        onPress={onMore}
      />
    </View>
  );
}

/**
 * The picture's 128 by 72 keeps the 16:9 shape of its frame.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingVertical: 8, borderRadius: corners.cover },
  besideMenu: { flex: 1 },
  withMenu: { flexDirection: "row", alignItems: "center" },
  picture: { width: 128, height: 72 },
  texts: { flex: 1, gap: 2, justifyContent: "center" },
});
