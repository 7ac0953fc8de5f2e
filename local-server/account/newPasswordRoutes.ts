/*
 * Serves the page where a forgotten password is replaced. The mailed link opens a form, which
 * posts the token from its address back to the same path together with the new password. The POST
 * hashes that password, exchanges the token for the change, and draws either a confirmation or a
 * page for a link that no longer works.
 */
import { z } from "zod";
import type { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { record } from "@/core/validator/rules";
import { ResetPasswordRequestResolver } from "@/validation/requests";
import { type Routes, route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { accountTexts, pageLanguage } from "./accountTexts";
import { drawPage, escapeHtml } from "./drawPage";
import { hashPassword, MIN_PASSWORD_LENGTH } from "./passwords";

const PATH = "/new-password";

export const getNewPasswordLink = (address: string, token: string, lang: DisplayLanguage): string =>
  `${address}${PATH}?${new URLSearchParams({ token, lang })}`;

/** Where the mail for a forgotten password leads: the app has no screen for that. */
export const newPasswordRoutes: Routes = {
  [`GET ${PATH}`]: route({
    access: "anyone",
    query: record({ token: z.string().default(""), lang: pageLanguage }),
    // The token isn't checked here, only copied into the form: a used or expired link shows itself
    // when the form is sent.
    handle: ({ query: { token, lang } }) => {
      const { passwordTitle, passwordLabel, save } = accountTexts[lang];
      return drawPage(
        lang,
        passwordTitle,
        `<form method="post"><input type="hidden" name="resetPasswordToken" value="${escapeHtml(token)}">
          <input type="hidden" name="lang" value="${lang}">
          <label>${passwordLabel}
            <input type="password" name="newPassword" autocomplete="new-password" required
              minlength="${MIN_PASSWORD_LENGTH}"></label>
          <button>${save}</button></form>`,
      );
    },
  }),

  [`POST ${PATH}`]: route({
    access: "anyone",
    bodyKind: "form",
    body: new ResetPasswordRequestResolver().rules.body.extend({ lang: pageLanguage }),
    handle: async ({ context: { accounts, database }, body: { resetPasswordToken, newPassword, lang } }) => {
      const { expiredTitle, passwordAgain, savedTitle, savedText } = accountTexts[lang];
      // Stays outside the transaction because it is asynchronous, and outside the `try`, so a
      // password under the minimum length is reported as an ordinary error.
      const hash = await hashPassword(newPassword);
      try {
        database.transaction(() => accounts.resetPassword(resetPasswordToken, hash));
      } catch (error) {
        // Only a refused token gets the page for expired links; other errors go on to the caller.
        if (!(error instanceof ServerError && error.code === "USER__WRONG_CREDENTIALS")) throw error;
        return drawPage(lang, expiredTitle, `<p>${passwordAgain}</p>`, error.status);
      }
      return drawPage(lang, savedTitle, `<p>${savedText}</p>`);
    },
  }),
};
