import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { getLanguage } from "@/core/strings/currentLanguage";
import { files } from "@/platform/files";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { lessonStrings } from "../lessonStrings";
import { drawCertificate } from "./drawCertificate";
import { heldCertificates } from "./heldCertificates";

/** Draws a learner's certificate and puts it where others can see it. */
export class CertificateMaker {
  constructor(private readonly eventBus: EventBus) {}

  /** Answers the certificate's address. */
  async make(
    { _id, title }: Pick<ObservableNewCourse, "_id" | "title">,
    name: string,
    userId: string,
  ): Promise<string> {
    const filename = `certificate-${userId}-${_id}.svg`;
    const path = `cache/${filename}`;
    const date = new Date().toLocaleDateString(getLanguage(), { dateStyle: "long" });
    const heading = lessonStrings.certificateHeading;
    await files.write(path, drawCertificate({ heading, name, courseTitle: title, date }));
    const { url } = await this.eventBus.request(ActionType.CERT__UPLOAD, {
      path,
      filename,
      mime: "image/svg+xml",
    });
    await heldCertificates.add(userId, String(_id), url);
    return url;
  }
}
