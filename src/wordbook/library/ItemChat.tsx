/*
 * Draws a pill-shaped banner that hands its press straight to the caller's `onPress`. It keeps no
 * state and does no navigation, so the caller alone decides where a press leads. From left to
 * right stand an icon in a white circle, one line of text and a small label.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { libraryStrings } from "./libraryStrings";

/** The way to the AI chat. */
export const ItemChat = observer(function ItemChat({ onPress }: { onPress(): void }) {
  return (
    <Touchable testID="CHAT_BTN" shrinks style={styles.banner} onPress={onPress}>
      <View style={styles.logo}>
        <Feather name="message-circle" size={18} color={paint.right} />
      </View>
      <DefaultText numberOfLines={1} style={styles.text}>
        {strings.Practice_text}
      </DefaultText>
      <View style={styles.label}>
        <DefaultText kind="small" style={styles.label_text}>
          {libraryStrings.newFeature}
        </DefaultText>
      </View>
    </Touchable>
  );
});

/**
 * The text has `flex: 1`, so it takes the width that the logo and the label leave; being limited
 * to one line, a long translation is cut off instead of making the banner taller. The logo's
 * radius of 16 is half of its 32, which makes it a circle.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    borderRadius: corners.full,
    paddingHorizontal: 10,
    backgroundColor: paint.assistant,
  },
  logo: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: paint.white,
  },
  text: { flex: 1, fontWeight: "700", color: paint.ink },
  label: {
    borderRadius: corners.full,
    paddingHorizontal: 9,
    paddingVertical: 2,
    backgroundColor: fade(paint.white, 0.5),
  },
  label_text: { fontWeight: "700", color: paint.ink },
});
