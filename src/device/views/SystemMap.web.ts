export const SystemMap = undefined;
