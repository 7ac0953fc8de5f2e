/*
 * Shows the screen before a photo's text is there: a picture, one status line and two ways to get
 * a photo. The state lives in the observable screen; this component only reads it, and a press on
 * either button calls `scan` with the source of the photo. While a photo is being read, the note
 * and both buttons give way to loading lines, so no second scan can be started from here.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ObservableScanReaderScreen } from "./ScanReaderScreenDelegate";
import { scanStrings } from "./scanStrings";

interface Props {
  observableScreen: ObservableScanReaderScreen;
  /**
   * Called without awaiting a result; progress and problems come back through `observableScreen`.
   */
  scan(from: "camera" | "library"): void;
}

/** Stands in the reader's place until a photo has been read. */
export const ScanStart = observer(function ScanStart({ observableScreen, scan }: Props) {
  const { text, note } = usePalette();
  // Reading is asked about before `problem` in the picture and in the status line, so a problem
  // that is still set from an earlier photo stays hidden during the next reading. Otherwise
  // `problem` serves as the key into `{ noText, failed }`, so its values must match those names.
  const { isReadingPhoto, problem } = observableScreen;
  const { explanation, reading, noText, failed, onlyLatin, takePhoto, choosePhoto } = scanStrings;
  return (
    <ScrollView testID="SCAN_START" contentContainerStyle={styles.page}>
      <Picture source={isReadingPhoto ? tovi.reading : problem ? tovi.sad : tovi.look} width={128} />
      <DefaultText role="status" kind="listTitle" style={[styles.text, { color: text }]}>
        {isReadingPhoto ? reading : problem ? { noText, failed }[problem] : explanation}
      </DefaultText>
      {isReadingPhoto ? (
        <LoadingLines />
      ) : (
        <>
          <DefaultText kind="note" style={[styles.text, { color: note }]}>
            {onlyLatin}
          </DefaultText>
          <Button
            testID="TAKE_PHOTO_BTN"
            size={ButtonSize.LARGE}
            icon="camera"
            text={takePhoto}
            onPress={() => scan("camera")}
          />
          <Button
            testID="CHOOSE_PHOTO_BTN"
            kind="text"
            icon="image"
            text={choosePhoto}
            onPress={() => scan("library")}
          />
        </>
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 32 },
  text: { maxWidth: 320, textAlign: "center" },
});
