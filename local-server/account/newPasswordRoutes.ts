import { z } from "zod";
import { record } from "@/core/validator/rules";
import { ResetPasswordRequestResolver } from "@/validation/requests";
import { type Routes, route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { drawPage, escapeHtml } from "./drawPage";
import { hashPassword, MIN_PASSWORD_LENGTH } from "./passwords";

const PATH = "/new-password";

export const getNewPasswordLink = (address: string, token: string): string =>
  `${address}${PATH}?${new URLSearchParams({ token })}`;

/** Where the mail for a forgotten password leads: the app has no screen for that. */
export const newPasswordRoutes: Routes = {
  [`GET ${PATH}`]: route({
    access: "anyone",
    query: record({ token: z.string().default("") }),
    handle: ({ query: { token } }) =>
      drawPage(
        "Choose a new password",
        `<form method="post"><input type="hidden" name="resetPasswordToken" value="${escapeHtml(token)}">
          <label>New password, with at least ${MIN_PASSWORD_LENGTH} characters
            <input type="password" name="newPassword" autocomplete="new-password" required
              minlength="${MIN_PASSWORD_LENGTH}"></label>
          <button>Save</button></form>`,
      ),
  }),

  [`POST ${PATH}`]: route({
    access: "anyone",
    bodyKind: "form",
    body: new ResetPasswordRequestResolver().rules.body,
    handle: async ({ context: { accounts, database }, body: { resetPasswordToken, newPassword } }) => {
      const hash = await hashPassword(newPassword);
      try {
        database.transaction(() => accounts.resetPassword(resetPasswordToken, hash));
      } catch (error) {
        if (!(error instanceof ServerError && error.code === "USER__WRONG_CREDENTIALS")) throw error;
        return drawPage("This link is no longer valid", "<p>Ask for a new one in the app.</p>", error.status);
      }
      return drawPage("Your new password is saved", "<p>Log in with it in the app.</p>");
    },
  }),
};
