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
import { getNewPasswordLink } from "./newPasswordRoutes";
import { hashPassword } from "./passwords";
import { createSignInRoot, signInSchema } from "./signIn";

const extraDataRows = list(partial(record(UserExtraDataItemResolver)));

/** The sign-on service: ordinary accounts, their temporary passwords and their profiles. */
export const signOnRoutes: Routes = {
  "POST /sso/graphql": route({
    access: "anyone",
    body: graphqlRequest,
    handle: ({ context, body, isLocal }) =>
      answerGraphql(signInSchema, createSignInRoot(context, isLocal), body),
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
      context.accounts.create({ email, passwordHash, provider: "local", user });
      return { success: true };
    },
  }),

  "POST /sso/new-register": route({
    access: "anyone",
    body: record({ email: emailAddress }),
    handle: async ({ context: { accounts, outbox }, body: { email } }) => {
      const password = randomBytes(9).toString("base64url");
      const passwordHash = await hashPassword(password);
      const account = accounts.findByEmail(email);
      // Whoever lost the first mail asks again; once the account is in use, only a reset changes its password.
      if (account?.invited) accounts.changeCredentials(account, { passwordHash });
      else accounts.create({ email, passwordHash, provider: "local", invited: true });
      outbox.send({
        recipient: email,
        subject: "Welcome to Tovi",
        text: `Your temporary password is ${password}\nYou can change it in the app's settings.`,
        data: { password },
      });
      return { success: true };
    },
  }),

  "POST /sso/auth/forgot-password": route({
    access: "anyone",
    body: new RequestPasswordResetRequestResolver().rules.body,
    handle: ({ context: { accounts, outbox, address }, body }) => {
      const email = normalizeEmail(body.email);
      const account = accounts.findByEmail(email);
      if (account) {
        const link = getNewPasswordLink(address(), accounts.createPasswordReset(account));
        outbox.send({
          recipient: email,
          subject: "Choose a new password",
          text: `You can do that at ${link}\nThe link is valid for one day.`,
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
      const photoURL = `${origin}${context.files.saveForm(body.photoURL, account).path}`;
      context.accounts.updateUser(account, { photoURL, updatedAt: new Date(context.now()) });
      return { photoURL };
    },
  }),

  "POST /sso/update-groupEx": route({
    access: "account",
    body: z.record(z.string(), z.unknown()).transform(Object.values).pipe(extraDataRows),
    handle: ({ context, account, body: extraData }) => {
      context.accounts.updateUser(account, { extraData });
      return { success: true };
    },
  }),
};
