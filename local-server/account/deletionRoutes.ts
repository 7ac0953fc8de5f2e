import { z } from "zod";
import { record } from "@/core/validator/rules";
import { Reply } from "../http/Reply";
import { type Routes, route } from "../http/Route";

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
      return page(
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
      return page("Your account is deleted", "<p>You can close this page.</p>");
    },
  }),
};

const expiredPage = () =>
  page("This link is no longer valid", "<p>Open it once more from the app's settings.</p>", 401);

function page(title: string, content: string, status = 200): Reply {
  return Reply.html(
    `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body { font: 1.1rem/1.5 system-ui; max-width: 30rem; margin: 4rem auto; padding: 0 1rem }
button { font: inherit; padding: .7rem 1.2rem }</style>
<h1>${title}</h1>${content}</html>`,
    status,
  );
}

function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}
