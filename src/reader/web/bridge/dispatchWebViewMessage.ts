import { z } from "zod";
import { AdapterConstants } from "@/core/enums/AdapterConstants";
import { anyText, boolean, number, record } from "@/core/validator/rules";

/** Whatever else runs in a page can write to the app too: only what the reader understands comes through. */
const rules = {
  [AdapterConstants.GET_POSITION]: record({
    x: number,
    y: number,
    width: number,
    height: number,
    content: anyText.max(5000),
    context: anyText.max(20_000),
    /** Selected by hand, not by a tap. */
    lookUp: boolean.optional(),
  }),
  [AdapterConstants.GET_TEXT_HTML]: record({
    documentText: anyText,
    /** The offset of what can be seen. */
    place: number,
    title: anyText,
    imgSrc: anyText,
  }),
  [AdapterConstants.PLAY_WORD]: record({ text: anyText.max(50_000) }),
  /** A link in an article was touched. */
  [AdapterConstants.GET_RESOURCES]: record({ url: z.url({ protocol: /^https?$/ }) }),
  [AdapterConstants.FINISH_READ_AUDIO]: z.unknown(),
  /** An article was scrolled to an offset of its text. */
  [AdapterConstants.SHOW_PLACE]: record({ place: number }),
};

type Rules = typeof rules;
export type PageMessage<Kind extends keyof Rules> = z.infer<Rules[Kind]>;
export type PageMessageHandlers = { [Kind in keyof Rules]: (data: PageMessage<Kind>) => void };

const messageRule = z.object({
  actionType: z.enum(Object.keys(rules) as (keyof Rules)[]),
  data: z.unknown(),
  secret: anyText.optional(),
});

/**
 * Hands a message of a page to its handler. Pages write all sorts of things; what is not for the reader is dropped.
 * @param secret of the article that is shown: a page that has taken its place doesn't know it
 */
export function dispatchWebViewMessage(text: string, handlers: PageMessageHandlers, secret?: string): void {
  let content: unknown;
  try {
    content = JSON.parse(text);
  } catch {
    return;
  }
  const message = messageRule.safeParse(content).data;
  if (!message || message.secret !== secret) return;
  const data = rules[message.actionType].safeParse(message.data);
  if (data.success) (handlers[message.actionType] as (checked: unknown) => void)(data.data);
}
