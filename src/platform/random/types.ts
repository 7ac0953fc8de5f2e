/** Randomness that nobody can foresee. */
export interface Random {
  getBytes(length: number): Uint8Array<ArrayBuffer>;
  /** A new version 4 UUID, in small letters. */
  uuid(): string;
}
