/**
 * A switch kept as text: "Off" is truthy, so compare with the member.
 */
export enum TransFirst {
  Off = "Off",
  On = "On",
}
