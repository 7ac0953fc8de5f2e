import { cleanArticle } from "./cleanArticle";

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

test.each([
  'onclick="steal()" style="position: fixed" target="_top"',
  'href=" JavaScript:steal()"',
  'href="java&#9;script&colon;steal()"',
  'href="data:text/html,<script>steal()</script>"',
  'href="data:image/svg+xml,<svg onload=steal()>"',
])("a link loses %s", (attributes) => {
  expect(cleanArticle(`<a ${attributes}>Go</a>`)).toBe("<a>Go</a>");
});

test("a value can't break out of its attribute", () => {
  expect(cleanArticle(`<p title='" onclick="steal()'>Hi</p>`)).toBe(
    '<p title="&quot; onclick=&quot;steal()">Hi</p>',
  );
});

test("what there is to read stays as it is", () => {
  const article = `<h2 id="tea" lang="zh"><ruby>茶<rt>chá</rt></ruby> &amp; cake</h2>
    <a href="#tea">Up</a><a href="next.html?at=10:30&amp;b=2">Next</a><img src="https://a.b/tea.jpg" alt="Tea">
    <img src="data:image/png;base64,AAAA"><table><tr><td colspan="2">1 &lt; 2</td></tr></table>`;
  expect(cleanArticle(article)).toBe(article);
});
