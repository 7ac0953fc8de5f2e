/**
 * Writes a header of 44 bytes, then the samples of all parts one after the other, with numbers in
 * little-endian order.
 */
const HEADER = 44;

/** Samples from -1 to 1 as a WAV file: PCM of 16 bits, one channel. */
export function encodeWav(parts: readonly Float32Array[], sampleRate: number): Uint8Array<ArrayBuffer> {
  const size = 2 * parts.reduce((sum, { length }) => sum + length, 0);
  const bytes = new Uint8Array(HEADER + size);
  const view = new DataView(bytes.buffer);
  const name = (offset: number, text: string) => bytes.set(new TextEncoder().encode(text), offset);
  name(0, "RIFF");
  // Counts only what follows this field: two samples make 4 bytes of data and 48 in all, so 40
  // stands here.
  view.setUint32(4, bytes.length - 8, true);
  name(8, "WAVEfmt ");
  view.setUint32(16, 16, true);
  view.setUint16(20, 1, true);
  view.setUint16(22, 1, true);
  view.setUint32(24, sampleRate, true);
  view.setUint32(28, 2 * sampleRate, true);
  view.setUint16(32, 2, true);
  view.setUint16(34, 16, true);
  name(36, "data");
  view.setUint32(40, size, true);
  let offset = HEADER;
  for (const samples of parts)
    for (const sample of samples) {
      // Without the limits a loud sample would wrap round: 1.5 would become 49150, which 16 bits
      // read as -16386. Now it gives 32767, like 1.
      view.setInt16(offset, Math.max(-1, Math.min(1, sample)) * 0x7fff, true);
      offset += 2;
    }
  return bytes;
}
