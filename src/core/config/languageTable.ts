/**
 * Holds the languages that learners can choose and turns the codes of others into the app's own.
 * Each row of the table goes through a small builder, which splits one text of country codes into
 * a list. A code from outside is first looked up whole among the exceptions, and otherwise cut at
 * its first hyphen or underscore, so "zh-TW" gives "zh" by the map and "en-US" gives "en" by the
 * cut. A second map leads the other way, for codes that a service spells differently.
 */
export interface Language {
  /**
   * The app's own code, in lower case. The values of mapLangGgToWend have to be codes that occur
   * here.
   */
  code: string;
  /** In English. */
  name: string;
  /**
   * In Vietnamese, such as "Tiếng Anh" for English.
   */
  vi: string;
  /**
   * In Chinese, such as "英语" for English.
   */
  zh: string;
  /** As its speakers write it. */
  globalName: string;
  /** Where it is the first language of most people; the first one gives the flag. */
  countryCodes: readonly string[];
}

/**
 * All six arguments are strings, so the compiler does not notice when two of them change places.
 * The countries must be separated by exactly one space: "DE AT CH LI" gives four codes with DE
 * first, while a double space would add an empty code.
 */
const language = (
  code: string,
  name: string,
  vi: string,
  zh: string,
  globalName: string,
  countries: string,
): Language => ({
  code,
  name,
  vi,
  zh,
  globalName,
  countryCodes: countries.split(" "),
});

/** The languages that learners can choose as their own. */
export const languageTable: readonly Language[] = [
  language("en", "English", "Tiếng Anh", "英语", "English", "US GB AU CA NZ IE ZA SG NG GH JM TT"),
  language("vi", "Vietnamese", "Tiếng Việt", "越南语", "Tiếng Việt", "VN"),
  language("zh", "Chinese", "Tiếng Trung", "中文", "中文", "CN TW HK MO"),
  language(
    "ar",
    "Arabic",
    "Tiếng Ả Rập",
    "阿拉伯语",
    "العربية",
    "SA AE EG IQ JO KW LB LY MA OM QA SD SY TN YE DZ BH PS",
  ),
  language("bg", "Bulgarian", "Tiếng Bulgaria", "保加利亚语", "Български", "BG"),
  language("bn", "Bengali", "Tiếng Bengal", "孟加拉语", "বাংলা", "BD"),
  language("cs", "Czech", "Tiếng Séc", "捷克语", "Čeština", "CZ"),
  language("da", "Danish", "Tiếng Đan Mạch", "丹麦语", "Dansk", "DK"),
  language("de", "German", "Tiếng Đức", "德语", "Deutsch", "DE AT CH LI"),
  language("el", "Greek", "Tiếng Hy Lạp", "希腊语", "Ελληνικά", "GR CY"),
  language(
    "es",
    "Spanish",
    "Tiếng Tây Ban Nha",
    "西班牙语",
    "Español",
    "ES MX AR BO CL CO CR CU DO EC GT HN NI PA PE PR PY SV UY VE",
  ),
  language("fa", "Persian", "Tiếng Ba Tư", "波斯语", "فارسی", "IR"),
  language("fi", "Finnish", "Tiếng Phần Lan", "芬兰语", "Suomi", "FI"),
  language("fr", "French", "Tiếng Pháp", "法语", "Français", "FR BE LU MC SN CI CM ML NE"),
  language("he", "Hebrew", "Tiếng Do Thái", "希伯来语", "עברית", "IL"),
  language("hi", "Hindi", "Tiếng Hindi", "印地语", "हिन्दी", "IN"),
  language("hr", "Croatian", "Tiếng Croatia", "克罗地亚语", "Hrvatski", "HR"),
  language("hu", "Hungarian", "Tiếng Hungary", "匈牙利语", "Magyar", "HU"),
  language("id", "Indonesian", "Tiếng Indonesia", "印尼语", "Bahasa Indonesia", "ID"),
  language("it", "Italian", "Tiếng Ý", "意大利语", "Italiano", "IT SM VA"),
  language("ja", "Japanese", "Tiếng Nhật", "日语", "日本語", "JP"),
  language("km", "Khmer", "Tiếng Khmer", "高棉语", "ខ្មែរ", "KH"),
  language("ko", "Korean", "Tiếng Hàn", "韩语", "한국어", "KR KP"),
  language("lo", "Lao", "Tiếng Lào", "老挝语", "ລາວ", "LA"),
  language("ms", "Malay", "Tiếng Mã Lai", "马来语", "Bahasa Melayu", "MY BN"),
  language("my", "Burmese", "Tiếng Miến Điện", "缅甸语", "မြန်မာ", "MM"),
  language("nl", "Dutch", "Tiếng Hà Lan", "荷兰语", "Nederlands", "NL SR"),
  language("no", "Norwegian", "Tiếng Na Uy", "挪威语", "Norsk", "NO"),
  language("pl", "Polish", "Tiếng Ba Lan", "波兰语", "Polski", "PL"),
  language("pt", "Portuguese", "Tiếng Bồ Đào Nha", "葡萄牙语", "Português", "BR PT AO MZ"),
  language("ro", "Romanian", "Tiếng Romania", "罗马尼亚语", "Română", "RO MD"),
  language("ru", "Russian", "Tiếng Nga", "俄语", "Русский", "RU BY"),
  language("sk", "Slovak", "Tiếng Slovakia", "斯洛伐克语", "Slovenčina", "SK"),
  language("sv", "Swedish", "Tiếng Thụy Điển", "瑞典语", "Svenska", "SE"),
  language("th", "Thai", "Tiếng Thái", "泰语", "ไทย", "TH"),
  language("tl", "Filipino", "Tiếng Philippines", "菲律宾语", "Filipino", "PH"),
  language("tr", "Turkish", "Tiếng Thổ Nhĩ Kỳ", "土耳其语", "Türkçe", "TR"),
  language("uk", "Ukrainian", "Tiếng Ukraina", "乌克兰语", "Українська", "UA"),
  language("ur", "Urdu", "Tiếng Urdu", "乌尔都语", "اردو", "PK"),
];

/** What translation services call some of the app's languages. */
export const mapLangGgToWend: Readonly<Record<string, string>> = {
  "zh-CN": "zh",
  "zh-TW": "zh",
  iw: "he",
  fil: "tl",
  nb: "no",
  in: "id",
};

/**
 * Not the full inverse of mapLangGgToWend: "zh-TW" comes in as "zh", but "zh" goes out as "zh-CN".
 * Other codes have no entry, so a lookup gives undefined for them and needs a fallback.
 */
export const mapLangCodeToGetApi: Readonly<Record<string, string>> = { zh: "zh-CN", he: "iw" };

/** The app's code of a language that the device or a translation service names. */
export const covertLangGgToWend = (code: string): string =>
  mapLangGgToWend[code] ?? code.split(/[-_]/, 1)[0] ?? code;
