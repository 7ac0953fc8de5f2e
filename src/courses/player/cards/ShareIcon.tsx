import type { Theme } from "@/core/enums/Theme";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { playerStrings } from "../playerStrings";

export const ShareIcon = ({ theme, onShare }: { theme: Theme; onShare(): void }) => (
  <IconButton
    testID="SHARE_CARD_BTN"
    theme={theme}
    icon="share-2"
    label={playerStrings.shareCard}
    onPress={onShare}
  />
);
