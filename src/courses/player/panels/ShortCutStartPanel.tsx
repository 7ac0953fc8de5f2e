/*
 * Introduces a test and waits for the learner: one button begins it through the delegate, the
 * other quits. Whether it is the final exam decides picture, title and description; the buttons
 * and their handlers are the same for both.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Button } from "@/ui-framework/controls/Button";
import { PanelFrame } from "./PanelFrame";
import type { PlayerPanelProps } from "./PlayerPanelProps";

/** Tells what a test is about, before its clock runs. */
export function ShortCutStartPanel({ screen, delegate }: PlayerPanelProps) {
  const { isFinalExam } = screen.params;
  // Either text goes through formatString with `heartTakeShortCut`, so that value is the one thing
  // a description can have filled in.
  const description = isFinalExam ? strings.finalTestDesc : strings.stopTakeShortDesc;
  return (
    <PanelFrame
      testID="SHORT_CUT_START"
      picture={isFinalExam ? tovi.studying : tovi.happy}
      title={isFinalExam ? strings.finalChallenge : strings.stopTakeShortTitle}
      text={formatString(description, screen.heartTakeShortCut)}
      buttons={
        <>
          <Button
            testID="START_BTN"
            size={ButtonSize.X_LARGE}
            text={strings.LetsGetStarted}
            onPress={delegate.begin}
          />
          <Button
            testID="BACK_BTN"
            kind="text"
            size={ButtonSize.LARGE}
            text={strings.Cancel}
            onPress={delegate.quit}
          />
        </>
      }
    />
  );
}
