/*
 * Describes each written contact form by its title, texts and optional fields, for the top bar,
 * the settings list and the form itself. The texts are functions, so they are looked up when drawn
 * and not when the module loads.
 */
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { strings } from "@/core/strings/strings";
import { contactStrings } from "./contactStrings";

/**
 * The support type shows a list of channels and has nothing to fill in. Any other new type needs
 * an entry below before the record compiles.
 */
export type WrittenFormType = Exclude<ContactUsFormType, ContactUsFormType.CONTACT_SUPPORT>;

interface ContactForm {
  getTitle(): string;
  getDescription(): string;
  getPlaceholder(): string;
  /** The learner may want the answer at another address. */
  hasEmail?: boolean;
  /**
   * Asks for a second text, which is sent after the first with an empty line between them.
   */
  hasComment?: boolean;
}

/** What the forms for writing to the makers ask, and how. */
export const contactForms: Readonly<Record<WrittenFormType, ContactForm>> = {
  [ContactUsFormType.FEEDBACK]: {
    getTitle: () => contactStrings.feedback,
    getDescription: () => strings.feed_back_desc,
    getPlaceholder: () => strings.Enter_your_thought_here,
  },
  [ContactUsFormType.FEATURE_REQUEST]: {
    getTitle: () => contactStrings.idea,
    getDescription: () => contactStrings.ideaText,
    getPlaceholder: () => contactStrings.ideaPlaceholder,
    hasEmail: true,
  },
  [ContactUsFormType.REPORT_A_BUG]: {
    getTitle: () => strings.Report_Bug,
    getDescription: () => contactStrings.bugText,
    getPlaceholder: () => strings.Enter_error_information,
    hasEmail: true,
  },
  [ContactUsFormType.REPORT_AN_ERROR]: {
    getTitle: () => strings.Report_Bug,
    getDescription: () => strings.report_desc,
    getPlaceholder: () => strings.Enter_error_information,
    hasComment: true,
  },
};
