import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { VideoPicture, type VideoPictureProps } from "./VideoPicture";

interface Props extends VideoPictureProps {
  testID?: string;
  title: string;
  note?: string;
  onPress(): void;
}

/** A video or scene in a list. */
export function VideoCard({ testID, title, note, onPress, ...picture }: Props) {
  const palette = usePalette();
  return (
    <Touchable testID={testID} style={styles.row} onPress={onPress}>
      <VideoPicture {...picture} style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="name" numberOfLines={2} style={{ color: palette.text }}>
          {title}
        </DefaultText>
        {note ? (
          <DefaultText kind="note" numberOfLines={3} style={{ color: palette.note }}>
            {note}
          </DefaultText>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingVertical: 8, borderRadius: corners.cover },
  picture: { width: 128, height: 72 },
  texts: { flex: 1, gap: 2, justifyContent: "center" },
});
