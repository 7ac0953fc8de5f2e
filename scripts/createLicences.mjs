// Writes src/assets/data/licences.html, the notices that go out with the app: those of the folder `licences`, and those
// of each package with code in a bundle. Run `node scripts/createLicences.mjs` when either has changed; it builds the
// bundles, which takes minutes.
import { globSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { releaseSettings } from "./releaseSettings.mjs";
import { runToolQuietly } from "./runTool.mjs";

const RULE = `\n\n${"=".repeat(80)}\n\n`;
const readJson = (path) => JSON.parse(readFileSync(path, "utf8"));

/** The folders of the packages whose code is in the web build or in a phone's bundle. */
async function findBundledPackages() {
  const folder = mkdtempSync(join(tmpdir(), "tovi-licences-"));
  const platforms = ["web", "android", "ios"].flatMap((platform) => ["--platform", platform]);
  const { code, output } = await runToolQuietly(
    "expo",
    ["export", ...platforms, "--source-maps", "--output-dir", folder],
    { env: { ...releaseSettings, EXPO_OFFLINE: "1" } },
  );
  if (code !== 0) throw new Error(output);
  const sources = globSync(join(folder, "**/*.map")).flatMap((path) => readJson(path).sources);
  rmSync(folder, { recursive: true });
  return sources.flatMap((source) => /^.*\/node_modules\/(@[^/]+\/)?[^/]+/.exec(source)?.[0].slice(1) ?? []);
}

/** Some packages only name their licence: its text then stands with another one. */
function readNotice(folder) {
  const { license, author } = readJson(join(folder, "package.json"));
  const files = globSync(join(folder, "{LICENSE,LICENCE,license,COPYING,NOTICE}*")).sort();
  const texts = files.map((path) => readFileSync(path, "utf8").replaceAll("\r", "").trim());
  return texts.join("\n\n") || [license, author?.name ?? author].filter(Boolean).join(", ");
}

const notices = globSync("licences/*.txt")
  .sort()
  .map((path) => readFileSync(path, "utf8").trim());
// Of some packages only the native part goes out.
const direct = Object.keys(readJson("package.json").dependencies).map((name) => `node_modules/${name}`);
const packages = [...new Set([...direct, ...(await findBundledPackages())])].sort();
for (const [notice, folders] of Map.groupBy(packages, readNotice)) {
  const names = new Set(folders.map((folder) => readJson(join(folder, "package.json")).name));
  notices.push(`${[...names].join(", ")}\n\n${notice}`);
}
const title = "Tovi is made with the work of others. These are their notices.";
const text = [title, ...notices].join(RULE).replaceAll("&", "&amp;").replaceAll("<", "&lt;");
writeFileSync(
  "src/assets/data/licences.html",
  `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="color-scheme" content="light dark">
<title>Licences</title>
<pre style="white-space: pre-wrap; overflow-wrap: anywhere">${text}</pre>
`,
);
