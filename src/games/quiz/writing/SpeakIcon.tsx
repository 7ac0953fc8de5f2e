import type { Theme } from "@/core/enums/Theme";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { IconButton } from "@/ui-framework/controls/IconButton";

interface Props {
  testID: string;
  theme: Theme;
  /** The term is being spoken. */
  isActive: boolean;
  onPress(): void;
}

/** Says the term that is to be written. */
export const SpeakIcon = ({ testID, theme, isActive, onPress }: Props) => (
  <IconButton
    testID={testID}
    theme={theme}
    kind={isActive ? "stage" : "tinted"}
    icon="volume-2"
    label={gameViewStrings.listen}
    onPress={onPress}
  />
);
