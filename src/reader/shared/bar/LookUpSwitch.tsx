/*
 * A switch drawn as a book: open and in the accent color when look-up is on, closed and in the
 * color of notes when it is off. It keeps no state of its own; a press goes to the read-aloud
 * delegate, which flips `popupAudio` and saves it.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ReadAloudProps } from "../ReadAloudProps";
import { readerStrings } from "../readerStrings";

/** Whether a touch looks a word up while the reader reads aloud. */
export const LookUpSwitch = observer(function LookUpSwitch(props: ReadAloudProps) {
  // Read during the observed render, so the icon and the checked state follow the model.
  const { popupAudio } = props.observableScreen;
  const { accentText, note } = usePalette();
  return (
    <Touchable
      testID="LOOK_UP_WHILE_READING"
      role="switch"
      aria-checked={popupAudio}
      aria-label={readerStrings.lookUpWhileReading}
      style={styles.button}
      onPress={props.screenDelegate.parts.readAloudDelegate.togglePopupAudio}
    >
      <Feather name={popupAudio ? "book-open" : "book"} size={20} color={popupAudio ? accentText : note} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: { width: 56, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
});
