/*
 * Lets the learner pick a voice for one group, out of the automatic one and those of the device.
 * The group comes in as a parameter and is kept in the model, where the delegate reads it.
 * Mounting starts the loading of voices; once they are in the model, the view changes from the
 * loading state to the radio options, and a choice goes to the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { ONLINE_VOICE } from "@/state/settings/VoiceDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { RadioOption } from "../choice/RadioOption";
import { ObservableSelectVoiceScreen, SelectVoiceScreenDelegate } from "./SelectVoiceScreenDelegate";
import { TypeVoice } from "./voiceGroups";
import { voiceStrings } from "./voiceStrings";

/**
 * Merges this screen's parameters into the shared interface, so that passedProps.type is typed
 * here.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** The reading voice is chosen when no group is named. */
    [ScreenName.SELECT_VOICE_SCREEN]: { type?: TypeVoice };
  }
}

export const SelectVoiceScreenContainer = defineScreen({
  name: ScreenName.SELECT_VOICE_SCREEN,
  topBarID: "TOP_BAR",
  // ALL, LOW and a missing type share the general title.
  title: ({ passedProps: { type } }) =>
    type === TypeVoice.HIGH || type === TypeVoice.MEDIUM ? voiceStrings[type] : strings.voice,
  // From here on the type is set, so the delegate can index voiceGroups without a check.
  model: ({ passedProps }) => new ObservableSelectVoiceScreen(passedProps.type ?? TypeVoice.ALL),
  delegate: (screen) => new SelectVoiceScreenDelegate(screen),
  onMount: ({ screenDelegate }) => {
    // Mounting doesn't wait for the list, so a rejection has to be caught here.
    screenDelegate.loadVoiceList().catch((failure) => reportFailure(failure, "Voices"));
  },
  // Ends a sample that is still playing when the learner leaves.
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  view: ({ observableScreen, screenDelegate }) => {
    const { note } = usePalette();
    // Until the list arrives, current comes out as ONLINE_VOICE as well, but the loading view is
    // returned before that could be shown.
    const { listVoices } = observableScreen;
    // A voice that was removed from the device is replaced by the automatic one.
    const current = listVoices?.some(({ id }) => id === screenDelegate.current)
      ? screenDelegate.current
      : ONLINE_VOICE;
    // Undefined means the device hasn't answered yet. An empty array is an answer, and goes on to
    // the options below.
    if (!listVoices)
      return (
        <SettingsPage testID="SELECT_VOICE_SCREEN" observableScreen={observableScreen}>
          <StateView kind="loading" />
        </SettingsPage>
      );
    // With no device voices the noVoices note is shown, and the automatic option is still there to
    // choose.
    return (
      <SettingsPage testID="SELECT_VOICE_SCREEN" observableScreen={observableScreen}>
        <SectionGroup
          description={
            listVoices.length === 0 ? (
              <DefaultText kind="note" style={{ color: note }}>
                {voiceStrings.noVoices}
              </DefaultText>
            ) : undefined
          }
        >
          <RadioOption
            text={strings.Automatic}
            description={voiceStrings.automaticText}
            value={ONLINE_VOICE}
            isSelected={current === ONLINE_VOICE}
            onSelect={screenDelegate.choose}
          />
          {listVoices.map(({ id, name, languageCode }) => (
            <RadioOption
              key={id}
              text={name}
              description={languageCode}
              value={id}
              isSelected={current === id}
              onSelect={screenDelegate.choose}
            />
          ))}
        </SectionGroup>
      </SettingsPage>
    );
  },
});
