import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";

interface Props {
  /** "Try again" is the main button. */
  urgesRetry?: boolean;
  isLocked?: boolean;
  onTryAgain(): void;
  onNext(): void;
}

/** The choice between another try and the next question. */
export function SpeakButtons({ urgesRetry = false, isLocked, onTryAgain, onNext }: Props) {
  const common = { size: ButtonSize.LARGE, style: styles.button };
  // They keep their colours until the next question comes.
  const unlessLocked = (action: () => void) => () => {
    if (!isLocked) action();
  };
  return (
    <View style={styles.buttons}>
      <Button
        {...common}
        testID="TRY_AGAIN_BTN"
        kind={urgesRetry ? undefined : "tinted"}
        text={strings.tryAgain}
        onPress={unlessLocked(onTryAgain)}
      />
      <Button
        {...common}
        testID="NEXT_BTN"
        kind={urgesRetry ? "tinted" : undefined}
        text={strings.Next}
        onPress={unlessLocked(onNext)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", gap: 12, alignSelf: "stretch" },
  button: { flex: 1 },
});
