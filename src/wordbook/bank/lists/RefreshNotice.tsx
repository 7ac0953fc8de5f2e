/*
 * Shows a tappable pill over the bottom of its parent while a shared flag is on, and nothing while
 * it is off.
 */
import Feather from "@expo/vector-icons/Feather";
import type { IObservableValue } from "mobx";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";

interface Props {
  /**
   * The box itself is passed and not its value, so this component can watch it and the parent need
   * not draw again when it changes.
   */
  shouldShowRefreshNotice: IObservableValue<boolean>;
  /**
   * Has to turn the flag off as well as reload: a tap does nothing but call this, and the pill
   * stays until the flag is false.
   */
  refresh(): void;
}

/** Says that something new came in: a list never moves by itself under the learner's eyes. */
export const RefreshNotice = observer(function RefreshNotice({ shouldShowRefreshNotice, refresh }: Props) {
  if (!shouldShowRefreshNotice.get()) return null;
  // The outer view spans the full width to centre the pill. With box-none it takes no touches
  // itself, so what lies beside the pill can still be tapped and scrolled.
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <Touchable testID="REFRESH_BTN" shrinks style={styles.pill} onPress={refresh}>
        <Feather name="refresh-cw" size={14} color="#FFFFFF" />
        <DefaultText kind="label" style={styles.text}>
          {strings.Tap_to_refresh}
        </DefaultText>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, right: 0, bottom: 16, alignItems: "center" },
  pill: {
    height: 34,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: 17,
    paddingHorizontal: 16,
    backgroundColor: config.styles.primaryColor,
  },
  text: { color: "#FFFFFF" },
});
