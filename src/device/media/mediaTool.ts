/**
 * Runs FFmpeg with these arguments and gives its result code, 0 for success.
 * Neither Android nor a browser has it: a build that carries one joins it here.
 */
export async function runMediaTool(_args: string[]): Promise<number> {
  throw new Error('This build carries no media tool.');
}
