/*
 * Draws one thing the learner keeps, as a row with picture, title and optional note. Pressing the
 * row runs the entry's own open, so the row needs no knowledge of what kind of thing it shows. The
 * options button hands the whole entry to showOptions, which finds in it what can be edited or
 * removed.
 */
import { StyleSheet, View } from "react-native";
import { link } from "@/core/media/link";
import { formatString } from "@/core/strings/formatString";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { libraryListStrings } from "../libraryListStrings";
import type { LibraryEntry } from "../lists/LibraryList";

interface Props {
  entry: LibraryEntry;
  showOptions(entry: LibraryEntry): void;
}

export function LibraryEntryRow({ entry, showOptions }: Props) {
  const { key, title, note, image, fallbackImage, open } = entry;
  const palette = usePalette();
  // The options button stands beside the touchable part and not inside it, so pressing it doesn't
  // open the entry. An image given as a string is turned into an address by link; anything else
  // goes to Picture as it is. A missing or empty note leaves out its line altogether.
  return (
    <View style={styles.row}>
      <Touchable testID={`LIBRARY_ENTRY_${key}`} style={styles.entry} onPress={open}>
        <Picture
          source={typeof image === "string" ? { uri: link(image) } : image}
          fallback={fallbackImage}
          width={64}
          height={64}
          fit="cover"
          style={[styles.picture, { backgroundColor: palette.tint }]}
        />
        <View style={styles.texts}>
          <DefaultText kind="name" numberOfLines={2} style={{ color: palette.text }}>
            {title}
          </DefaultText>
          {note ? (
            <DefaultText kind="note" numberOfLines={1} style={{ color: palette.note }}>
              {note}
            </DefaultText>
          ) : null}
        </View>
      </Touchable>
      <IconButton
        testID={`LIBRARY_OPTIONS_${key}`}
        icon="more-vertical"
        label={formatString(libraryListStrings.options, title)}
        onPress={() => showOptions(entry)}
      />
    </View>
  );
}

/**
 * The flex on entry and texts makes a long title wrap within the space that is left, instead of
 * pushing the options button off the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  entry: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
    borderRadius: corners.cover,
  },
  picture: { alignItems: "center", justifyContent: "center", borderRadius: corners.cover },
  texts: { flex: 1, gap: 2 },
});
