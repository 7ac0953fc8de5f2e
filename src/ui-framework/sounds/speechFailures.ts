import { delegateStrings } from "../delegates/delegateStrings";
import { showSnackBar } from "../messages/messages";

// No dialog: it would take the place of the light box in which the speaker was pressed.

/** Neither the device nor the speech service could read a text aloud. */
export const showNoVoice = (): void => showSnackBar({ text: delegateStrings.noVoice });

export const showCannotPlay = (): void => showSnackBar({ text: delegateStrings.cannotPlay });
