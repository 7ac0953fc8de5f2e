import { record, text } from "@/core/validator/rules";
import { type Routes, route } from "../http/Route";
import { emailAddress } from "../http/shapes";
import type { ServerContext } from "../ServerContext";
import type { Account } from "./Accounts";
import { toUser } from "./toUser";

interface Change {
  currentPassword: string;
  email?: string;
  password?: string;
}

function change({ accounts }: ServerContext, account: Account, { currentPassword, ...credentials }: Change) {
  accounts.checkPassword(account, currentPassword);
  return {
    success: true,
    accessToken: accounts.createToken(accounts.changeCredentials(account, credentials)),
  };
}

/** The main API's part of accounts: guests, changes of e-mail and password, new tokens. */
export const credentialRoutes: Routes = {
  "POST /api/sign-up": route({
    access: "anyone",
    body: record({ email: emailAddress, password: text }),
    handle: ({ context: { accounts }, body }) => {
      const account = accounts.create({ ...body, provider: "guest" });
      return { currentUser: toUser(account), accessToken: accounts.createToken(account) };
    },
  }),

  "POST /api/change-email": route({
    access: "account",
    body: record({ password: text, newEmail: emailAddress }),
    handle: ({ context, account, body }) =>
      change(context, account, { currentPassword: body.password, email: body.newEmail }),
  }),

  "POST /api/change-password": route({
    access: "account",
    body: record({ currentPassword: text, newPassword: text }),
    handle: ({ context, account, body }) =>
      change(context, account, { currentPassword: body.currentPassword, password: body.newPassword }),
  }),

  "POST /api/change-email-and-password": route({
    access: "account",
    body: record({ newEmail: emailAddress, newPassword: text, currentPassword: text }),
    handle: ({ context, account, body }) =>
      change(context, account, {
        currentPassword: body.currentPassword,
        email: body.newEmail,
        password: body.newPassword,
      }),
  }),

  "GET /api/user/refresh": route({
    access: "account",
    handle: ({ context: { accounts }, account }) => ({ jwt: accounts.createToken(account) }),
  }),

  "POST /api/reset-password": route({
    access: "anyone",
    body: record({ resetPasswordToken: text, newPassword: text }),
    handle: ({ context, body }) => {
      context.accounts.resetPassword(body.resetPasswordToken, body.newPassword);
      return { success: true };
    },
  }),
};
