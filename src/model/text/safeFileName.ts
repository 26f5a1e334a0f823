/** Outside text as it may stand in a file's name: it can name no other folder. */
export const safeFileName = (text: string) => text.replace(/[^\w.-]/g, '').replace(/^\.+/, '');
