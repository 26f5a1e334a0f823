/// <reference types="expo/types" />

declare module '*.png' {
  const picture: number;
  export default picture;
}
declare module '*.jpg' {
  const picture: number;
  export default picture;
}
declare module '*.mp3' {
  const sound: number;
  export default sound;
}
declare module '*.mp4' {
  const clip: number;
  export default clip;
}
declare module '*.wasm' {
  const url: string;
  export default url;
}
