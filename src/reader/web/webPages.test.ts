/*
 * Checks the way of a web page into the reader: from typed text to an address, from page messages
 * to handlers, and from raw HTML to an article and the page built around it. Tests that need the
 * page parser run a small script in a child Node process and read its printed output. The time
 * limits guard against parsing whose cost explodes on hostile or broken markup.
 */
import { execFileSync } from "node:child_process";
import { Theme } from "@/core/enums/Theme";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Article } from "../article/Article";
import { getArticleContent } from "../article/getArticleContent";
import { dispatchWebViewMessage } from "./bridge/dispatchWebViewMessage";
import { toAddress } from "./toAddress";

// There is no expect, because execFileSync throws when the script exits with an error, and that
// fails the test.
test("the script that the app hands to pages is the one in the source", () => {
  execFileSync("node", ["scripts/build-page-script.mjs", "--check"]);
});

// A string must match the whole address, a pattern only its end, which leaves the search host
// open. "example.com/news" gains both https and www, while "simple.wikipedia.org/wiki/Cat" already
// has a subdomain and gains only https. "is 3.5 a lot?" has a dot but is still searched for, and
// so is a javascript: address, which must not be opened.
test.each([
  ["https://Example.com/A?b=c", "https://Example.com/A?b=c"],
  ["example.com/news", "https://www.example.com/news"],
  ["http://www.example", "http://www.example"],
  ["www.example.com", "https://www.example.com"],
  ["simple.wikipedia.org/wiki/Cat", "https://simple.wikipedia.org/wiki/Cat"],
  ["example.com/a.b.html", "https://www.example.com/a.b.html"],
  ["slow  news", /\/search\?q=slow\+\+news$/],
  ["is 3.5 a lot?", /\/search\?q=is\+3\.5\+a\+lot%3F$/],
  ["javascript:alert(1)", /\/search\?q=javascript%3Aalert%281%29$/],
])("what is typed as an address opens the right page: %s", (typed, address) => {
  expect(toAddress(typed)).toEqual(typeof address === "string" ? address : expect.stringMatching(address));
});

test("only messages that the reader understands come through from a page", () => {
  // All handlers write to this one list, so a message that slips through shows up whichever action
  // it reached.
  const heard: unknown[] = [];
  const hear = (data: unknown) => heard.push(data);
  // Strings go out as they are, so that "no JSON" really fails to parse; null becomes the text
  // "null", which is valid JSON but no message.
  const send = (message: unknown) =>
    dispatchWebViewMessage(typeof message === "string" ? message : JSON.stringify(message), {
      GET_POSITION: hear,
      GET_TEXT_HTML: hear,
      PLAY_WORD: hear,
      GET_RESOURCES: hear,
      FINISH_READ_AUDIO: hear,
      SHOW_PLACE: hear,
    });
  const word = { x: 1, y: 2, width: 3, height: 4, content: "cat", context: "A cat." };
  // "toString" is the subtle one: every plain object inherits a function of that name, so a bare
  // lookup in the handler table would find something to call. The GET_POSITION case differs from
  // the valid word only in x, which pins the refusal to that field.
  for (const wrong of [
    "no JSON",
    null,
    { type: "webpackOk" },
    { actionType: "toString", data: {} },
    { actionType: "GET_POSITION", data: { ...word, x: null } },
    { actionType: "GET_RESOURCES", data: { url: "javascript:alert(1)" } },
  ])
    send(wrong);
  expect(heard).toEqual([]);
  send({ actionType: "GET_POSITION", data: word });
  send({ actionType: "GET_RESOURCES", data: { url: "https://example.com/" } });
  expect(heard).toEqual([word, { url: "https://example.com/" }]);
});

/** Jest can't load the parser of pages, plain Node can. */
function extractArticles(...pages: string[]): (Article | null)[] {
  // JSON.stringify turns the pages into a literal, so their quotes and line breaks survive inside
  // the script. The relative import starts from the working directory, so the tests have to run
  // from the project's root.
  const script = `
    const { load } = await import("./scripts/run.mjs");
    const { extractArticle } = await load("src/reader/article/extractArticle.ts");
    const articles = ${JSON.stringify(pages)}.map((html) => extractArticle(html, "https://a.b/cats"));
    console.log(JSON.stringify(await Promise.all(articles)));`;
  // The whole output is parsed, so the child may print nothing but the one line of JSON.
  return JSON.parse(execFileSync("node", ["--input-type=module", "--eval", script], { encoding: "utf8" }));
}

/**
 * 75 characters eight times, so 600 in all, ending in a space.
 */
const paragraph = "A cat sleeps for most of the day, because hunting takes a lot of strength. ".repeat(8);

test("the article of a page is taken out of it, and its templates are left behind", () => {
  const html = `<html><head><title>Cats</title><meta property="og:image" content="https://a.b/cat.jpg"></head>
    <body><nav><a href="/">Home</a></nav><article><p>${paragraph}{{ advert.text }}</p><p><a href="/dogs">${paragraph.slice(0, 30)}</a>${paragraph}</p></article></body></html>`;
  const short = `<!doctype html><title>Dogs</title><main><p>${paragraph}</p></main>`;
  const arabic = `<html lang="ar" dir="rtl"><body><article><p>${"شربنا الماء من النهر. ".repeat(30)}</p></article></body></html>`;
  // Promise.all keeps the order of the pages, so the results can be taken apart by position; the
  // last two inputs hold no text and land in others.
  const [article, bare, fromRight, ...others] = extractArticles(
    html,
    short,
    arabic,
    "  ",
    "<html><body></body></html>",
  );
  // Language and direction stood on the html element, which is not part of the content, so a
  // wrapper has to carry them.
  expect(fromRight?.content).toMatch(/^<div dir="rtl" lang="ar">/);
  expect(bare).toMatchObject({ title: "Dogs", content: expect.stringContaining("A cat sleeps") });
  expect(article).toMatchObject({ title: "Cats", url: "https://a.b/cats", image: "https://a.b/cat.jpg" });
  expect(article?.content).toContain("A cat sleeps");
  expect(article?.content).toContain('href="https://a.b/dogs"');
  expect(article?.content).not.toMatch(/advert|Home/);
  expect(others).toEqual([null, null]);
});

test("an article's page gets its title as a heading, and neither title nor address becomes markup", () => {
  const article = { title: 'Cats & "dogs"', content: "<p>Hi</p>", url: 'https://a.b/"><script>', image: "" };
  const page = getArticleContent(article, "start()", "secret", getPalette(Theme.LIGHT));
  // The one script is the page's own. A second would mean that the address had closed its
  // attribute and opened a tag.
  expect(page.match(/<script/g)).toHaveLength(1);
  expect(page).toContain("<h1>Cats &amp; &quot;dogs&quot;</h1>");
  // Content that brings its own h1 gets no second heading from the title.
  const titled = { ...article, content: '<h1 class="a">Own</h1>' };
  expect(getArticleContent(titled, "", "secret", getPalette(Theme.LIGHT))).not.toContain("<h1>Cats");
});

test("a page that only begins titles holds nobody up", () => {
  // None of these tags is ever completed with its closing part, so a search that runs to the end
  // from each of 60,000 starts would take quadratic time. The clock starts after the parser is
  // loaded, which keeps the start of Node out of the measure.
  const script = `
    const { load } = await import("./scripts/run.mjs");
    const { parsePage } = await load("src/reader/article/parsePage.ts");
    const start = performance.now();
    for (const tag of ["<title", "<title>", "<html "]) await parsePage(tag.repeat(60_000), "https://a.b/");
    console.log(performance.now() - start);`;
  const time = execFileSync("node", ["--input-type=module", "--eval", script], { encoding: "utf8" });
  expect(Number(time)).toBeLessThan(5000);
});

test.each(["div", "b", "span", "table"])("a page of thousands of nested <%s> holds nobody up", (tag) => {
  // A table needs its row and cell, because HTML parsers move content that stands directly in a
  // table out of it.
  const [start, end] =
    tag === "table" ? ["<table><tr><td>", "</td></tr></table>"] : [`<${tag}>`, `</${tag}>`];
  // The nesting is repeated inside the child, which keeps the script argument short.
  const script = `
    const { load } = await import("./scripts/run.mjs");
    const { extractArticle } = await load("src/reader/article/extractArticle.ts");
    const page = ${JSON.stringify(start)}.repeat(3000) + ${JSON.stringify(`<p>${paragraph}</p><p>Last</p>`)} + ${JSON.stringify(end)}.repeat(3000);
    const start = performance.now();
    const { content } = await extractArticle("<body>" + page + "</body>", "https://a.b/");
    console.log(JSON.stringify({ time: performance.now() - start, text: content.replace(/<[^>]*>/g, "") }));`;
  const { time, text } = JSON.parse(
    execFileSync("node", ["--input-type=module", "--eval", script], { encoding: "utf8" }),
  );
  expect(time).toBeLessThan(5000);
  // The paragraph ends in a space of its own, so two spaces are expected before "Last": the blocks
  // must stay apart once the tags are removed.
  expect(text).toContain(`${paragraph} Last`);
});
