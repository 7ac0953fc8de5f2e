import { z } from "zod";
import { record } from "@/core/validator/rules";
import { type Routes, route } from "../http/Route";
import { drawPage, escapeHtml } from "./drawPage";

// The token is read by hand: a person looks at the answer, also when it is a refusal.
const request = record({ token: z.string().default("") });

/** The page that the app opens for a learner who wants to leave. */
export const deletionRoutes: Routes = {
  "GET /delete-account-kest": route({
    access: "anyone",
    query: request,
    handle: ({ context, query: { token } }) => {
      const account = context.accounts.findByToken(token);
      if (!account) return expiredPage();
      return drawPage(
        "Delete your account?",
        `<p>Your account ${escapeHtml(account.email)}, your word book and your progress will be deleted.
          This cannot be undone.</p>
        <form method="post"><input type="hidden" name="token" value="${escapeHtml(token)}">
          <button>Delete my account</button></form>`,
      );
    },
  }),

  "POST /delete-account-kest": route({
    access: "anyone",
    bodyKind: "form",
    body: request,
    handle: ({ context, body: { token } }) => {
      const account = context.accounts.findByToken(token);
      if (!account) return expiredPage();
      context.files.deleteOf(account);
      context.accounts.delete(account);
      return drawPage("Your account is deleted", "<p>You can close this page.</p>");
    },
  }),
};

const expiredPage = () =>
  drawPage("This link is no longer valid", "<p>Open it once more from the app's settings.</p>", 401);
