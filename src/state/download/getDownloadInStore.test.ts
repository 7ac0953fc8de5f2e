/*
 * Lists four folders of which one counts: "dic_fr" lacks its "fr.jpg", "dic_from_zip5vi" has the
 * prefix of archives, and "video1" does not begin with "dic_".
 */
import { files } from "@/platform/files";
import { getDownloadInStore } from "./getDownloadInStore";

test("only the folder of a dictionary that holds its file counts as a download", async () => {
  for (const path of [
    "dic_vi/vi.jpg",
    "dic_fr/other",
    "dic_from_zip5vi/from_zip5vi.jpg",
    "video1/video1.jpg",
  ])
    await files.write(`documents/kept/${path}`, "");
  const found = await getDownloadInStore(await files.list("documents/kept"), "documents/", "kept/");
  expect([...found]).toMatchObject([
    ["vi", { _id: "vi", download: { path: "documents/kept/dic_vi/vi.jpg", status: "Downloaded" } }],
  ]);
});
