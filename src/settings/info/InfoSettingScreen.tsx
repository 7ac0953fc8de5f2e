/*
 * Draws the page about the app: version, privacy policy, licences and event logs, with a second
 * group for developer mode. The model holds whether that mode is on and what was typed as a code;
 * the delegate changes the first, and the field in the dialog writes the second. On mount the
 * delegate loads the saved state, so the page is first drawn with the mode off and changes when
 * the answer arrives.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { baseConstants } from "@/core/config/baseConstants";
import { env } from "@/core/config/env";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { packedFiles } from "@/platform/packed-files";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { TextField } from "@/ui-framework/controls/TextField";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { useTheme } from "@/ui-framework/styles/ThemeContext";
import { settingsStrings } from "../settingsStrings";
import { SettingsGroup, type SettingsRow } from "../shared/SettingsGroup";
import { InfoSettingScreenDelegate, ObservableInfoSettingScreen } from "./InfoSettingScreenDelegate";

/**
 * Shared by the whole module, so a second press during a read is ignored and doesn't open the
 * licences twice.
 */
let isReading = false;

/** The notices of what others made for Tovi. They come with the app, so phones always have them. */
async function showLicences(navigatorDelegate: NavigatorDelegate, theme: Theme): Promise<void> {
  if (isReading) return;
  isReading = true;
  // The failure becomes undefined here, so the next line is reached either way. If it were thrown,
  // isReading would stay true and later presses would do nothing.
  const html = await packedFiles.readText("licences.html").catch(() => undefined);
  isReading = false;
  // An empty file counts as a failed read and shows the message too.
  if (html)
    navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
      screenTitle: settingsStrings.licences,
      // A frame in a browser knows only the device's theme.
      html: html.replace("light dark", theme),
    });
  else showSnackBar({ text: strings.checkYourInternet });
}

interface AccessCodeFieldProps {
  observableScreen: ObservableInfoSettingScreen;
}

/**
 * The element is created once, on a press, and handed to the dialog. It has to watch codeDevMod
 * itself, or the field wouldn't follow the typing.
 */
const AccessCodeField = observer(function AccessCodeField({ observableScreen }: AccessCodeFieldProps) {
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

export const InfoSettingScreenContainer = defineScreen({
  name: ScreenName.INFO_SETTING_SCREEN,
  topBarID: "MORE_TOP_BAR",
  title: () => strings.Info,
  model: () => new ObservableInfoSettingScreen(),
  // The code comes from the build's environment. When it is missing or empty, isForDevelopers is
  // false.
  delegate: (screen) => new InfoSettingScreenDelegate(screen, env.DEVELOPER_CODE),
  // Not awaited, so the page doesn't wait for the saved state.
  onMount: ({ screenDelegate }) => void screenDelegate.initCheckRegisterDev(),
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => {
    const { isDevMob } = observableScreen;
    // A hook, so it has to run on each draw and outside any condition. The handler for the
    // licences uses the theme found here.
    const theme = useTheme();
    // Added to the list below only while developer mode is on.
    const forDevelopers: SettingsRow[] = [
      {
        testID: "SHOW_COIN_ERROR",
        icon: "copy",
        text: settingsStrings.coinError,
        onPress: screenDelegate.showCoinError,
      },
    ];
    return (
      <SettingsPage testID="INFO_SETTING_SCREEN" observableScreen={observableScreen}>
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          rows={[
            {
              testID: "VERSION_BTN",
              icon: "smartphone",
              text: settingsStrings.version,
              rightText: baseConstants.version,
            },
            {
              testID: "PRIVACY_POLICY_BTN",
              icon: "lock",
              text: settingsStrings.privacy,
              onPress: () =>
                navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
                  link: env.PRIVACY_POLICY_URL,
                  screenTitle: settingsStrings.privacy,
                }),
            },
            {
              testID: "LICENCES_BTN",
              icon: "file-text",
              text: settingsStrings.licences,
              // The read goes on after the press has returned; showLicences turns a failed read
              // into a message itself.
              onPress: () => void showLicences(navigatorDelegate, theme),
            },
            {
              testID: "EVENT_LOGS_BTN",
              icon: "activity",
              text: settingsStrings.eventLogs,
              screen: ScreenName.EVENT_LOGS_SCREEN,
            },
          ]}
        />
        {screenDelegate.isForDevelopers || isDevMob ? (
          <SettingsGroup
            navigatorDelegate={navigatorDelegate}
            rows={[
              {
                testID: "DEVELOPER_MODE_BTN",
                icon: "code",
                text: settingsStrings.developerMode,
                rightText: isDevMob ? strings.on : strings.off,
                // Works with isDevMob as it was when the row was drawn, which is also what its
                // right-hand text shows. On leads to the question about removing the mode, off
                // leads to the code dialog.
                onPress: () => {
                  if (isDevMob) screenDelegate.onConfirmDev();
                  else
                    screenDelegate.inputCodeToOpenDevMode(
                      <AccessCodeField observableScreen={observableScreen} />,
                    );
                },
              },
              ...(isDevMob ? forDevelopers : []),
            ]}
          />
        ) : null}
      </SettingsPage>
    );
  },
});
