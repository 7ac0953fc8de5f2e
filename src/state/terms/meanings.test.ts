/*
 * Checks when two noted meanings count as the same, across lists of senses, brackets, Vietnamese
 * tone marks and Chinese particles, and which texts a search for a meaning uses.
 */
import { isMeaningOf, listSearchTexts } from "./meanings";

test.each([
  ["Bắt  đầu ", ["khởi hành", "bắt đầu"], true],
  ["bờ sông", ["ngân hàng"], false],
  ["bắt đầu", ["bắt đầu, khởi sự (việc gì, cái gì)"], true],
  ["khởi sự; bắt đầu", ["bắt đầu"], true],
  ["món quà", ["quà, món quà"], true],
  ["đá (cuội)", ["đá"], true],
  ["đá (cuội)", ["đá (bóng)"], false],
  ["开始，着手", ["开始"], true],
  // What two explanations share besides their main part says little.
  ["a large animal, usually grey", ["a small bird, usually grey"], false],
  ["", ["bắt đầu"], false],
  // Both spellings are usual.
  ["khoẻ mạnh", ["khỏe mạnh"], true],
  ["Thuỷ thủ", ["thủy thủ"], true],
  ["bác sỹ", ["bác sĩ"], true],
  ["hoá đơn".normalize("NFD"), ["hóa đơn"], true],
  ["hòa", ["hoa"], false],
  ["漂亮", ["漂亮的"], true],
  ["快的", ["快"], true],
  ["高兴地", ["高兴的"], true],
  ["他的", ["他"], false],
  ["目的地", ["目的"], false],
])("'%s' is a meaning of %j: %s", (meaning, meanings, expected) => {
  expect(isMeaningOf(meaning, meanings)).toBe(expected);
});

// Either input is folded to "khỏe" first, so the result and its order are the same. "hoàn" and
// "toàn" end in a consonant and have no second spelling.
test.each(["khỏe hoàn toàn", "khoẻ hoàn toàn"])("a search finds %s in both spellings", (meaning) => {
  expect(listSearchTexts(meaning)).toEqual(["khỏe hoàn toàn", "khoẻ hoàn toàn"]);
});
