import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineContactScreen } from "./defineContactScreen";

export const ContactUsScreenContainer = defineContactScreen(
  ScreenName.CONTACT_US_SCREEN,
  ContactUsFormType.FEEDBACK,
);
