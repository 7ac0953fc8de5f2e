/*
 * Lets a signed-in learner read their record, upload changes to it and ask whether they are
 * blocked. An upload is stripped of identity and rights, passed through SentChanges to pick what
 * to store, written to the account and then remembered.
 */
import { OWN_PART } from "@/validation/changeMarks";
import { UploadUserRequestResolver } from "@/validation/requests";
import { type Routes, route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { changeMarksRule, SentChanges } from "../sync/SentChanges";
import { toUser } from "./toUser";

/** The learner as devices synchronise it, and whether the account is blocked. */
export const userRoutes: Routes = {
  "GET /api/download-user": route({
    access: "account",
    handle: ({ account }) => ({ user: toUser(account) }),
  }),

  "POST /api/upload-user": route({
    access: "account",
    body: new UploadUserRequestResolver().rules.body.extend({ changeMarks: changeMarksRule.optional() }),
    handle: ({ context, account, body: { user = {}, changeMarks } }) => {
      // An absent userId passes; one that differs from the caller's id is refused before anything
      // is written.
      if (user.userId !== undefined && user.userId !== account.id) {
        throw new ServerError("USER__FORBIDDEN", "user.userId: not the caller's");
      }
      // Who somebody is and may do changes only where a password or a provider proves it.
      const { userId, email, provider, providerData, confirmed, role, userStatus, extraData, ...fields } =
        user;
      const changes = new SentChanges(context.database, account, account.id, changeMarks);
      context.accounts.updateUser(account, {
        ...changes.getNewFields(OWN_PART, fields),
        extraData: changes.getNewRows("extraData", "dataName", extraData),
      });
      // Must follow updateUser: when that throws, this line is not reached and the sent changes
      // are not remembered as stored.
      changes.remember();
      const repeated = changes.repeatedParts;
      return { success: true, ...(repeated.length > 0 && { repeated }) };
    },
  }),

  "GET /account/me": route({
    access: "evenBlocked",
    handle: ({ account }) => ({ blocked: account.blocked }),
  }),
};
