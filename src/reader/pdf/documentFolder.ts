import { reportFailure } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";

const SHARED = "documents/pdf";

/** Each learner has a folder of their own: the next one on this device neither sees nor deletes what is in it. */
export const getDocumentFolder = (userId = ""): string => `${SHARED}/${encodeURIComponent(userId)}`;

/** Another document of the same name stays. */
export async function findFreeName(folder: string, picked: string): Promise<string> {
  const name = picked.replace(/[/\\\0]/g, " ").trim();
  const [, title = "", ending = ""] = /^(.*?)(\.pdf)?$/i.exec(name) ?? [];
  const taken = new Set(await files.list(folder));
  for (let number = 1; ; number++) {
    const free = `${title || "PDF"}${number > 1 ? ` (${number})` : ""}${ending || ".pdf"}`;
    if (!taken.has(free)) return free;
  }
}

/** Earlier versions had one folder for everybody. What is left in it goes to this learner; false when nothing was. */
export async function takeSharedDocuments(userId: string): Promise<boolean> {
  const folder = getDocumentFolder(userId);
  const names = (await files.list(SHARED)).filter((name) => /\.pdf$/i.test(name));
  for (const name of names) {
    const move = async () => files.move(`${SHARED}/${name}`, `${folder}/${await findFreeName(folder, name)}`);
    await move().catch((failure) => reportFailure(failure, "shared documents"));
  }
  return names.length > 0;
}
