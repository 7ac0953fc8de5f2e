/*
 * Defines the light box in which a learner sets up the role play. The model starts as a copy of
 * the stored settings, and the view draws a switch for each entry of `switches`. Presses go to the
 * delegate, and the view shows what the model then holds, including a message if a change could
 * not be stored. The buttons for the extra time appear only while that switch is on.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { clipStrings } from "../clipStrings";
import {
  ObservableRolePlaySettingScreen,
  RolePlaySettingScreenDelegate,
} from "./RolePlaySettingScreenDelegate";

/**
 * Each entry pairs a field of the model with its label, in the order shown. `as const` keeps the
 * names as literal types, so they can index the model and be passed to `toggle`. The labels are
 * functions, so the text is looked up when the sheet is drawn and not when the module loads.
 */
const switches = [
  ["hidePrepositions", () => clipStrings.hidePrepositions],
  ["hideNouns", () => clipStrings.hideNouns],
  ["hideVerbs", () => clipStrings.hideVerbs],
  ["hideAllWord", () => clipStrings.hideAll],
  ["isExtendTime", () => clipStrings.moreTime],
] as const;

/** Which words the learner wants to say by heart, and how long they may take. */
export const RolePlaySettingScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_ROLE_SETTING_SCREEN,
  // Built from the settings as they are when the light box opens.
  model: ({ rootStore }) => new ObservableRolePlaySettingScreen(rootStore.userStore.settings),
  delegate: (screen) => new RolePlaySettingScreenDelegate(screen),
  view: (screen) => {
    // A hook, so it has to stay at the top of the view, outside any condition.
    const { text, error } = usePalette();
    const { observableScreen: model, screenDelegate: delegate } = screen;
    // The switches take their value from the model and not from the press, so a change that is
    // taken back also flips the switch back. The same field name makes up the test id, such as
    // `ROLE_hideNouns`.
    return (
      <SheetFrame {...screen} testID="LIGHT_BOX_ROLE_SETTING_SCREEN" label={clipStrings.roleSettings}>
        <View>
          {switches.map(([setting, getText]) => (
            <SwitchRow
              key={setting}
              testID={`ROLE_${setting}`}
              leftText={getText()}
              value={model[setting]}
              onChange={() => delegate.toggle(setting)}
            />
          ))}
          {model.isExtendTime ? (
            <View style={styles.stepper}>
              <IconButton
                testID="LESS_TIME_BTN"
                kind="tinted"
                icon="minus"
                label={clipStrings.lessTime}
                onPress={delegate.decreaseTime}
              />
              <DefaultText testID="EXTEND_TIME" kind="heading" style={{ color: text }}>
                {formatString(clipStrings.timeExtended, model.timeExtend)}
              </DefaultText>
              <IconButton
                testID="MORE_TIME_BTN"
                kind="tinted"
                icon="plus"
                label={clipStrings.moreTime}
                onPress={delegate.increaseTime}
              />
            </View>
          ) : null}
          {model.hasFailed ? (
            <DefaultText role="alert" style={[styles.failure, { color: error }]}>
              {clipStrings.settingNotSaved}
            </DefaultText>
          ) : null}
        </View>
      </SheetFrame>
    );
  },
});

const styles = StyleSheet.create({
  failure: { paddingTop: 12, textAlign: "center" },
  stepper: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    paddingTop: 12,
  },
});
