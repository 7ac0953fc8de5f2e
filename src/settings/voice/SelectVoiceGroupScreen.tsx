/*
 * Shows a row for each of three voice groups with the voice now set for it, and opens the voice
 * picker for the row that is pressed. The delegate looks up the current voice through voiceGroups
 * and does the navigation.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SettingsGroup } from "../shared/SettingsGroup";
import { SelectVoiceGroupScreenDelegate } from "./SelectVoiceGroupScreenDelegate";
import { TypeVoice } from "./voiceGroups";
import { voiceStrings } from "./voiceStrings";

/**
 * LOW has no row: voiceGroups stores it together with ALL. The const assertion keeps the
 * descriptions as literal types, so they can index voiceStrings.
 */
const groups = [
  { type: TypeVoice.ALL, icon: "volume-2", description: "allText" },
  { type: TypeVoice.HIGH, icon: "type", description: "highText" },
  { type: TypeVoice.MEDIUM, icon: "align-left", description: "mediumText" },
] as const;

/** Words, sentences and everything else can each have a voice. */
export const SelectVoiceGroupScreenContainer = defineScreen({
  name: ScreenName.VOICE_GROUP_SCREEN,
  topBarID: "TOP_BAR",
  title: () => strings.voice,
  delegate: (screen) => new SelectVoiceGroupScreenDelegate(screen),
  onUnmount: ({ screenDelegate }) => screenDelegate.stopReading(),
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => (
    <SettingsPage testID="VOICE_GROUP_SCREEN" observableScreen={observableScreen}>
      <SettingsGroup
        navigatorDelegate={navigatorDelegate}
        rows={groups.map(({ type, icon, description }) => ({
          testID: `VOICE_GROUP_${type}`,
          icon,
          text: voiceStrings[type],
          description: voiceStrings[description],
          rightText: screenDelegate.getVoiceDisplay(type),
          // The type travels as a screen parameter and decides there which setting is read and
          // saved.
          onPress: () => screenDelegate.goToVoice(type),
        }))}
      />
    </SettingsPage>
  ),
});
