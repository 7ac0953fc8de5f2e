/*
 * Shows the tutorial text that belongs to the current step.
 */
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { atomStrings } from "../atomStrings";

/**
 * Indexed by step: 1 gives "tutorialBuild", and 3 would fall back to "tutorialMoves".
 */
const texts = ["tutorialMove", "tutorialBuild", "tutorialMoves"] as const;

/** What the learner is told now. */
export const AtomTutorialContent = ({ currentStep }: { currentStep: number }) => (
  <DefaultText aria-live="polite" style={{ color: stage.text, textAlign: "center" }}>
    {atomStrings[texts[currentStep] ?? "tutorialMoves"]}
  </DefaultText>
);
