/**
 * Gives each agent name the string used at runtime.
 */
export enum ChatAiAgent {
  chatGpt = "microsoft",
  google = "google",
  bing = "bing",
}
