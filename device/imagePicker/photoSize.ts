export interface Size {
  width: number;
  height: number;
}

/** The same shape within the largest size. A picture is never blown up. */
export function fitted({ width, height }: Size, largest: Size): Size {
  const scale = Math.min(1, largest.width / width, largest.height / height);
  return { width: Math.round(width * scale) || 1, height: Math.round(height * scale) || 1 };
}
