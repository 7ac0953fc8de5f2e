/*
 * Draws the text field for the developer code and keeps what is typed in the screen's model.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { TextField } from "@/ui-framework/controls/TextField";
import { settingsStrings } from "../settingsStrings";
import type { ObservableInfoSettingScreen } from "./ObservableInfoSettingScreen";

interface Props {
  observableScreen: ObservableInfoSettingScreen;
}

/**
 * As an observer it redraws itself when codeDevMod changes, so it doesn't depend on its parent
 * being drawn again.
 */
export const AccessCodeField = observer(function AccessCodeField({ observableScreen }: Props) {
  return (
    <TextField
      testID="CODE_INPUT"
      label={settingsStrings.codeLabel}
      autoFocus
      autoCapitalize="none"
      autoCorrect={false}
      value={observableScreen.codeDevMod}
      onChangeText={(code) =>
        runInAction(() => {
          observableScreen.codeDevMod = code;
        })
      }
    />
  );
});
