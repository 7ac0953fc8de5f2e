/*
 * Builds details for fields that hold a single text parameter. Hidden fields run through the term
 * factory with defaults that the caller's options can replace, since those are spread last.
 */
import { text } from "@/core/validator/rules";
import { ExtraFieldDetail } from "./ExtraFieldDetail";

type Options = Omit<ConstructorParameters<typeof ExtraFieldDetail>[1], "kind" | "params">;
interface Value {
  value?: string;
  isSpeakable?: boolean;
}

/**
 * The kind is fixed first, so both factories share this body. Value and isSpeakable are taken out
 * of the options and describe the one parameter, as "text" and not speakable if left out.
 */
const createNamed =
  (kind: "term" | "definition") =>
  (templateName: string, { value = "text", isSpeakable = false, ...options }: Options & Value) =>
    new ExtraFieldDetail(templateName, {
      ...options,
      kind,
      params: [{ description: value, rule: text, isSpeakable }],
    });

export const createTermField = createNamed("term");
export const createDefinitionField = createNamed("definition");

/** A field in which the app keeps something for itself. Learners never see its name. */
export const createHiddenField = (templateName: string, options: Partial<Options> & Value = {}) =>
  createTermField(templateName, {
    name: templateName,
    description: "",
    value: templateName,
    hide: true,
    hideEdit: true,
    ...options,
  });

export const createStartTime = () =>
  createHiddenField("startTime", { name: "Start Time", keyName: "startTime" });
export const createEndTime = () => createHiddenField("endTime", { name: "End Time", keyName: "endTime" });
