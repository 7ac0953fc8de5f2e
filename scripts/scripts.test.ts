/*
 * Checks the project's scripts by what they answer, most of them on a small tree of files made for
 * the test. A test writes its files into a fresh temporary folder, has the script run in a Node.js
 * process of its own, and compares the JSON that comes back. Paths such as `./scripts` and
 * `docs/settings.md` are relative, so Jest must be started in the project's root.
 */
import { execFileSync } from "node:child_process";
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { basename, dirname, join } from "node:path";

/**
 * Made anew before each test and removed after it, so no test meets the files of another.
 */
let folder: string;
beforeEach(() => {
  // A shell would split this path.
  folder = mkdtempSync(join(tmpdir(), "tovi scripts "));
});
afterEach(() => rmSync(folder, { recursive: true }));

/**
 * Makes the parent folders too, and replaces a file that is there. Empty text will do where only
 * the path matters.
 */
function write(path: string, text = "") {
  mkdirSync(dirname(join(folder, path)), { recursive: true });
  writeFileSync(join(folder, path), text);
}

/** Calls the function that a script is named after, in a Node.js of its own: Jest cannot load such modules. */
function call(name: string, argument: unknown) {
  // The argument is pasted in as JSON, which is also a valid JavaScript literal, so a property
  // that is undefined vanishes on the way. `await` serves functions with and without a promise.
  const script = `import { ${name} } from "./scripts/${name}.mjs";
    console.log(JSON.stringify(await ${name}(${JSON.stringify(argument)})));`;
  // Playwright refuses to run inside Jest.
  const env = { ...process.env, JEST_WORKER_ID: undefined };
  // All that the process prints is parsed, so a called function must not write to the standard
  // output itself. If it throws, the exit code makes `execFileSync` throw, and the test fails.
  return JSON.parse(
    execFileSync(process.execPath, ["--input-type=module", "--eval", script], { encoding: "utf8", env }),
  );
}

test("names that an import could take for each other are found, and twins and tests are not", () => {
  const harmless = ["a/Shelf.test.tsx", "b/shelf.ts", "b/shelf.web.ts", "b/shelf.png"];
  // The clashing names differ in their extension as well, so both files can exist on a disk that
  // ignores case.
  for (const path of ["a/Shelf.tsx", "a/shelf.ts", ...harmless]) write(path);
  const clashes: string[][] = call("findNameClashes", folder);
  expect(clashes.map((paths) => paths.map((path) => basename(path)))).toEqual([["Shelf.tsx", "shelf.ts"]]);
});

test("a feature uses only those that it is allowed to, and its tests all that stand above it", () => {
  write("wordbook/a.ts", `import type { Ad } from "@/account/Ad";`);
  // `../c` stays within wordbook, while the dynamic import climbs out of it to video and must be
  // reported.
  write("wordbook/deep/b.ts", `export { c } from "../c";\nconst load = () => import("../../video/b");`);
  write("wordbook/a.test.ts", `import "@/account/Ad";\nimport { state } from "@/state/a";`);
  // An import spread over several lines must be found as well.
  write("state/a.ts", `import {\n  a,\n  b,\n} from "@/account/Ad";`);
  write("video/b.ts", `import { a } from "@/wordbook/a";\nimport "@/database/b";`);
  write("new-room/a.ts");
  write("start.ts", `import "@/video/b";`);
  const problems: string[] = call("findForbiddenImports", folder);
  // Only problems with a file have `.ts: ` after the path. Those about a shared file that should
  // move name it without its extension, and the next test looks at them.
  expect(problems.filter((problem) => problem.includes(".ts: ")).sort()).toEqual([
    expect.stringMatching(/^new-room\/a.ts: .*no room yet/),
    expect.stringMatching(/^state\/a.ts: .*"account".*below/),
    expect.stringMatching(/^wordbook\/a.ts: .*"account".*Move/),
    expect.stringMatching(/^wordbook\/deep\/b.ts: .*"video".*below/),
  ]);
});

test("a shared file that serves a single feature is sent there, also when it does so through another", () => {
  // `state/only` has one real user, since the import in the courses test does not count, and
  // `core/deep` is reached only through it: both belong to games. `state/both` serves games and
  // courses, and so does `core/deeper` behind it, so these stay.
  write("games/a.ts", `import "@/state/only";\nimport "@/state/both";\nimport "@/ui-framework/Shown";`);
  write("courses/a.ts", `import "@/state/both";`);
  write("courses/a.test.ts", `import "@/state/only";`);
  write("state/only.ts", `import "@/core/deep";`);
  write("state/both.ts", `import "@/core/deeper";`);
  write("ui-framework/gallery.tsx", `import "./Shown";`);
  write("start.ts", `import "./core/first";`);
  write("ai/a.ts", `import "@/core/first";`);
  const problems: string[] = call("findForbiddenImports", folder);
  expect(problems.filter((problem) => problem.includes("Move it there")).sort()).toEqual([
    expect.stringMatching(/^core\/deep: only "games"/),
    expect.stringMatching(/^state\/only: only "games"/),
  ]);
});

test("what a class can do and a view can be given is found when only tests and comments name it", () => {
  // `open` is called by `isFull`, and the overriding `count` and the plain value `stock` are not
  // reported. `close` is named only by a comment and a test, `isFull` only by a test.
  write(
    "a/Shop.ts",
    `class Shop extends Base {
    open() {}
    close = () => {};
    /** Like "close". */
    get isFull() { return this.open(); }
    override count() {}
    stock = 1;
  }`,
  );
  write("a/Shop.test.ts", "shop.close(); shop.isFull;");
  // `size` is given in b.tsx. `label` is given only to a `Text`, yet that is enough for it not to
  // be reported. Nothing gives `color`.
  write(
    "a/Sign.tsx",
    `interface SignProps { text: string; color?: string; size?: number; label?: string }
    const sign = <Text label="" />;`,
  );
  write("b.tsx", "const sign = <Sign size={1} />;");
  expect(call("findUnusedMembers", folder).sort()).toEqual([
    ["a/Shop.ts", "Shop.close"],
    ["a/Shop.ts", "Shop.isFull"],
    ["a/Sign.tsx", "Sign.color"],
  ]);
});

test("a name that two files export is found, and twins for other platforms are not", () => {
  for (const path of ["a/shelf.ts", "b/Shelf.tsx"])
    write(path, "export const shelf = 1;\nexport type Book = 1;");
  for (const path of ["a/tea.ts", "a/tea.web.ts", "a/tea.test.ts"]) write(path, "export function tea() {}");
  // Two files of one platform folder count as twins even though their names differ.
  for (const path of ["platform/sound/index.node.ts", "platform/sound/Cup.ts"])
    write(path, "export class Cup {}");
  // Now only a/shelf.ts exports `Book`, so `shelf` remains the one double name.
  write("b/Shelf.tsx", "export const shelf = 1;\ntype Book = 1;");
  expect(call("findDoubleExports", folder)).toEqual([["shelf", ["a/shelf.ts", "b/Shelf.tsx"]]]);
});

test("a misspelt name is found, and one that begins with get and answers nothing", () => {
  write("a/Lession.ts", "let x = 1;");
  // The `return 1` in `getSilently` belongs to the inner function, so the method itself answers
  // nothing, while one branch that returns is enough for `getFound`. The misspelt names in the
  // last line are not declared here but taken from elsewhere, and are not reported.
  write(
    "a.ts",
    `export class Shelf {
  getBook(title: string): Book {}
  getNone(): void {}
  readonly getLater = async (): Promise<void> => {};
  getSilently() { const answer = () => { return 1; }; }
  getFound() { if (a) return 1; }
  get getter() { return 1; }
  readonly fetchBokos = (shelff: number) => {};
}
interface Wanted { getIt?: () => void; getThat(): number; numLessions: number }
const texts = { en: { Creat_account: "Create an account" } };
const { givenBySombody } = addEventListenr("recieve");`,
  );
  write("b.test.ts", "const fake = { getBook() {} }; class Fake { getBook(): void {} }");
  const problems: string[] = call("findMisleadingNames", folder);
  // The first group catches the name in a message about spelling, the second that in a message
  // about answers. The group without a match is undefined, which `join` turns into nothing.
  expect(
    problems.map((problem) => /"\w+" in (\w+)|: (\w+) answers/.exec(problem)?.slice(1).join("")).sort(),
  ).toEqual([
    "Creat_account",
    "Lession",
    "fetchBokos",
    "getIt",
    "getLater",
    "getNone",
    "getSilently",
    "shelff",
  ]);
});

test("a folder that is not written in kebab-case is found, with the name that it should have", () => {
  // The file Whats_New.ts lies in a well-named folder and is not reported: only folders count.
  for (const path of ["whats-new/Whats_New.ts", "a/whatsNew/b.ts", "a/Word_Book2/b.ts"]) write(path);
  expect(call("findMisnamedFolders", folder).sort()).toEqual([
    [join(folder, "a/Word_Book2"), "word-book2"],
    [join(folder, "a/whatsNew"), "whats-new"],
  ]);
});

test("the web app is built again after a change of its sources, packages or settings, and after no other", () => {
  for (const path of ["index.ts", "src/a/b.ts", "public/index.html", "config/a.js"]) write(path);
  let stamp = call("getBuildStamp", folder);
  // Keeps the new stamp for the next comparison, so each call measures only what changed since the
  // last one.
  const isNewAfter = (...paths: string[]) => {
    for (const path of paths) write(path, "changed");
    const before = stamp;
    stamp = call("getBuildStamp", folder);
    return stamp !== before;
  };
  expect(isNewAfter("README.md", "src/a/b.test.ts", "local-server/main.ts", "dist/.stamp")).toBe(false);
  // Changed one at a time, since a single stamp for all would hide a path that is ignored. The
  // path stands in the comparison so that a failure names it.
  for (const path of [
    "src/a/b.ts",
    "public/new.png",
    "config/a.js",
    ".env.local",
    "node_modules/.package-lock.json",
  ])
    expect([path, isNewAfter(path)]).toEqual([path, true]);
  process.env.EXPO_PUBLIC_GALLERY = "1";
  const isNew = isNewAfter();
  // Removed before the check, so that a failed one does not leave it set for later tests.
  delete process.env.EXPO_PUBLIC_GALLERY;
  expect(isNew).toBe(true);
});

test("a phone is sent to this machine's real network, unless it is given an address", () => {
  const at = (address: string, internal = false) => [{ family: "IPv4", address, internal }];
  const interfaces = { lo: at("127.0.0.1", true), docker0: at("172.17.0.1"), wlan0: at("192.168.1.5") };
  const find = (given?: string) =>
    call("findServerAddress", { given, isPhone: true, freePort: 4748, interfaces });
  // docker0 is listed before wlan0 and still comes second, among the others.
  expect(find()).toEqual({ url: "http://192.168.1.5:4748", port: 4748, others: ["http://172.17.0.1:4748"] });
  expect(find("http://172.17.0.1:5000")).toEqual({ url: "http://172.17.0.1:5000", port: 5000, others: [] });
  // An address without a port gives no `port` at all, not even the free one.
  expect(find("https://tovi.example")).toEqual({ url: "https://tovi.example", others: [] });
});

test("the page of settings names those that the app and its example name, and no others", () => {
  // The lookahead skips a name directly followed by a colon, such as a key in an object.
  const listSettings = (...files: string[]) =>
    new Set(
      files.flatMap(
        (file) => readFileSync(file, "utf8").match(/\b(EXPO_PUBLIC|PUSH|UPDATES)_\w+\b(?!:)/g) ?? [],
      ),
    );
  const readers = ["src/core/config/environment.ts", "app.config.ts", "src/run.ts", ".env.example"];
  expect(listSettings("docs/settings.md")).toEqual(listSettings(...readers));
});

test("a journey that needed its second try passes only if it then passes three times alone", () => {
  write("playwright.config.js", `module.exports = { retries: 1, workers: 1, outputDir: "results" };`);
  // The tally grows by one character a run, so its size is the number of the run. "busy (once)"
  // fails in run 1, passes in run 2 and then alone in runs 3 to 5; "race" fails again in run 5,
  // the last one alone. The tests share one line and one title has brackets, so picking one out
  // needs its escaped title. Playwright is required by its full path because the temporary folder
  // has no packages.
  write(
    "journeys.test.js",
    `const { appendFileSync, statSync } = require("node:fs");
    const { test, expect } = require(${JSON.stringify(require.resolve("@playwright/test"))});
    const failingRuns = { "steady": [], "busy (once)": [1], "race": [1, 5] };
    for (const [title, runs] of Object.entries(failingRuns))
      test(title, () => {
        const tally = __dirname + "/" + title;
        appendFileSync(tally, "|");
        expect(runs).not.toContain(statSync(tally).size);
      });`,
  );
  expect(call("runJourneys", { config: folder, reportFile: join(folder, "report.json") })).toMatchObject({
    passed: 2,
    failed: 1,
    notes: [expect.stringMatching(/passed.*busy/), expect.stringMatching(/failed.*race/)],
  });
}, 120_000);
