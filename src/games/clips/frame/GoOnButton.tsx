import { View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { Button } from "@/ui-framework/controls/Button";
import { TouchRest } from "@/ui-framework/controls/TouchRest";

/** It often appears where the learner has just touched something else. */
export const GoOnButton = ({ onPress }: { onPress(): void }) => (
  <View>
    <Button testID="GO_ON_BTN" size={ButtonSize.X_LARGE} text={gameViewStrings.goOn} onPress={onPress} />
    <TouchRest />
  </View>
);
