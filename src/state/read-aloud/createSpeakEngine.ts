/*
 * Picks who reads aloud: the automatic engine for `ONLINE_VOICE`, otherwise the device's voice of
 * the given name.
 */
import { ONLINE_VOICE } from "../settings/VoiceDelegate";
import { NativeTtsEngine } from "./NativeTtsEngine";
import { OnlineTtsEngine } from "./OnlineTtsEngine";
import type { SpeakEngine } from "./SpeakEngine";

/**
 * Each call makes a new engine, so an `OnlineTtsEngine` asks afresh whether the device can speak.
 */
export const createSpeakEngine = (voiceName: string): SpeakEngine =>
  voiceName === ONLINE_VOICE ? new OnlineTtsEngine() : new NativeTtsEngine(voiceName);
