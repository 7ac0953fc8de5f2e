import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { IconButton } from "@/ui-framework/controls/IconButton";

interface Props {
  testID: string;
  /** The term is being spoken. */
  isActive: boolean;
  onPress(): void;
}

/** Says the term that is to be written. */
export const SpeakIcon = ({ testID, isActive, onPress }: Props) => (
  <IconButton
    testID={testID}
    kind={isActive ? "stage" : "tinted"}
    icon="volume-2"
    label={gameViewStrings.listen}
    onPress={onPress}
  />
);
