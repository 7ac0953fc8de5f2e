export interface Language {
  code: string;
  /** In English. */
  name: string;
  /** As its speakers write it. */
  globalName: string;
  /** Where it is the first language of most people; the first one gives the flag. */
  countryCodes: readonly string[];
}

const language = (code: string, name: string, globalName: string, countries: string): Language => ({
  code,
  name,
  globalName,
  countryCodes: countries.split(" "),
});

/** The languages that learners can choose as their own. */
export const languageTable: readonly Language[] = [
  language("en", "English", "English", "US GB AU CA NZ IE ZA SG NG GH JM TT"),
  language("vi", "Vietnamese", "Tiếng Việt", "VN"),
  language("zh", "Chinese", "中文", "CN TW HK MO"),
  language("ar", "Arabic", "العربية", "SA AE EG IQ JO KW LB LY MA OM QA SD SY TN YE DZ BH PS"),
  language("bg", "Bulgarian", "Български", "BG"),
  language("bn", "Bengali", "বাংলা", "BD"),
  language("cs", "Czech", "Čeština", "CZ"),
  language("da", "Danish", "Dansk", "DK"),
  language("de", "German", "Deutsch", "DE AT CH LI"),
  language("el", "Greek", "Ελληνικά", "GR CY"),
  language("es", "Spanish", "Español", "ES MX AR BO CL CO CR CU DO EC GT HN NI PA PE PR PY SV UY VE"),
  language("fa", "Persian", "فارسی", "IR"),
  language("fi", "Finnish", "Suomi", "FI"),
  language("fr", "French", "Français", "FR BE LU MC SN CI CM ML NE"),
  language("he", "Hebrew", "עברית", "IL"),
  language("hi", "Hindi", "हिन्दी", "IN"),
  language("hr", "Croatian", "Hrvatski", "HR"),
  language("hu", "Hungarian", "Magyar", "HU"),
  language("id", "Indonesian", "Bahasa Indonesia", "ID"),
  language("it", "Italian", "Italiano", "IT SM VA"),
  language("ja", "Japanese", "日本語", "JP"),
  language("km", "Khmer", "ខ្មែរ", "KH"),
  language("ko", "Korean", "한국어", "KR KP"),
  language("lo", "Lao", "ລາວ", "LA"),
  language("ms", "Malay", "Bahasa Melayu", "MY BN"),
  language("my", "Burmese", "မြန်မာ", "MM"),
  language("nl", "Dutch", "Nederlands", "NL SR"),
  language("no", "Norwegian", "Norsk", "NO"),
  language("pl", "Polish", "Polski", "PL"),
  language("pt", "Portuguese", "Português", "BR PT AO MZ"),
  language("ro", "Romanian", "Română", "RO MD"),
  language("ru", "Russian", "Русский", "RU BY"),
  language("sk", "Slovak", "Slovenčina", "SK"),
  language("sv", "Swedish", "Svenska", "SE"),
  language("th", "Thai", "ไทย", "TH"),
  language("tl", "Filipino", "Filipino", "PH"),
  language("tr", "Turkish", "Türkçe", "TR"),
  language("uk", "Ukrainian", "Українська", "UA"),
  language("ur", "Urdu", "اردو", "PK"),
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

export const mapLangCodeToGetApi: Readonly<Record<string, string>> = { zh: "zh-CN", he: "iw" };

/** The app's code of a language that the device or a translation service names. */
export const covertLangGgToWend = (code: string): string =>
  mapLangGgToWend[code] ?? code.split(/[-_]/, 1)[0] ?? code;
