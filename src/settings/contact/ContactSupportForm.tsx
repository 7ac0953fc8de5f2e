import { config } from "@/core/config/config";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import type { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

interface SupportChannel {
  icon: PictureSource;
  text: string;
  address: string;
}

/** Where people answer learners. Read while drawing. */
function getSupportChannels(): readonly SupportChannel[] {
  const { messenger, messengerVi, zalo, discord, telegram, whatsApp } = config.links.support;
  return [
    { icon: Images.GMAIL, text: strings.email, address: `mailto:${config.general.supportEmail}` },
    {
      icon: Images.MESSENGER,
      text: strings.messenger,
      address: getLanguage() === DisplayLanguage.VI ? messengerVi : messenger,
    },
    { icon: Images.ZALO, text: strings.zalo, address: zalo },
    { icon: Images.DISCORD, text: strings.discord, address: discord },
    { icon: Images.TELEGRAM, text: strings.telegram, address: telegram },
    { icon: Images.WHATSAPP, text: strings.whatsApp, address: whatsApp },
  ];
}

interface Props {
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
            picture={<Picture source={icon} />}
            leftText={text}
            showArrow
            onPress={() => void linkingDelegate.openLink(address)}
          />
        ))}
      </SectionGroup>
    </SettingsPage>
  );
}
