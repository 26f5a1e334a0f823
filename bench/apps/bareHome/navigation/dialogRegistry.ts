export const dialogRegistry = {};
