/*
 * Registers the support screen, which opens on the list of channels unless told otherwise.
 */
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineContactScreen } from "./defineContactScreen";

export const SupportUsScreenContainer = defineContactScreen(
  ScreenName.SUPPORT_US_SCREEN,
  ContactUsFormType.CONTACT_SUPPORT,
);
