/*
 * Lists the ways to reach support, each with an icon, a label and an address to open. Labels,
 * addresses and the choice of messenger link are worked out anew on each call, so a list kept from
 * an earlier call would keep its old language.
 */
import { config } from "@/core/config/config";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { PictureSource } from "@/core/theme/PictureSource";

interface SupportChannel {
  icon: PictureSource;
  text: string;
  /**
   * A complete address including its scheme, such as the mailto: form built for email.
   */
  address: string;
}

/** Where people answer learners. Read while drawing. */
export function getSupportChannels(): readonly SupportChannel[] {
  // Messenger has two links: messengerVi when the app is shown in Vietnamese, messenger for the
  // other languages.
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
