/**
 * String values that tell apart the groups a voice is chosen for.
 */
export enum TypeVoice {
  HIGH = "high",
  MEDIUM = "medium",
  LOW = "low",
  ALL = "all",
}
