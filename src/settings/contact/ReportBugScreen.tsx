/*
 * Registers the bug report screen, which opens on the REPORT_A_BUG form unless told otherwise.
 */
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineContactScreen } from "./defineContactScreen";

export const ReportBugScreenContainer = defineContactScreen(
  ScreenName.REPORT_BUG_SCREEN,
  ContactUsFormType.REPORT_A_BUG,
);
