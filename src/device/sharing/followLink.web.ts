/** Presses a link for the member, which leaves the page in place. With a file name it is a download. */
export function followLink(href: string, download?: string) {
  Object.assign(document.createElement('a'), { href }, download && { download }).click();
}
