/*
 * Holds the Markdown pages to the code they describe: paths and links must exist, the calls in
 * docs/servers.md must be routes of the local server, and docs/architecture.md must list the rooms
 * in the order of scripts/findForbiddenImports.mjs. All paths are relative to the working
 * directory, so the tests must run from the project's root.
 */
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { services } from "../local-server/services";

const pages = [
  "README.md",
  "CREDITS.md",
  ...readdirSync("docs").flatMap((name) => (name.endsWith(".md") ? `docs/${name}` : [])),
];
const read = (page: string) => readFileSync(page, "utf8");

/** As the pages' readers make the address of a heading. */
const toAnchor = (heading: string) =>
  heading
    .toLowerCase()
    .replace(/[^\p{L}\p{N} -]/gu, "")
    .replaceAll(" ", "-");

test.each(pages)("%s names only files and headings that are there", (page) => {
  const text = read(page);
  const named = [...text.matchAll(/`((?:src|local-server|scripts|config|e2e|bench)\/[\w./-]+)`/g)];
  // The lookahead skips links with a scheme, such as "https:". "(a.md#b)" gives the path "a.md"
  // and the anchor "b"; "(#b)" gives an empty path, which stands for the page itself.
  const links = [...text.matchAll(/\]\((?!\w+:)([^)#]*)#?([^)]*)\)/g)];
  const missing = [
    ...named.flatMap(([, path = ""]) => (existsSync(path) ? [] : path)),
    ...links.flatMap(([link, path = "", anchor = ""]) => {
      const target = path ? join(dirname(page), path) : page;
      if (!existsSync(target)) return link;
      const headings = [...(anchor ? read(target) : "").matchAll(/^#+ (.*)$/gm)];
      return anchor && !headings.some(([, heading = ""]) => toAnchor(heading) === anchor) ? link : [];
    }),
  ];
  expect(missing).toEqual([]);
});

test("the local server answers every call that the page of the servers names", () => {
  const answered = new Set(services.flatMap(({ routes }) => Object.keys(routes)));
  const calls = [...read("docs/servers.md").matchAll(/(GET|POST) `(\/[\w/-]+)[`?]/g)];
  const named = calls.map(([, method, path]) => `${method} ${path}`);
  // Without this, a changed layout of the page could match no calls, and the next check would pass
  // on an empty list.
  expect(named.length).toBeGreaterThan(50);
  expect(named.filter((call) => !answered.has(call))).toEqual([]);
});

test("the page of the architecture lists the rooms in the order that their imports are held to", () => {
  const script = read("scripts/findForbiddenImports.mjs");
  const common = /COMMON = \[(.*)\]/.exec(script)?.[1]?.match(/[\w-]+/g) ?? [];
  // The script is read as text, so a feature counts only if its line is two spaces, the bare name
  // and ": [".
  const features = [...script.matchAll(/^ {2}([\w-]+): \[/gm)].map(([, name]) => name);
  expect(features).not.toEqual([]);
  const rows =
    read("docs/architecture.md")
      .split("## Rooms")[1]
      ?.matchAll(/^\| `([\w-]+)`/gm) ?? [];
  expect([...rows].map(([, name]) => name)).toEqual([...common, ...features]);
});
