/** What a grade does to a term. */
export interface NextReviewData {
  nextLevel: number;
  /** When the term is due again, as views show it: "done", or a time such as "in 3 days". */
  nextReviewTime: string;
}
