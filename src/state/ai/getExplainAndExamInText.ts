/** Splits an answer at the line that begins with "Example:". */
export function getExplainAndExamInText(message: string): { explain: string; exam: string } {
  const [explain = "", ...exam] = message.split(/(?:^|\n)\s*\**examples?\**\s*:\**/i);
  return { explain: explain.trim(), exam: exam.join("\n").trim() };
}
