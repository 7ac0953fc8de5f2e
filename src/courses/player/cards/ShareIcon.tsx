/*
 * Draws the button that shares a card and passes its press to `onShare`.
 */
import { IconButton } from "@/ui-framework/controls/IconButton";
import { playerStrings } from "../playerStrings";

export const ShareIcon = ({ onShare }: { onShare(): void }) => (
  <IconButton testID="SHARE_CARD_BTN" icon="share-2" label={playerStrings.shareCard} onPress={onShare} />
);
