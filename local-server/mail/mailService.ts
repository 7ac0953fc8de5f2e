import { record, text } from "@/core/validator/rules";
import { route } from "../http/Route";
import { emailAddress } from "../http/shapes";
import type { Service } from "../Service";

export const mailService: Service = {
  routes: {
    "GET /outbox": route({
      access: "anyone",
      handle: ({ context }) => context.outbox.list(),
    }),

    "POST /api/contact-admin": route({
      access: "anyone",
      body: record({ adminEmail: text, replyToEmail: emailAddress, subject: text, message: text }),
      handle: ({ context, body }) => {
        // The address in the request is not used: this form must not send mail to just anybody.
        context.outbox.send({
          recipient: context.options.adminEmail ?? "admin@localhost",
          replyTo: body.replyToEmail,
          subject: body.subject,
          text: body.message,
        });
        return { success: true };
      },
    }),
  },
};
