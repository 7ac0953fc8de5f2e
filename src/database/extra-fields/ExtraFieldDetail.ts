import type { Rule } from "@/core/validator/rules";

interface ExtraFieldParam {
  description: string;
  rule: Rule;
  /** The value is a word of the learned language, which may be read aloud. */
  isSpeakable: boolean;
}

interface ExtraFieldShortcode {
  value: string;
  /** Where the caret goes within the inserted text; without it the caret stays. */
  cursor?: number;
}

/** A function gives a text that follows the display language. */
type DisplayText = string | (() => string);
const read = (text: DisplayText): string => (typeof text === "string" ? text : text());

interface ExtraFieldOptions {
  name: DisplayText;
  description: DisplayText;
  kind: "term" | "definition";
  targetLanguageCodes?: "any" | readonly string[];
  parseDirection?: "left" | "right";
  hide?: boolean;
  hideEdit?: boolean;
  params: readonly ExtraFieldParam[];
  keyName?: string;
}

/**
 * One kind of field in the text of a term or a definition. A named field is written "[ipa: x]", a bare one, which
 * has no template name, "[x]".
 */
export class ExtraFieldDetail {
  readonly kind: "term" | "definition";
  readonly targetLanguageCodes: "any" | readonly string[];
  readonly parseDirection: "left" | "right";
  /** Not listed among the fields that a learner sees. */
  readonly hide: boolean;
  readonly hideEdit: boolean;
  readonly params: readonly ExtraFieldParam[];
  readonly keyName: string | undefined;
  readonly shortcodes: readonly ExtraFieldShortcode[];
  private readonly texts: { name: DisplayText; description: DisplayText };

  constructor(
    readonly templateName: string | undefined,
    options: ExtraFieldOptions,
    shortcodes?: readonly ExtraFieldShortcode[],
  ) {
    this.texts = { name: options.name, description: options.description };
    this.kind = options.kind;
    this.targetLanguageCodes = options.targetLanguageCodes ?? "any";
    this.parseDirection = options.parseDirection ?? "right";
    this.hide = options.hide ?? false;
    this.hideEdit = options.hideEdit ?? false;
    this.params = options.params;
    this.keyName = options.keyName;
    const template = `[${templateName}: ]`;
    this.shortcodes = shortcodes ?? [{ value: template, cursor: template.length - 1 }];
  }

  get name(): string {
    return read(this.texts.name);
  }

  get description(): string {
    return read(this.texts.description);
  }

  /** The values in the text between a field's brackets; undefined when it is no valid field of this kind. */
  parse(innerText: string, keepSpacing = false, isSingleValue = false): string[] | undefined {
    if (!this.isValidTemplate(innerText)) return undefined;
    const text = this.stripTemplate(innerText, keepSpacing);
    const values = isSingleValue ? [text] : text.split("|");
    return this.areValuesValid(values) ? values : undefined;
  }

  isValidTemplate(innerText: string): boolean {
    return this.templateName === undefined || innerText.startsWith(`${this.templateName}:`);
  }

  stripTemplate(innerText: string, keepSpacing: boolean): string {
    const text = this.templateName === undefined ? innerText : innerText.replace(`${this.templateName}:`, "");
    return keepSpacing ? text.replace(/^\s/, "") : text.trim();
  }

  areValuesValid(values: readonly string[]): boolean {
    return (
      values.length <= this.params.length &&
      values.every((value, index) => this.params[index]!.rule.safeParse(value).success)
    );
  }
}
