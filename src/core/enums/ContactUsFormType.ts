/**
 * Kinds of contact form; the values are English text, not member names.
 */
export enum ContactUsFormType {
  FEEDBACK = "Feedback",
  FEATURE_REQUEST = "Feature Request",
  REPORT_A_BUG = "Report Bug",
  REPORT_AN_ERROR = "Report an Error",
  CONTACT_SUPPORT = "Support",
}
