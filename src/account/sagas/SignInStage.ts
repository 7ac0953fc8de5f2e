/** The `caseMessage` of `USER__SIGNING_IN_CUSTOM`: what a signing-in learner is waiting for. */
export enum SignInStage {
  CHECKING_ACCOUNT = 0,
  OPENING_WORD_BOOK = 1,
}
