import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { stage } from "../../framework/views/stage";
import { atomStrings } from "../atomStrings";

interface Props {
  currentStep: number;
  next(): void;
  back(): void;
}

const texts = ["tutorialMove", "tutorialBuild", "tutorialMoves"] as const;

/** What the learner is told now. The second step ends when its word is built. */
export function AtomTutorialContent({ currentStep, next, back }: Props) {
  const buttons = [
    { testID: "NEXT_BTN", text: strings.Continue, onPress: next },
    undefined,
    { testID: "DONE_BTN", text: atomStrings.gotIt, onPress: back },
  ];
  const button = buttons[currentStep];
  return (
    <>
      <DefaultText aria-live="polite" style={{ color: stage.text, textAlign: "center" }}>
        {atomStrings[texts[currentStep] ?? "tutorialMoves"]}
      </DefaultText>
      {button ? (
        <Button {...button} theme={Theme.DARK} size={ButtonSize.LARGE} style={{ alignSelf: "center" }} />
      ) : null}
    </>
  );
}
