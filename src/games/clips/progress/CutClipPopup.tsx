/*
 * Explains cutting clips in a modal page, with a picture and a text that scroll between a close
 * button and the button that starts the cutting. Both buttons stay outside the scrolled part, so
 * they can be reached on a low screen too. The popup holds no state and reports each choice
 * through its props.
 */
import Feather from "@expo/vector-icons/Feather";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { link } from "@/core/media/link";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ModalPage } from "../../boxes/ModalPage";
import { clipStrings } from "../clipStrings";

interface Props {
  image: string;
  /**
   * Called by the start button alone. The popup does not close itself then, so the caller has to
   * see to that.
   */
  cut(): void;
  /**
   * Serves both the close button and the modal page's own way of closing, so it must not rely on
   * which of them was used.
   */
  closePopup(): void;
}

/** What a clip of one's own is good for. */
export function CutClipPopup({ image, cut, closePopup }: Props) {
  const { text, secondaryText } = usePalette();
  return (
    <ModalPage testID="CUT_CLIP_POPUP" close={closePopup}>
      <View style={styles.header}>
        <IconButton testID="CLOSE_POPUP_BTN" icon="x" label={strings.Close} onPress={closePopup} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.preview}>
          <Picture source={{ uri: link(image) }} fit="cover" style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, styles.shade]}>
            <Feather name="scissors" size={48} color={paint.white} />
          </View>
        </View>
        <View style={styles.texts}>
          <DefaultText kind="title" role="heading" style={[styles.text, { color: text }]}>
            {clipStrings.cutTitle}
          </DefaultText>
          <DefaultText style={[styles.text, { color: secondaryText }]}>
            {clipStrings.cutDescription}
          </DefaultText>
        </View>
      </ScrollView>
      <Button
        testID="START_CUTTING_BTN"
        size={ButtonSize.X_LARGE}
        text={strings.cutANewClip}
        style={styles.button}
        onPress={cut}
      />
    </ModalPage>
  );
}

/**
 * Picture and texts stand side by side where there is room for 326 + 24 + 326 and the padding of
 * 32, which is 708; on anything narrower the texts wrap below the picture. maxWidth lets both
 * shrink, and the ratio keeps the picture's shape: 163 wide gives 103 high. The button takes 80%
 * of the width up to 301, so 288 on a page of 360.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", padding: 8 },
  content: {
    flexGrow: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "center",
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    padding: 16,
  },
  preview: {
    width: 326,
    maxWidth: "100%",
    aspectRatio: 326 / 206,
    overflow: "hidden",
    borderRadius: corners.card,
  },
  shade: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: fade(paint.shade, 0.5),
  },
  texts: { width: 326, maxWidth: "100%", gap: 8 },
  text: { textAlign: "center" },
  button: { marginBottom: 16, width: "80%", maxWidth: 301, alignSelf: "center" },
});
