/*
 * Feeds hostile and ordinary HTML to the cleaner and to the removal of templates, and compares the
 * exact text that comes out. Harmful parts must vanish without touching their neighbours, readable
 * parts must come through unchanged, and neither function may slow down on input made to be slow.
 */
import { cleanArticle } from "./cleanArticle";
import { removeTemplates } from "./extractArticle";

test.each([
  '<meta http-equiv="refresh" content="1;url=https://evil.example">',
  '<base href="https://evil.example"><link rel="stylesheet" href="https://evil.example/a.css">',
  "<SCRIPT>steal()</SCRIPT><style>p { display: none }</style>",
  '<iframe srcdoc="<script>steal()</script>"></iframe><object data="a.swf"></object><embed src="a.swf">',
  '<form action="https://evil.example"><input name="password"></form>',
  '<svg onload="steal()"><set attributeName="href" to="javascript:steal()"/></svg>',
  '<map><area href="https://evil.example"></map><!-- <script>steal()</script> -->',
])("nothing is left of %s", (hostile) => {
  expect(cleanArticle(`<p>Before</p>${hostile}<p>After</p>`)).toBe("<p>Before</p><p>After</p>");
});

// Entities are decoded before the address is judged: "java&#9;script&colon;" turns into a scheme
// with a tab in it, and is refused. Pictures as "data:" addresses are for `img` alone, so a link
// loses them too.
test.each([
  'onclick="steal()" style="position: fixed" target="_top"',
  'href=" JavaScript:steal()"',
  'href="java&#9;script&colon;steal()"',
  'href="data:text/html,<script>steal()</script>"',
  'href="data:image/svg+xml,<svg onload=steal()>"',
])("a link loses %s", (attributes) => {
  expect(cleanArticle(`<a ${attributes}>Go</a>`)).toBe("<a>Go</a>");
});

// The single-quoted value is written back in double quotes, so those inside it have to become
// entities.
test("a value can't break out of its attribute", () => {
  expect(cleanArticle(`<p title='" onclick="steal()'>Hi</p>`)).toBe(
    '<p title="&quot; onclick=&quot;steal()">Hi</p>',
  );
});

test("what there is to read stays as it is", () => {
  // The colon in "at=10:30" follows a question mark and so makes no scheme; the address counts as
  // relative and stays.
  const article = `<h2 id="tea" lang="zh"><ruby>茶<rt>chá</rt></ruby> &amp; cake</h2>
    <a href="#tea">Up</a><a href="next.html?at=10:30&amp;b=2">Next</a><img src="https://a.b/tea.jpg" alt="Tea">
    <img src="data:image/png;base64,AAAA"><table><tr><td colspan="2">1 &lt; 2</td></tr></table>`;
  expect(cleanArticle(article)).toBe(article);
});

test("a hostile article holds nobody up", () => {
  const start = performance.now();
  // One tag with thirty thousand attributes, whose quotes don't pair up as they should.
  const attributes = 'a=b="c '.repeat(30_000);
  expect(cleanArticle(`<p ${attributes}" title="Tea">Hi</p>`)).toContain(">Hi</p>");
  // None of these ever gets the end it looks for in full: no "}" at all, or never two in a row.
  // Searching the rest of the text anew at each brace would take far too long.
  for (const braces of ["{", "{{", "{{}"]) removeTemplates(braces.repeat(100_000));
  expect(performance.now() - start).toBeLessThan(3000);
});

// Single and double braces go when they close on their own line. Inside `code` and `pre` they
// stay, and removal starts again after the closing tag, as with "{x}". A pair that spans two lines
// stays as well.
test.each([
  ["<p>A {{ advert.text }}cat {name}sleeps.</p>", "<p>A cat sleeps.</p>"],
  [
    "<p>Use <code>{s}</code>{x} here</p><pre>if {\n}</pre>{y}",
    "<p>Use <code>{s}</code> here</p><pre>if {\n}</pre>",
  ],
  ["<p>{ a\nb }</p>", "<p>{ a\nb }</p>"],
])("templates are left behind, but not the braces of a piece of code: %s", (html, rest) =>
  expect(removeTemplates(html)).toBe(rest),
);
