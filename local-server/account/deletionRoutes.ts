/*
 * Lets a learner delete their account on a web page outside the app. The GET only shows a form,
 * which carries the token and language on in hidden fields; the deletion happens in the POST. Both
 * look up the account by that token themselves and answer with the same 401 page when it finds
 * none.
 */
import { z } from "zod";
import { isGuestEmail } from "@/account/guestPasswords";
import type { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { record } from "@/core/validator/rules";
import { type Routes, route } from "../http/Route";
import { accountTexts, pageLanguage } from "./accountTexts";
import { drawPage, escapeHtml } from "./drawPage";

// The token is read by hand: a person looks at the answer, also when it is a refusal.
const request = record({ token: z.string().default(""), lang: pageLanguage });

/** The page that the app opens for a learner who wants to leave. */
export const deletionRoutes: Routes = {
  "GET /delete-account-kest": route({
    access: "anyone",
    query: request,
    handle: ({ context, query: { token, lang } }) => {
      const account = context.accounts.findByToken(token);
      if (!account) return expiredPage(lang);
      const { deleteTitle, deleteText, deleteButton } = accountTexts[lang];
      // A guest never chose this address, so the text is drawn without one.
      const email = isGuestEmail(account.email) ? undefined : escapeHtml(account.email);
      return drawPage(
        lang,
        deleteTitle,
        `<p>${deleteText(email)}</p>
        <form method="post"><input type="hidden" name="token" value="${escapeHtml(token)}">
          <input type="hidden" name="lang" value="${lang}"><button>${deleteButton}</button></form>`,
      );
    },
  }),

  "POST /delete-account-kest": route({
    access: "anyone",
    bodyKind: "form",
    body: request,
    handle: ({ context, body: { token, lang } }) => {
      const account = context.accounts.findByToken(token);
      if (!account) return expiredPage(lang);
      // Files go before the account: if this step throws, the account and its token are still
      // there for another try.
      context.files.deleteOf(account);
      context.accounts.delete(account);
      const { deletedTitle, deletedText } = accountTexts[lang];
      return drawPage(lang, deletedTitle, `<p>${deletedText}</p>`);
    },
  }),
};

function expiredPage(lang: DisplayLanguage) {
  const { expiredTitle, deleteAgain } = accountTexts[lang];
  return drawPage(lang, expiredTitle, `<p>${deleteAgain}</p>`, 401);
}
