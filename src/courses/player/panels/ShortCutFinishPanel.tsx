/*
 * Shows the end of a test in one of three forms: passed, out of hearts, or stopped with nothing
 * answered. The phase and the questions of the screen pick the form, and the delegate's final exam
 * adds what concerns the certificate: a button to get it, the steps still missing, or a failed
 * check that can be tried again. Buttons only call the delegate, and since the component is an
 * observer, a change in the observable values it reads draws it again.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { lessonStrings } from "../../lessonStrings";
import { playerStrings } from "../playerStrings";
import { getRandomQuote } from "./getRandomQuote";
import { PanelFrame, type PlayerPanelProps } from "./PanelFrame";

/** How a test ended. */
export const ShortCutFinishPanel = observer(function ShortCutFinishPanel({
  screen,
  delegate,
}: PlayerPanelProps) {
  const { phase, courseGameResult } = screen;
  const { correctPercentage, grade } = courseGameResult;
  // `playerPanels` sends both "passed" and "stopped" here, so anything but "passed" is drawn as
  // stopped.
  const isPass = phase === "passed";
  // The function itself is handed to useState, which uses its result from the first render only.
  // Called in the body, it would swap the quote at each redraw.
  const [{ quote, author }] = useState(getRandomQuote);
  // Such a test gets its own title and no button to try again, only the one that quits.
  const isUnanswered = screen.questions.length === 0;
  const { passedFinalTest, missingSteps, hasCheckFailed } = delegate.finalExam;
  // Undefined steps are not the same as none: `undefined === 0` is false, so the certificate is
  // offered only once the list is there and empty. With one step left, the list of missing steps
  // is drawn instead.
  const offersCertificate = passedFinalTest && missingSteps?.length === 0;
  // Unanswered comes first, because a test without questions must not be told that its hearts ran
  // out. Used only when `isPass` is false.
  const failure = isUnanswered
    ? { title: playerStrings.nothingAnswered, text: playerStrings.speakLater }
    : {
        title: playerStrings.outOfHearts,
        text: screen.params.isFinalExam ? playerStrings.examFailed : strings.finishTakeShortDesc,
      };
  return (
    <PanelFrame
      testID={isPass ? "SHORT_CUT_PASSED" : "SHORT_CUT_STOPPED"}
      picture={isPass ? tovi.joy : tovi.sad}
      title={isPass ? strings.finishTakeShortDescPass : failure.title}
      text={isPass ? (offersCertificate ? lessonStrings.certificateReady : undefined) : failure.text}
      buttons={
        <>
          {offersCertificate ? (
            <Button
              testID="CERTIFICATE_BTN"
              size={ButtonSize.X_LARGE}
              text={lessonStrings.getCertificate}
              onPress={delegate.claimCertificate}
            />
          ) : null}
          <Button
            testID="QUIT_BTN"
            kind={offersCertificate ? "text" : undefined}
            size={ButtonSize.X_LARGE}
            text={strings.Continue}
            onPress={isPass ? delegate.goOn : delegate.quit}
          />
          {isPass || isUnanswered ? null : (
            <Button
              testID="INCORRECT_BTN"
              kind="text"
              size={ButtonSize.LARGE}
              text={strings.tryAgain}
              onPress={delegate.restart}
            />
          )}
        </>
      }
    >
      {isPass && correctPercentage !== undefined ? (
        <DefaultText kind="heading" style={{ color: stage.accent }}>
          {`${grade} · ${formatString(playerStrings.rightFirst, correctPercentage)}`}
        </DefaultText>
      ) : null}
      {hasCheckFailed ? (
        <View style={{ alignSelf: "stretch" }}>
          <StateView
            kind="error"
            isLocal
            isCompact
            text={lessonStrings.certificateUnchecked}
            onAction={() => void delegate.finalExam.continueTakeShortCut()}
          />
        </View>
      ) : null}
      {passedFinalTest && missingSteps?.length ? (
        <View testID="CERTIFICATE_MISSING" style={styles.quote}>
          {[lessonStrings.stillMissing, ...missingSteps].map((line) => (
            <DefaultText key={line} style={styles.quote_text}>
              {line}
            </DefaultText>
          ))}
        </View>
      ) : null}
      {isPass ? null : (
        <View style={styles.quote}>
          <DefaultText kind="note" style={styles.quote_text}>{`“${quote}”`}</DefaultText>
          <DefaultText kind="note" style={styles.quote_text}>
            {author}
          </DefaultText>
        </View>
      )}
    </PanelFrame>
  );
});

const styles = StyleSheet.create({
  quote: { gap: 4, paddingTop: 16 },
  quote_text: { color: stage.secondaryText, textAlign: "center" },
});
