/** A text that was sent in Base64; one that wasn't, as it is. */
export function fromBase64(encoded: string): string {
  try {
    const percent = [...atob(encoded)].map(
      (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`,
    );
    return decodeURIComponent(percent.join(''));
  } catch {
    return encoded;
  }
}
