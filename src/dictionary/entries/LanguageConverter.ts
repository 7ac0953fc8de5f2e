import { assertExists } from "@/core/utils/assertExists";

/** Names languages by their codes, from the table of names that it is given. */
export class LanguageConverter {
  constructor(private readonly names: Readonly<Record<string, string>>) {}

  convertToLanguageName(code: string): string {
    return assertExists(this.names[code], "convertToLanguageName error");
  }
}
