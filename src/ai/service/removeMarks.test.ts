/*
 * Pins down what `removeMarks` takes out and what it must leave alone, in two tables. The first
 * pairs an answer with its cleaned text, and the second lists answers that have to come back
 * unchanged. The two pull against each other, so a pattern loosened for a row of one table can
 * break a row of the other.
 */
import { removeMarks } from "./removeMarks";

// In the row with `=====` and `---`, both rules vanish, but the second also takes the blank line
// above it, so one gap is left and not two.
test.each([
  [
    "## Past simple ##\n\n**Irregular** (adj): it does *not* follow the ***rule***.",
    "Past simple\n\nIrregular (adj): it does not follow the rule.",
  ],
  [
    "**Say *“went”*, not `goed`**, as [here](https://a.b/Go_(verb)) or in __un__ and re**ceive**.",
    "Say “went”, not goed, as here or in un and receive.",
  ],
  ["_She goes home every day._ Not: _go_!", "She goes home every day. Not: go!"],
  ["_Example:_ _I have eaten_\n__Dịch:__ tôi đã ăn", "Example: I have eaten\nDịch: tôi đã ăn"],
  ["| went<br>gone | `<br>` |", "| went gone | <br> |"],
  ["Title\n=====\nOne\n\n---\n\nTwo", "Title\nOne\n\nTwo"],
  ["| Now | Then |\n|:---|---:|\n| go | **went** |", "| Now | Then |\n| go | went |"],
  ["Look:\n```html\n<b>*a*</b>\n\n# no heading\n```\nDone.", "Look:\n<b>*a*</b>\n\n# no heading\nDone."],
  ["```\nan answer that was cut", "an answer that was cut"],
  ["\\_\\_\\_ \\*go", "___ *go"],
])("the marks of %j go", (answer, text) => {
  expect(removeMarks(answer)).toBe(text);
});

// A lone fence leaves no lines at all, so it comes back only through the fallback to the trimmed
// answer.
test.each([
  "1. She ____ (go) home.\n2. They __ (eat) rice, and __ (drink) tea.\n   - Begin with “Dear <name>”.",
  "Write here:\n____\n\n* one\n* two",
  "_pple and banan_, a*b*c, 5 * 3 * 2, snake_case_name, h_ll_ w_rld, “__ly” or “__”",
  "*She go home. → She goes home.",
  "[verb](irregular) > [noun]",
  "~~goed~~ went",
  "```",
])("%j stays as it is written", (answer) => {
  // Outer whitespace is trimmed from each result, so a row that starts or ends with it would fail
  // here.
  expect(removeMarks(answer)).toBe(answer);
});
