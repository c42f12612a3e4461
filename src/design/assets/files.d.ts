/** The bundler turns an imported file into the number by which an image view or the font loader knows it. */
declare module '*.png' {
  const file: number;
  export default file;
}
declare module '*.gif' {
  const file: number;
  export default file;
}
declare module '*.ttf' {
  const file: number;
  export default file;
}
