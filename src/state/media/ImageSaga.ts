/*
 * Serves four kinds of upload and a check whether a certificate exists, with one handler for each
 * in run. A picked file is found by locate and goes out either in a form, through post, or as
 * bytes, through uploadToStore, which first asks for a signed address. The upload handlers get the
 * access token before they read or send a file, so a failure there leaves nothing half sent. Each
 * handler returns the payload of its success or throws.
 */
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import type { Config } from "@/core/config/config";
import { type Env, env } from "@/core/config/env";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { apiHttpClient } from "@/core/request/apiHttpClient";
import { HttpError } from "@/core/request/HttpError";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { assertExists } from "@/core/utils/assertExists";
import { CodedError } from "@/core/utils/CodedError";
import { files } from "@/platform/files";
import { createFormFile } from "@/platform/form-file";
import { UploadAvatarResolver, UploadImageResolver } from "@/validation/serviceRecords";
import { getAccessToken } from "../services/getAccessToken";
import { uploadToStore } from "./uploadToStore";

/**
 * TypeScript merges these entries into the shared interface, which ties each action type to its
 * payload at compile time only.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    /**
     * The name is spelled fileName here and filename in the other uploads, so the handlers take it
     * from different fields.
     */
    [ActionType.IMAGE__UPLOAD_AVATAR]: Omit<PickedFile, "filename"> & { fileName: string };
    [ActionType.IMAGE__UPLOAD_AVATAR_SUCCEEDED]: { photoURL: string };
    [ActionType.IMAGE__UPLOAD_IMAGE]: PickedFile;
    [ActionType.IMAGE__UPLOAD_IMAGE_SUCCEEDED]: { url: string };
    [ActionType.AUDIO__UPLOAD]: { audioArr: readonly PickedFile[] };
    [ActionType.AUDIO__UPLOAD_SUCCEEDED]: { urlArr: string[] };
    [ActionType.CERT__UPLOAD]: Certificate;
    [ActionType.CERT__UPLOAD_SUCCEEDED]: { url: string };
    [ActionType.CERT__CHECK]: { url: string };
    [ActionType.CERT__CHECK_SUCCEEDED]: { has: boolean };
  }
}

/** What a picker or recorder gives: `path` is the local file, `sourceURL` its address where there is no path. */
interface PickedFile {
  path?: string;
  sourceURL?: string;
  mime: string;
  filename: string;
}

interface Certificate extends PickedFile {
  /** A second name under which the same picture is looked up. */
  filenameCheck?: string;
  /**
   * Text that is stored as a file of its own; it needs a dataName.
   */
  data?: string;
  dataName?: string;
}

/**
 * The path wins when both are given, and an empty path counts as none. With both undefined the
 * assertion fails before anything is read.
 */
const locate = ({ path, sourceURL }: Pick<PickedFile, "path" | "sourceURL">) =>
  assertExists(path || sourceURL, "No file was given.");

/** Brings the learner's pictures, recordings and certificates to the servers. */
export class ImageSaga extends ProtectedSaga {
  constructor(private readonly services: SagaServices) {
    super();
  }

  run(_env: Env, { general }: Config) {
    const { SSO_API, API_URL_V2 } = general;
    return [
      serve(
        { request: ActionType.IMAGE__UPLOAD_AVATAR, progress: ActionType.IMAGE__UPLOADING_AVATAR },
        async ({ fileName, ...file }) => {
          const headers = { Authorization: `Bearer ${await getAccessToken(this.services)}` };
          const form = new FormData();
          form.append("photoURL", await createFormFile(locate(file), fileName, file.mime));
          const reply = await post(`${SSO_API}/profile/uploadPhoto`, form, headers);
          return new UploadAvatarResolver().resolve(reply, true);
        },
      ),
      serve(
        { request: ActionType.IMAGE__UPLOAD_IMAGE, progress: ActionType.IMAGE__UPLOADING_IMAGE },
        async (file) => {
          // Only for learners who are signed in, though this store is not to see their token.
          await getAccessToken(this.services);
          const form = new FormData();
          form.append("files", await createFormFile(locate(file), file.filename, file.mime));
          // Left out when there is no key, because FormData would turn an undefined value into the
          // text "undefined".
          if (baseConstants.keyUpload) form.append("key", baseConstants.keyUpload);
          form.append("keyUpload", env.UPLOAD_FORM_KEY);
          const reply = await post(`${API_URL_V2}/upload-image`, form);
          return { url: new UploadImageResolver().resolve(reply, true).url };
        },
      ),
      serve(
        { request: ActionType.AUDIO__UPLOAD, progress: ActionType.AUDIO__UPLOADING },
        async ({ audioArr }) => {
          const accessToken = await getAccessToken(this.services);
          const urlArr: string[] = [];
          // One after the other, so urlArr has the order of audioArr. The first failure ends the
          // whole request: if the second of three fails, the third is not tried, and the first
          // stays in the store though its address is not returned. An empty list gives an empty
          // urlArr.
          for (const file of audioArr) {
            const bytes = await files.readBytes(locate(file));
            urlArr.push(
              await uploadToStore(API_URL_V2, accessToken, {
                key: file.filename,
                type: "audio/wav",
                keyUpload: "getSignUrl",
                bytes,
              }),
            );
          }
          return { urlArr };
        },
      ),
      serve(
        { request: ActionType.CERT__UPLOAD, progress: ActionType.CERT__UPLOADING },
        async ({ filename, filenameCheck, mime, data, dataName, ...file }) => {
          const accessToken = await getAccessToken(this.services);
          // For "certify", uploadToStore sends the type as the Content-Type of the PUT and passes
          // a failed PUT on unchanged, whereas a recording's failure gets a new message.
          const put = (key: string, type: string, bytes: Uint8Array<ArrayBuffer>) =>
            uploadToStore(API_URL_V2, accessToken, { key, type, keyUpload: "certify", bytes });
          // Read once, since the same bytes may be stored under two names.
          const picture = await files.readBytes(locate(file));
          const url = await put(filename, mime, picture);
          // With cert-1.png and cert-an.png the picture is put twice; with equal names, or no
          // second one, once. The url returned remains that of the first.
          if (filenameCheck && filenameCheck !== filename) await put(filenameCheck, mime, picture);
          if (data) {
            // The picture is in the store by now, so a failure from here on fails the request but
            // does not take it back.
            const name = assertExists(dataName, "The certificate's data has no name.");
            await put(name, "text/plain", new TextEncoder().encode(data));
          }
          return { url };
        },
      ),
      serve({ request: ActionType.CERT__CHECK, progress: ActionType.CERT__CHECKING }, async ({ url }) => {
        try {
          // HEAD asks for the status alone, without loading the picture.
          const { status } = await httpClient.request({ method: "head", url });
          return { has: status === 200 };
        } catch (cause) {
          // An error without a response, such as a lost connection, leaves the status undefined
          // and is thrown on as it came.
          const status = cause instanceof HttpError ? cause.response?.status : undefined;
          // Stores that may not be listed answer 403 for what they lack. Other failures say nothing about the file.
          if (status !== 404 && status !== 403) throw cause;
          // A certificate that is lacking thus reaches the caller as a failure with this code, not
          // as has: false.
          throw new CodedError(ErrorCode.GENERAL__INVALID_DATA, "There is no certificate.", { cause });
        }
      }),
    ];
  }
}

/**
 * The answer stays unknown in type, so that callers must put it through a resolver before they use
 * it.
 */
async function post(url: string, form: FormData, headers?: Record<string, string>): Promise<unknown> {
  return (await apiHttpClient.request({ method: "post", url, data: form, headers })).data;
}
