import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { atomStrings } from "../atomStrings";

interface Props {
  currentStep: number;
  next(): void;
  back(): void;
}

/** The way on. The second step has none: it ends when its word is built. */
export function AtomTutorialButton({ currentStep, next, back }: Props) {
  const button = [
    { testID: "NEXT_BTN", text: strings.Continue, onPress: next },
    undefined,
    { testID: "DONE_BTN", text: atomStrings.gotIt, onPress: back },
  ][currentStep];
  return button ? <Button {...button} size={ButtonSize.LARGE} style={{ alignSelf: "center" }} /> : null;
}
