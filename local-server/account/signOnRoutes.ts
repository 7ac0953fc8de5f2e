/*
 * Serves registration, sign-in, forgotten passwords and profile changes for ordinary accounts.
 * Three routes can lead to a usable password: registering with one, receiving a temporary one by
 * mail, or asking for a reset link. Mails go to the outbox, and `mayMail` limits how often an
 * address gets one. The profile routes need a signed-in account and all end in `updateUser`.
 */
import { randomBytes } from "node:crypto";
import { z } from "zod";
import { partial } from "@/core/validator/partial";
import { list, record, text } from "@/core/validator/rules";
import { RequestPasswordResetRequestResolver } from "@/validation/requests";
import { UserExtraDataItemResolver } from "@/validation/userSettings";
import { answerGraphql, graphqlRequest } from "../http/answerGraphql";
import { formFile } from "../http/FormFile";
import { type Routes, route } from "../http/Route";
import { emailAddress, normalizeEmail } from "../http/shapes";
import { accountTexts, pageLanguage } from "./accountTexts";
import { getNewPasswordLink } from "./newPasswordRoutes";
import { hashPassword } from "./passwords";
import { createSignInRoot, signInSchema } from "./signIn";

const extraDataRows = list(partial(record(UserExtraDataItemResolver)));

/** The sign-on service: ordinary accounts, their temporary passwords and their profiles. */
export const signOnRoutes: Routes = {
  "POST /sso/graphql": route({
    access: "anyone",
    body: graphqlRequest,
    // What remains of the call in `caller` tells the resolvers who asks and whether from this
    // machine.
    handle: ({ context, body, ...caller }) =>
      answerGraphql(signInSchema, createSignInRoot(context, caller), body),
  }),

  "POST /sso/auth/local/register": route({
    access: "anyone",
    body: record({
      username: text.optional(),
      displayName: text.optional(),
      email: emailAddress,
      password: text,
    }),
    handle: async ({ context, body: { email, password, ...user } }) => {
      const passwordHash = await hashPassword(password);
      // Throws if the address is already registered, so success is only reported for a new
      // account.
      context.accounts.create({ email, passwordHash, provider: "local", user });
      return { success: true };
    },
  }),

  "POST /sso/new-register": route({
    access: "anyone",
    body: record({ email: emailAddress, lang: pageLanguage }),
    handle: async ({ context: { accounts, outbox }, body: { email, lang } }) => {
      // Nine random bytes make twelve base64url characters, which is above the minimum of eight
      // that `hashPassword` demands.
      const password = randomBytes(9).toString("base64url");
      const passwordHash = await hashPassword(password);
      // Looked up after the hashing, the last wait in this handler: from here to the change
      // nothing else can run, so `invited` can't become outdated in between.
      const account = accounts.findByEmail(email);
      // The mail of a moment ago holds the password that counts.
      if (!accounts.mayMail("invitation", email) && account?.invited) return { success: true };
      // Whoever lost the first mail asks again; once the account is in use, only a reset changes its password.
      if (account?.invited) accounts.changeCredentials(account, { passwordHash });
      else accounts.create({ email, passwordHash, provider: "local", invited: true });
      // Reached only once the new password is stored. An address whose invitation is over makes
      // `create` throw, so no mail goes out with a password that doesn't work.
      outbox.send({
        recipient: email,
        subject: accountTexts[lang].welcomeSubject,
        text: accountTexts[lang].welcomeMail(password),
        data: { password },
      });
      return { success: true };
    },
  }),

  "POST /sso/auth/forgot-password": route({
    access: "anyone",
    body: new RequestPasswordResetRequestResolver().rules.body.extend({ lang: pageLanguage }),
    handle: ({ context: { accounts, outbox, address }, body }) => {
      const email = normalizeEmail(body.email);
      const account = accounts.findByEmail(email);
      // The order matters: `mayMail` is asked only for addresses that have an account. A request
      // that comes too soon creates no new reset code and still gets the usual answer.
      if (account && accounts.mayMail("password reset", email)) {
        const { passwordTitle, passwordMail } = accountTexts[body.lang];
        // `address()` is the server's own address, not the name in the request, so a caller can't
        // choose where the link leads.
        const link = getNewPasswordLink(address(), accounts.createPasswordReset(account), body.lang);
        outbox.send({
          recipient: email,
          subject: passwordTitle,
          text: passwordMail(link),
          data: { link },
        });
      }
      // The same answer for unknown addresses, or anybody could find out who has an account.
      return { ok: true };
    },
  }),

  "POST /sso/profile/update": route({
    access: "account",
    body: record({
      displayName: z.string(),
      username: text,
      phoneNumber: z.string().nullable(),
      photoURL: z.string().nullable(),
      lang: text,
    }).partial(),
    handle: ({ context, account, body }) => {
      context.accounts.updateUser(account, { ...body, updatedAt: new Date(context.now()) });
      return { success: true };
    },
  }),

  "POST /sso/profile/uploadPhoto": route({
    access: "account",
    bodyKind: "form",
    body: record({ photoURL: formFile }),
    handle: ({ context, account, body, origin }) => {
      // Saves the file before the profile points to it, so a failed upload leaves the old photo in
      // place.
      const photoURL = `${origin}${context.files.saveForm(body.photoURL, account).path}`;
      context.accounts.updateUser(account, { photoURL, updatedAt: new Date(context.now()) });
      return { photoURL };
    },
  }),

  "POST /sso/update-groupEx": route({
    access: "account",
    body: z.record(z.string(), z.unknown()).transform(Object.values).pipe(extraDataRows),
    // The keys of the body are dropped and only its values count: `{ userRating: { dataName:
    // "userRating", dataValue: 5 } }` arrives as a list with one row, which is known by its
    // `dataName`.
    handle: ({ context, account, body: extraData }) => {
      context.accounts.updateUser(account, { extraData });
      return { success: true };
    },
  }),
};
