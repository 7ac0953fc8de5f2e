/*
 * Draws a row of switches for the states a term can be put in and reports the one that was
 * pressed. It keeps no state: the lit switch follows from the status passed in, so a press shows
 * only once the caller has changed that status.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  vocabularyStatus: VocabularyStatus;
  /**
   * Gets the status of the pressed button, also when that one is already on. Turning it off is up
   * to the receiver.
   */
  toggleStatus(status: VocabularyStatus): void;
}

/**
 * A function, so that the texts are read at each render and not once when the module loads.
 */
const getButtons = () =>
  [
    { testID: "STAR_BTN", status: VocabularyStatus.STARED, icon: "star", text: strings.starCard },
    { testID: "IGNORE_BTN", status: VocabularyStatus.IGNORED, icon: "eye-off", text: strings.ignoreCard },
    { testID: "ARCHIVE_BTN", status: VocabularyStatus.ARCHIVED, icon: "archive", text: strings.ArchiveCard },
    { testID: "DELETE_BTN", status: VocabularyStatus.DELETED, icon: "trash-2", text: strings.delete },
  ] as const;

/** What becomes of a term: it has one of these states, or none. */
export function StatusButtons({ vocabularyStatus, toggleStatus }: Props) {
  const { tint, textOnTint, secondaryText } = usePalette();
  return (
    <View role="toolbar" style={styles.bar}>
      {getButtons().map(({ testID, status, icon, text }) => {
        // The four statuses differ, so at most one button is on. A term with another status, such
        // as ACTIVE, leaves them all off.
        const isActive = status === vocabularyStatus;
        // Icon and text share this colour, which has to go with the background: the tint when on,
        // none when off.
        const color = isActive ? textOnTint : secondaryText;
        return (
          <Touchable
            key={status}
            testID={testID}
            role="switch"
            aria-checked={isActive}
            shrinks
            style={[styles.button, { backgroundColor: isActive ? tint : undefined }]}
            onPress={() => toggleStatus(status)}
          >
            <Feather name={icon} size={20} color={color} />
            <DefaultText kind="tab" numberOfLines={1} style={{ color }}>
              {text}
            </DefaultText>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * flex: 1 gives the buttons equal widths whatever their texts, and minHeight keeps them easy to
 * press.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", gap: 4 },
  button: {
    flex: 1,
    minHeight: 52,
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderRadius: 12,
  },
});
