export type Turning = { height: number; locked: boolean; onDragEnd: () => void };
