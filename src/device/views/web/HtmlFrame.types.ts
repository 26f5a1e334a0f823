export type HtmlFrameProps = {
  /** A page of our own. It speaks to the app by `app.postMessage(text)`. */
  html: string;
  /** The site that the page stands on. In a browser that is always the app's own. */
  baseUrl: string;
  /** What screen readers call it. */
  title: string;
  onMessage: (text: string) => void;
};
