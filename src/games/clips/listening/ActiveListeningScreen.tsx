/*
 * Builds the listening game's screen by handing a name, a model class, a delegate class and a play
 * view to defineClipGame. The view only reads the model; each press goes to the delegate, which
 * changes the model and so decides what is drawn next. A round moves from the list of lines with
 * one button below it to the grade question, which appears only when askForGrade has set a grade.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { clipStrings } from "../clipStrings";
import { AnsweredLine } from "../frame/AnsweredLine";
import { ClipLineList } from "../frame/ClipLineList";
import { defineClipGame } from "../frame/defineClipGame";
import { GoOnButton } from "../frame/GoOnButton";
import { QuietLine } from "../frame/QuietLine";
import {
  ActiveListeningScreenDelegate,
  ObservableActiveListeningScreen,
} from "./ActiveListeningScreenDelegate";
import { ClipGrade } from "./ClipGrade";

export const ActiveListeningScreenContainer = defineClipGame({
  name: ScreenName.ACTIVE_LISTENING_SCREEN,
  Model: ObservableActiveListeningScreen,
  Delegate: ActiveListeningScreenDelegate,
  playView: ({ screen, delegate }) => {
    const { currentIndex, total, isTextShown, isWaiting, isFinished, selectedGrade } = screen;
    // askForGrade sets Grade.GOOD for a cut clip, so the question opens with an answer already
    // chosen. Other clips finish without ever getting here.
    if (selectedGrade)
      return <ClipGrade selected={selectedGrade} setGrade={delegate.setGrade} goOn={delegate.onEndGame} />;

    const renderLine = (index: number) => {
      // Indexes start at 0 and names at 1: index 0 of 12 lines is named with 1 and 12. This name
      // stands in for the text until a line is done.
      const name = formatString(clipStrings.lineOf, index + 1, total);
      if (index === currentIndex)
        return isTextShown ? (
          <AnsweredLine screen={screen} delegate={delegate} index={index} />
        ) : (
          <DefaultText testID="LINE_NUMBER" kind="heading" style={styles.listen}>
            {`${name} · ${clipStrings.listenNow}`}
          </DefaultText>
        );
      const isDone = screen.listenedArr.has(index);
      return (
        <QuietLine
          testID={`CLIP_LINE_${index}`}
          // A line is heard before it is read.
          text={(isDone && screen.observableVideoDetailScreen.lines[index]?.transcript) || name}
          isDone={isDone}
          onPress={() => delegate.goToLine(index)}
        />
      );
    };
    // isFinished is tested first because the last goOn leaves isTextShown as it was; the other way
    // round, a shown text would keep the finish button away. Choosing a line in the list clears
    // isFinished, and the button goes again.
    return (
      <>
        <ClipLineList count={total} activeIndex={currentIndex} renderLine={renderLine} />
        {isFinished ? (
          <Button
            testID="FINISH_LISTENING_BTN"
            size={ButtonSize.X_LARGE}
            icon="check"
            text={clipStrings.finishListening}
            onPress={delegate.askForGrade}
          />
        ) : isTextShown ? (
          <GoOnButton onPress={delegate.goOn} />
        ) : (
          <Button
            testID="SHOW_TEXT_BTN"
            kind={isWaiting ? "solid" : "tinted"}
            size={ButtonSize.X_LARGE}
            icon="eye"
            text={clipStrings.showText}
            onPress={delegate.showText}
          />
        )}
      </>
    );
  },
});

const styles = StyleSheet.create({
  listen: {
    color: stage.text,
    textAlign: "center",
    overflow: "hidden",
    padding: 24,
    borderRadius: corners.card,
    backgroundColor: stage.control,
  },
});
