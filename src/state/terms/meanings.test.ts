import { isMeaningOf } from "./meanings";

test.each([
  ["Bắt  đầu ", ["khởi hành", "bắt đầu"], true],
  ["bờ sông", ["ngân hàng"], false],
  ["bắt đầu", ["bắt đầu, khởi sự (việc gì, cái gì)"], true],
  ["khởi sự; bắt đầu", ["bắt đầu"], true],
  ["đá (cuội)", ["đá"], true],
  ["đá (cuội)", ["đá (bóng)"], false],
  ["开始，着手", ["开始"], true],
  // What two explanations share besides their main part says little.
  ["a large animal, usually grey", ["a small bird, usually grey"], false],
  ["", ["bắt đầu"], false],
])("'%s' is a meaning of %j: %s", (meaning, meanings, expected) => {
  expect(isMeaningOf(meaning, meanings)).toBe(expected);
});
