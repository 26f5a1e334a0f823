/** Android's camera reads codes by itself. */
export async function prepareDecoder() {}
