import { getRandomValues } from 'expo-crypto';

const VERSION_BYTE = 6;
const VARIANT_BYTE = 8;

function marked(byte: number, place: number) {
  if (place === VERSION_BYTE) return (byte & 0x0f) | 0x40;
  return place === VARIANT_BYTE ? (byte & 0x3f) | 0x80 : byte;
}

/** A version-4 UUID. Made here because browsers keep their own `randomUUID` from pages served over http. */
export const getRandomUuid = () =>
  Array.from(getRandomValues(new Uint8Array(16)).map(marked), (byte) => byte.toString(16).padStart(2, '0'))
    .join('')
    .replace(/(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
