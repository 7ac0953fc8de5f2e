import { type Resolved, resolverOf } from "@/core/validator/AbstractResolver";
import { anyText, list, number, record, text } from "@/core/validator/rules";

const some = anyText.nullish();
const promptChat = record({ id: text, prompt: text, prompt_prefix: some, tag: some, level: some });
const promptPrefix = record({ id: text, prefixPrompt: some, maxHistory: number.nullish() });

class PromptChatResolver extends resolverOf(promptChat) {}
class PromptPrefixResolver extends resolverOf(promptPrefix) {}

/** Something to open a chat with. Without a level it suits everybody. */
export type PromptChat = Resolved<PromptChatResolver>;
/** How the assistant is to behave, and how many earlier messages it is told. */
export type PromptPrefix = Resolved<PromptPrefixResolver>;

export const promptChatListResolver = new (class extends resolverOf(list(promptChat)) {})();
export const promptPrefixListResolver = new (class extends resolverOf(list(promptPrefix)) {})();
