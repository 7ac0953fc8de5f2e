import { strings } from "@/core/strings/strings";
import { Picture } from "@/core/theme/Picture";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import type { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { getSupportChannels } from "./getSupportChannels";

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
