/** From 0, silence, to 1. */
export const getLoudness = (samples: Float32Array): number =>
  Math.sqrt(samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length) || 0;
