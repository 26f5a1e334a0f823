import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export type PasswordHash = { salt: Buffer; hash: Buffer };

// A low cost: every test seeds a world, and no hash ever leaves the process.
const derive = (password: string, salt: Buffer) => scryptSync(password, salt, 32, { N: 256 });

export function hashPassword(password: string): PasswordHash {
  const salt = randomBytes(16);
  return { salt, hash: derive(password, salt) };
}

export const isPassword = (password: string, { salt, hash }: PasswordHash) =>
  timingSafeEqual(derive(password, salt), hash);
