/** Tokens and keys, encrypted at rest. */
export interface SecureStorage {
  get(key: string): Promise<string | null>;
  /** What `moves` comes along when the learner sets up a new phone from this one. */
  set(key: string, value: string, moves?: boolean): Promise<void>;
  delete(key: string): Promise<void>;
}
