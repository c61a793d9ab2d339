/** A font file, as the bundler numbers it. */
declare module '*.ttf' {
  const font: number;
  export default font;
}
