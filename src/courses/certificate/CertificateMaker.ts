import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { getLanguage } from "@/core/strings/currentLanguage";
import { files } from "@/platform/files";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { lessonStrings } from "../lessonStrings";
import { getFontFaces } from "../views/getFontFaces";
import { drawCertificate } from "./drawCertificate";
import { heldCertificates } from "./heldCertificates";

/** The learner need not wait on the course's page for their certificate. */
const OUTLIVES = { outlivesScreen: true };

const getFilename = (userId: string, courseId: string | number) => `certificate-${userId}-${courseId}.svg`;

/** Draws a learner's certificate and puts it where others can see it. */
export class CertificateMaker {
  constructor(private readonly eventBus: EventBus) {}

  /**
   * The address of a certificate that was made on another device, which this one remembers from then on. Rejects
   * when the store does not say whether there is one.
   */
  async findElsewhere(userId: string, courseId: string): Promise<string | undefined> {
    const url = config.general.urlHi + getFilename(userId, courseId);
    const found = await this.eventBus.request(ActionType.CERT__CHECK, { url }, OUTLIVES).catch((caught) => {
      if (toFailure(caught).errorCode !== ErrorCode.GENERAL__INVALID_DATA) throw caught;
    });
    if (!found?.has) return undefined;
    await heldCertificates.add(userId, courseId, url);
    return url;
  }

  /** Answers the certificate's address. One that exists is never replaced. */
  async make(
    { _id, title }: Pick<ObservableNewCourse, "_id" | "title">,
    name: string,
    userId: string,
  ): Promise<string> {
    const existing = await this.findElsewhere(userId, String(_id));
    if (existing) return existing;
    const filename = getFilename(userId, _id);
    const path = `cache/${filename}`;
    const date = new Date().toLocaleDateString(getLanguage(), { dateStyle: "long" });
    const heading = lessonStrings.certificateHeading;
    const fontFaces = await getFontFaces();
    await files.write(path, drawCertificate({ fontFaces, heading, name, courseTitle: title, date }));
    const { url } = await this.eventBus.request(
      ActionType.CERT__UPLOAD,
      {
        path,
        filename,
        mime: "image/svg+xml",
      },
      OUTLIVES,
    );
    await heldCertificates.add(userId, String(_id), url);
    return url;
  }
}
