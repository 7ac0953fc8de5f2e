/*
 * Checks how the word class input writes a stored short form out as a word and reads typed words
 * back. The small `Editor` holds the field values in state as a form would, so each typed text
 * goes through `update` and comes back as the next `value`.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { setLanguage } from "@/core/strings/currentLanguage";
import { DefinitionExtraFieldDetails } from "@/database/extra-fields/DefinitionExtraFieldDetails";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { readFieldValues } from "@/database/extra-fields/fieldValues";
import { ExtraFieldEditor } from "./ExtraFieldEditor";

jest.mock("@expo/vector-icons/Feather", () => "Feather");

const noop = () => {};

// The language is shared by all tests here, so the Vietnamese one would otherwise carry over to
// the next.
afterEach(() => setLanguage(DisplayLanguage.EN));

function Editor({ meaning }: { meaning: string }) {
  const { extraFields } = new DefinitionExtraFieldParser().parse(meaning);
  // Only the first render takes these values: a later one with the same `meaning` keeps what was
  // typed, which the second test relies on.
  const [values, setValues] = useState(readFieldValues(meaning, DefinitionExtraFieldDetails, extraFields));
  return (
    <ExtraFieldEditor
      details={DefinitionExtraFieldDetails}
      values={values}
      update={(name, value) => setValues({ ...values, [name]: [value] })}
      remove={noop}
      changeImage={noop}
      takeFocus={() => false}
    />
  );
}

test("a word class is written out, but stays as it is typed", async () => {
  await render(<Editor meaning="[n] dog" />);
  // The pattern matches any text that isn't empty, so the one input is found again whatever it
  // holds by then.
  const type = (text: string) => fireEvent.changeText(screen.getByDisplayValue(/./), text);
  expect(screen.getByDisplayValue("noun")).toBeTruthy();
  await type("no");
  await type("n");
  // Typed text and value are now both "n", so it isn't written out; at the start nothing had been
  // typed, and the same "n" showed as "noun".
  expect(screen.getByDisplayValue("n")).toBeTruthy();
});

test("a word class that was typed in one language is known in the others", async () => {
  setLanguage(DisplayLanguage.VI);
  const { rerender } = await render(<Editor meaning="[n] dog" />);
  await fireEvent.changeText(screen.getByDisplayValue("danh từ"), "Động từ");
  expect(screen.getByDisplayValue("động từ")).toBeTruthy();
  setLanguage(DisplayLanguage.EN);
  // The new render reads the stored value in the new language, so the word typed in Vietnamese
  // shows as "verb".
  await rerender(<Editor meaning="[n] dog" />);
  expect(screen.getByDisplayValue("verb")).toBeTruthy();
});
