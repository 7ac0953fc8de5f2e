import { ContactAdminRequestResolver } from "@/validation/requests";
import { route } from "../http/Route";
import { normalizeEmail } from "../http/shapes";
import type { Service } from "../Service";

export const mailService: Service = {
  routes: {
    "GET /outbox": route({
      access: "thisMachine",
      handle: ({ context }) => context.outbox.list(),
    }),

    "POST /api/contact-admin": route({
      access: "anyone",
      body: new ContactAdminRequestResolver().rules.body,
      handle: ({ context, body }) => {
        // The address in the request is not used: this form must not send mail to just anybody.
        context.outbox.send({
          recipient: context.options.adminEmail ?? "admin@localhost",
          replyTo: normalizeEmail(body.replyToEmail),
          subject: body.subject,
          text: body.message,
        });
        return { success: true };
      },
    }),
  },
};
