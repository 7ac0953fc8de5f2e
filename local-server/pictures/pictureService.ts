/*
 * Answers picture searches with drawings that this server makes itself, in the shapes the app
 * expects of several outside services. Every search gives addresses below `base`, and the route at
 * `base` draws the SVG only when such an address is opened. Uploading turns one of these addresses
 * into a file stored for the account.
 */
import { anyText, integer, record } from "@/core/validator/rules";
import {
  SearchPixabayImagesRequestResolver,
  UploadPixabayImagesRequestResolver,
} from "@/validation/requests";
import { Reply } from "../http/Reply";
import { route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { positiveInteger } from "../http/shapes";
import type { Service } from "../Service";
import { drawPicture, findMovingPictures, findPictures } from "./pictures";

const pageSize = 20;
const base = "/outside/pictures/";

export const pictureService: Service = {
  routes: {
    "GET /api/search-pixabay-images": route({
      access: "account",
      query: new SearchPixabayImagesRequestResolver().rules.query.and(record({ page: positiveInteger })),
      // Pages count from 1: page 1 takes the results 0 to 19, page 2 those from 20 to 39. A page
      // past the end has no hits.
      handle: ({ query: { q, page }, origin }) => ({
        hits: findPictures(q)
          .slice((page - 1) * pageSize, page * pageSize)
          .map(({ id, path }) => {
            const url = `${origin}${base}${path}`;
            // All three addresses are the same, since an SVG scales to any size. Both pairs of
            // measures keep the 4:3 shape in which `drawPicture` draws.
            return {
              id,
              previewURL: url,
              previewWidth: 160,
              previewHeight: 120,
              webformatURL: url,
              webformatWidth: 640,
              webformatHeight: 480,
              largeImageURL: url,
            };
          }),
      }),
    }),

    "POST /api/upload-pixabay-images": route({
      access: "account",
      body: new UploadPixabayImagesRequestResolver().rules.body,
      handle: ({ context, account, body, origin }) => ({
        urls: body.images.map(({ webformatURL }) => {
          // `URL.parse` gives null for text that is no address. The path is then empty, fails the
          // test for `base`, and the text goes back as it came.
          const path = URL.parse(webformatURL)?.pathname ?? "";
          // Only the path is compared, not the host. `/outside/pictures/mint/red-apple.svg` is cut
          // to `mint/red-apple.svg`, the form that `drawPicture` reads.
          const drawing = path.startsWith(base) ? drawPicture(path.slice(base.length)) : undefined;
          // Nothing is fetched from other servers: their pictures stay where they are.
          if (!drawing) return webformatURL;
          const file = { name: "picture.svg", type: "image/svg+xml", bytes: Buffer.from(drawing) };
          // Each image gives exactly one address, so `urls` keeps the order and length of
          // `body.images`.
          return `${origin}${context.files.saveForm(file, account).path}`;
        }),
      }),
    }),

    [`GET ${base}:path*`]: route({
      access: "anyone",
      handle: ({ params: { path = "" } }) => {
        // Undefined when the path is not a known style and a known drawing, as in
        // `mint/rabbit.svg`.
        const drawing = drawPicture(path);
        if (!drawing) throw new ServerError("GENERAL__NOT_FOUND", "There is no such picture");
        return new Reply(drawing, { "content-type": "image/svg+xml", "cache-control": "max-age=86400" });
      },
    }),

    // A page of search results, from which the app picks the addresses.
    "GET /outside/search": route({
      access: "anyone",
      query: record({ q: anyText, start: integer.default(0) }),
      // `start` counts pictures, not pages: 20 begins with the twenty-first.
      handle: ({ query: { q, start }, origin }) => {
        const pictures = findPictures(q).slice(start, start + pageSize);
        // The remote settings tell the app to find pictures with the pattern `<img src="[^"]+">`,
        // so another attribute or other quotes in this tag would hide them.
        return Reply.html(
          `<!doctype html><title>Pictures</title>${pictures.map(({ path }) => `<img src="${origin}${base}${path}">`).join("\n")}`,
        );
      },
    }),

    "GET /outside/v1/gifs/search": route({
      access: "anyone",
      query: record({ q: anyText, limit: integer.default(pageSize) }),
      handle: ({ query: { q, limit }, origin }) => ({
        data: findMovingPictures(q)
          .slice(0, limit)
          .map(({ id, path }) => ({
            id: String(id),
            images: { original: { url: `${origin}${base}${path}` } },
          })),
      }),
    }),
  },
};
