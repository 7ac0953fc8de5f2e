/*
 * Shows one line at a time: arrows and the line's number on top, and below them either the request
 * to listen or the answered line. The delegate's timers and the learner's presses change the same
 * fields of the screen, and the view follows whichever comes first.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { videoStrings } from "@/video/videoStrings";
import { StageButton } from "../../framework/views/StageButton";
import { stage } from "../../framework/views/stage";
import { clipStrings } from "../clipStrings";
import { AnsweredLine } from "../frame/AnsweredLine";
import type { ClipPlayProps } from "../frame/defineClipGame";
import type { ListeningDelegate } from "./ListeningDelegate";
import type { ObservableListeningScreen } from "./ObservableListeningScreen";

/**
 * observer draws the view again when a field it has read changes; without it, a text shown by a
 * timer would not appear.
 */
export const ListeningView = observer(function ListeningView({
  screen,
  delegate,
}: ClipPlayProps<ObservableListeningScreen, ListeningDelegate>) {
  const { currentIndex, total, isTextShown, isWaiting } = screen;
  // The arrows call goToLine, which hides the text and plays the line but does not count the line
  // that is left. Only goOn counts it, so lines skipped by arrow come up again after the last one.
  // The text can be asked for before the line has been said; isWaiting only makes the button stand
  // out once it has.
  return (
    <>
      <View style={styles.row}>
        <StageButton
          testID="PREVIOUS_LINE_BTN"
          icon="chevron-left"
          label={videoStrings.previousLine}
          disabled={currentIndex === 0}
          onPress={() => delegate.goToLine(currentIndex - 1)}
        />
        <DefaultText testID="LINE_NUMBER" kind="label" style={styles.text}>
          {formatString(clipStrings.lineOf, currentIndex + 1, total)}
        </DefaultText>
        <StageButton
          testID="NEXT_LINE_BTN"
          icon="chevron-right"
          label={videoStrings.nextLine}
          disabled={currentIndex === total - 1}
          onPress={() => delegate.goToLine(currentIndex + 1)}
        />
      </View>
      {isTextShown ? (
        <AnsweredLine screen={screen} delegate={delegate} index={currentIndex} goOn={delegate.goOn} />
      ) : (
        <>
          <DefaultText kind="title" style={styles.listen}>
            {clipStrings.listenNow}
          </DefaultText>
          <Button
            testID="SHOW_TEXT_BTN"
            theme={Theme.DARK}
            kind={isWaiting ? "solid" : "tinted"}
            size={ButtonSize.X_LARGE}
            icon="eye"
            text={clipStrings.showText}
            onPress={delegate.showText}
          />
        </>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { color: stage.secondaryText },
  listen: { color: stage.secondaryText, textAlign: "center", paddingVertical: 24 },
});
