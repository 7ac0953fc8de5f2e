import { ButtonSize } from "@/core/enums/ButtonSize";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { Button } from "@/ui-framework/controls/Button";

export const GoOnButton = ({ onPress }: { onPress(): void }) => (
  <Button testID="GO_ON_BTN" size={ButtonSize.X_LARGE} text={gameViewStrings.goOn} onPress={onPress} />
);
