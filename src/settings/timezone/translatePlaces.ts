/*
 * Finds translated place names for a time zone label. The label loses its UTC part, and what
 * remains is the key into the table of the current language. The places of a zone are looked up as
 * one string, not city by city, so a key must match the label's wording, commas and accents
 * exactly.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";

/** Vietnamese calls most places as they call themselves. */
const vietnamese: Readonly<Record<string, string>> = {
  "Mexico City, Guatemala": "Thành phố México, Guatemala",
  "Istanbul, Moscow, Nairobi": "Istanbul, Moskva, Nairobi",
  "Hanoi, Bangkok, Jakarta": "Hà Nội, Bangkok, Jakarta",
  "Beijing, Singapore, Perth": "Bắc Kinh, Singapore, Perth",
};

/**
 * Changing the places of a zone, or their order, means changing the key here as well; otherwise
 * the lookup gives undefined.
 */
const chinese: Readonly<Record<string, string>> = {
  "Midway, Pago Pago": "中途岛、帕果帕果",
  Honolulu: "檀香山",
  "Marquesas Islands": "马克萨斯群岛",
  Anchorage: "安克雷奇",
  "Los Angeles, Seattle": "洛杉矶、西雅图",
  "Denver, Calgary": "丹佛、卡尔加里",
  Phoenix: "菲尼克斯",
  "Chicago, Winnipeg": "芝加哥、温尼伯",
  "Mexico City, Guatemala": "墨西哥城、危地马拉",
  "New York, Toronto": "纽约、多伦多",
  "Lima, Bogotá": "利马、波哥大",
  "Halifax, Bermuda": "哈利法克斯、百慕大",
  Santiago: "圣地亚哥",
  "Caracas, La Paz": "加拉加斯、拉巴斯",
  "St. John's": "圣约翰斯",
  "São Paulo, Buenos Aires": "圣保罗、布宜诺斯艾利斯",
  "South Georgia": "南乔治亚岛",
  Azores: "亚速尔群岛",
  "Cape Verde": "佛得角",
  "London, Lisbon": "伦敦、里斯本",
  "Accra, Reykjavík": "阿克拉、雷克雅未克",
  "Berlin, Paris": "柏林、巴黎",
  "Lagos, Tunis": "拉各斯、突尼斯",
  "Athens, Helsinki": "雅典、赫尔辛基",
  Cairo: "开罗",
  Johannesburg: "约翰内斯堡",
  "Istanbul, Moscow, Nairobi": "伊斯坦布尔、莫斯科、内罗毕",
  Tehran: "德黑兰",
  "Dubai, Baku": "迪拜、巴库",
  Kabul: "喀布尔",
  "Karachi, Tashkent": "卡拉奇、塔什干",
  "Delhi, Mumbai, Colombo": "德里、孟买、科伦坡",
  Kathmandu: "加德满都",
  "Dhaka, Bishkek": "达卡、比什凯克",
  Yangon: "仰光",
  "Hanoi, Bangkok, Jakarta": "河内、曼谷、雅加达",
  "Beijing, Singapore, Perth": "北京、新加坡、珀斯",
  Eucla: "尤克拉",
  "Tokyo, Seoul": "东京、首尔",
  Adelaide: "阿德莱德",
  Darwin: "达尔文",
  "Sydney, Melbourne": "悉尼、墨尔本",
  Brisbane: "布里斯班",
  "Lord Howe Island": "豪勋爵岛",
  "Nouméa, Solomon Islands": "努美阿、所罗门群岛",
  Auckland: "奥克兰",
  Fiji: "斐济",
  "Chatham Islands": "查塔姆群岛",
  "Tonga, Samoa": "汤加、萨摩亚",
  Kiritimati: "基里蒂马蒂岛",
};

/**
 * English has no table, which is why translatePlaces has to deal with it before indexing here.
 */
const translations = { [DisplayLanguage.VI]: vietnamese, [DisplayLanguage.ZH]: chinese };

/** The places of "UTC+07:00 Hanoi, Bangkok, Jakarta" in the language of the app, where it has other names for them. */
export function translatePlaces(utcName: string): string | undefined {
  const language = getLanguage();
  // In "UTC+07:00 Hanoi, Bangkok, Jakarta" the first space is at index 9, so the slice starts at
  // 10 and leaves "Hanoi, Bangkok, Jakarta". Later spaces stay in the key.
  const places = utcName.slice(utcName.indexOf(" ") + 1);
  return language === DisplayLanguage.EN ? undefined : translations[language][places];
}
