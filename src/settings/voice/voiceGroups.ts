/*
 * Ties each voice group to the setting that holds its voice. ALL and LOW share one entry, so a
 * choice for either holds for both.
 */
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { VoiceDelegate } from "@/state/settings/VoiceDelegate";

export enum TypeVoice {
  HIGH = "high",
  MEDIUM = "medium",
  LOW = "low",
  ALL = "all",
}

/**
 * Both members must refer to the same setting: the picker saves under dataName and compares a new
 * choice with getCurrent.
 */
interface VoiceGroup {
  dataName: SetExtraDataName;
  getCurrent(voiceDelegate: VoiceDelegate): string;
}

const reading: VoiceGroup = {
  dataName: SetExtraDataName.SET_VOICE_READER,
  getCurrent: (voiceDelegate) => voiceDelegate.getCurrentSettings(),
};

/** Where the voice of each group is stored. */
export const voiceGroups: Readonly<Record<TypeVoice, VoiceGroup>> = {
  [TypeVoice.ALL]: reading,
  [TypeVoice.LOW]: reading,
  [TypeVoice.HIGH]: {
    dataName: SetExtraDataName.SET_VOICE_HIGH,
    getCurrent: (voiceDelegate) => voiceDelegate.getCurrentVoiceHighSettings(),
  },
  [TypeVoice.MEDIUM]: {
    dataName: SetExtraDataName.SET_VOICE_MEDIUM,
    getCurrent: (voiceDelegate) => voiceDelegate.getCurrentVoiceMediumSettings(),
  },
};
