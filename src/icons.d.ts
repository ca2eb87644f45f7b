/** Each drawing is a file of its own, so that the first load holds only those that it shows. */
declare module 'icons/*' {
  const svg: string;
  export default svg;
}
