import { z } from "zod";
import { httpClient } from "../request/httpClient";
import { anyText, text } from "../validator/rules";
import { baseConstants } from "./baseConstants";
import { type SuggestedSite, webPage } from "./remoteSettingRules";

const offer = z
  .object({ name: text, previewUrl: anyText, url: webPage })
  .transform(({ name, previewUrl, url }): SuggestedSite => {
    return { alias: name.replace(/\s/g, ""), image: previewUrl, title: name, url };
  });

/** The sites that the content service offers to readers of a language. Never rejects. */
export async function getFavoriteSiteByLang(
  languageCode: string,
): Promise<SuggestedSite[] | { error: true }> {
  try {
    const { data } = await httpClient.request<unknown>({
      method: "get",
      url: baseConstants.favoritedSiteUrl,
      params: { lang: languageCode, _limit: baseConstants.favoritedSiteLimit },
      timeout: 5000,
    });
    // One wrong entry does not take the others with it.
    return z
      .array(z.unknown())
      .parse(data)
      .flatMap((entry) => offer.safeParse(entry).data ?? []);
  } catch {
    return { error: true };
  }
}
