/*
 * Serves each entry of `pages` as an HTML page under its own path, plus one icon from the public
 * folder. The routes are built once, when the module loads, while `draw` builds the HTML anew for
 * each request.
 */
import { statSync } from "node:fs";
import { resolve } from "node:path";
import { fileReply } from "../http/fileReply";
import { Reply } from "../http/Reply";
import { type Routes, route } from "../http/Route";
import type { Service } from "../Service";
import { type Page, pages } from "./texts";

// The picture of word books that have none of their own.
const iconPath = "/images/icons/favicon-96x96.png";

const style = `
  :root { color-scheme: light dark }
  body { font: 1.0625rem/1.6 "Be Vietnam Pro", system-ui, sans-serif; max-width: 36rem; margin: 0 auto;
    padding: 3rem 1rem; color: #1c2138; background: #f7f5f0 }
  h1 { font-size: 1.875rem; line-height: 1.3 }
  li { margin: .5rem 0 }
  @media (prefers-color-scheme: dark) { body { color: #f2f0ea; background: #171717 } }`;

/** The web pages that the app opens. */
export const pageService: Service = {
  routes: {
    ...Object.fromEntries(
      Object.entries(pages).map(([path, page]): [string, Routes[string]] => [
        `GET ${path}`,
        route({ access: "anyone", handle: () => Reply.html(draw(page)) }),
      ]),
    ),
    [`GET ${iconPath}`]: route({
      access: "anyone",
      handle: ({ headers }) => {
        // The path is resolved against the working directory, so the server has to start in the
        // folder that holds `public`. `statSync` throws if the file is not there.
        const file = resolve(`public${iconPath}`);
        return fileReply(file, statSync(file), headers);
      },
    }),
  },
};

/**
 * Titles and texts go in as HTML, so a `<` or `&` meant as a character has to be written as an
 * entity in the texts.
 */
function draw({ language, title, content }: Page): string {
  const parts = content.map((part) =>
    typeof part === "string"
      ? `<p>${part}</p>`
      : `<ul>${part.map((item) => `<li>${item}</li>`).join("")}</ul>`,
  );
  return `<!doctype html><html lang="${language}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${title}</title>
<style>${style}</style><h1>${title}</h1>${parts.join("\n")}</html>`;
}
