import { partial } from "@/core/validator/partial";
import { record } from "@/core/validator/rules";
import { UserResolver } from "@/validation/entities";
import { type Routes, route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { toUser } from "./toUser";

/** The learner as devices synchronise it, and whether the account is blocked. */
export const userRoutes: Routes = {
  "GET /api/download-user": route({
    access: "account",
    handle: ({ account }) => ({ user: toUser(account) }),
  }),

  "POST /api/upload-user": route({
    access: "account",
    body: record({ user: partial(record(UserResolver)) }),
    handle: ({ context, account, body: { user } }) => {
      if (user.userId !== undefined && user.userId !== account.id) {
        throw new ServerError("USER__FORBIDDEN", "user.userId: not the caller's");
      }
      // Who somebody is and may do changes only where a password or a provider proves it.
      const { userId, email, provider, providerData, confirmed, role, userStatus, ...fields } = user;
      context.accounts.updateUser(account, fields);
      return { success: true };
    },
  }),

  "GET /account/me": route({
    access: "evenBlocked",
    handle: ({ account }) => ({ blocked: account.blocked }),
  }),
};
