/** Where the learner's documents are kept. */
export const DOCUMENTS = "documents/pdf";
