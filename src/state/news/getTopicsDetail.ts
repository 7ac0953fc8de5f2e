import { z } from "zod";
import { baseConstants } from "@/core/config/baseConstants";
import { httpClient } from "@/core/request/httpClient";
import { isWebAddress } from "@/core/text/isWebAddress";
import { anyText, list, text } from "@/core/validator/rules";
import { isNewsLevel } from "./newsLevels";

interface NewsQuery {
  /** Aliases of topics and levels. */
  cateId: readonly string[];
  curPage: number;
  limit: number;
}

const optionalText = anyText.nullish().transform((value) => value ?? "");

const article = z.object({
  _id: text,
  title: text,
  // It is opened in the reader, and handed to the browser.
  url: text.refine(isWebAddress),
  author: optionalText,
  description: optionalText,
  urlToImage: optionalText,
  publishedAt: optionalText,
  content: optionalText,
  source: z
    .unknown()
    .optional()
    .transform((name) => name ?? ""),
  cate: list(anyText)
    .or(anyText.transform((only) => [only]))
    .catch([]),
});

/** A page of the news, of which only an empty one is the last; an article that is not whole is left out. Fails where the service does. */
export async function getTopicsDetail({ cateId, curPage, limit }: NewsQuery) {
  const { data } = await httpClient.request<unknown>({
    method: "get",
    url: cateId.some(isNewsLevel) ? baseConstants.news_learn_api : baseConstants.news_api,
    params: { curPage, limit, cateId },
    isPersonal: true,
  });
  const rows = z.array(z.unknown()).parse(data);
  return { news: rows.flatMap((row) => article.safeParse(row).data ?? []), isLast: rows.length === 0 };
}
