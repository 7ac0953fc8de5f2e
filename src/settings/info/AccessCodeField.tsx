import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { TextField } from "@/ui-framework/controls/TextField";
import { settingsStrings } from "../settingsStrings";
import type { ObservableInfoSettingScreen } from "./ObservableInfoSettingScreen";

interface Props {
  theme: Theme;
  observableScreen: ObservableInfoSettingScreen;
}

export const AccessCodeField = observer(function AccessCodeField({ theme, observableScreen }: Props) {
  return (
    <TextField
      testID="CODE_INPUT"
      theme={theme}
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
