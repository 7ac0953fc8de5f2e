/*
 * Lists the channels on which a learner can reach support, one row each, and opens the channel's
 * address on a press. The list is built anew on each draw, so its names and the language-dependent
 * link follow the current language. Addresses come from the config, and opening them is left to
 * the linking delegate.
 */
import { config } from "@/core/config/config";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow, type SectionRowProps } from "@/ui-framework/controls/SectionRow";
import type { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/**
 * One row of the list. The text doubles as the React key, so two channels must not share a name.
 */
interface SupportChannel extends Pick<SectionRowProps, "icon"> {
  text: string;
  address: string;
}

/** Where people answer learners. Read while drawing. */
function getSupportChannels(): readonly SupportChannel[] {
  // Messenger has two addresses: Vietnamese as the display language gives messengerVi, any other
  // gives messenger. The other channels have one for all languages.
  const { messenger, messengerVi, zalo, discord, telegram, whatsApp } = config.links.support;
  return [
    { icon: "mail", text: strings.email, address: `mailto:${config.general.supportEmail}` },
    {
      icon: "message-circle",
      text: strings.messenger,
      address: getLanguage() === DisplayLanguage.VI ? messengerVi : messenger,
    },
    { icon: "message-square", text: strings.zalo, address: zalo },
    { icon: "users", text: strings.discord, address: discord },
    { icon: "send", text: strings.telegram, address: telegram },
    { icon: "phone", text: strings.whatsApp, address: whatsApp },
  ];
}

interface Props {
  /**
   * Handed on to SettingsPage; the form itself reads nothing from it.
   */
  observableScreen: ObservableScreen;
  linkingDelegate: LinkingDelegate;
}

export function ContactSupportForm({ observableScreen, linkingDelegate }: Props) {
  return (
    <SettingsPage testID="CONTACT_US_SCREEN" observableScreen={observableScreen}>
      <SectionGroup header={strings.chatWithUsBy}>
        {getSupportChannels().map(({ icon, text, address }) => (
          <SectionRow
            key={text}
            icon={icon}
            leftText={text}
            showArrow
            onPress={() => void linkingDelegate.openLink(address)}
          />
        ))}
      </SectionGroup>
    </SettingsPage>
  );
}
