/*
 * Shows a dialog for a text of more than 100 or 300 characters, and stores a flag for each limit
 * so that its notice does not come back.
 */
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

/**
 * The longest limit comes first, as the first match is taken: the other way round, 350 characters
 * would get the notice for 100.
 */
const NOTICES = [
  {
    length: 300,
    key: KeyStorage.MAX_300_WORD,
    // A function, so the string is read when the dialog opens and not when the module loads.
    title: () => strings.longer300Title,
    message: () => strings.longer300Description,
  },
  {
    length: 100,
    key: KeyStorage.MAX_100_WORD,
    title: () => strings.longer100Title,
    message: () => strings.longer100Description,
  },
];

/** Tells the learner once that long texts are hard to review. */
export async function showNotifyLongText(text: string, dialogDelegate: DialogDelegate): Promise<void> {
  // Exactly 100 characters give no notice. Once the notice for 300 was seen, a text of 350 shows
  // nothing, not the one for 100.
  const notice = NOTICES.find(({ length }) => text.length > length);
  if (!notice || (await KeyValueStorage.getString(notice.key))) return;
  void KeyValueStorage.saveString(notice.key, "true");
  dialogDelegate.showChoiceDialog({
    icon: Images.WONDER,
    title: notice.title(),
    message: notice.message(),
    buttonList: [{ text: strings.okGotIt, type: "save", onPress: () => dialogDelegate.dismiss() }],
  });
}
