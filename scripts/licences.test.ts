import { globSync, readFileSync } from "node:fs";
import { decodeHTML } from "entities/decode";

test("the page of licences names each package that the app needs, and holds all notices of ours", () => {
  const page = decodeHTML(readFileSync("src/assets/data/licences.html", "utf8"));
  const words = new Set(page.split(/[\s,]+/));
  const packages = Object.keys(JSON.parse(readFileSync("package.json", "utf8")).dependencies);
  expect(packages.filter((name) => !words.has(name))).toEqual([]);
  const notices = globSync("licences/*.txt").map((path) => readFileSync(path, "utf8").trim());
  expect(notices.filter((notice) => !page.includes(notice))).toEqual([]);
});
