/** A store that lives as long as the app: sign-out gives it new values, never a new object. */
export abstract class ObservableStore {
  /** Takes over the values of a freshly built store of the same class. */
  abstract reset(other: this): void;
}
