// Files that are shipped with the app: an address in the browser, a number on phones.
declare module "*.ttf" {
  const file: string | number;
  export default file;
}
declare module "*.png" {
  const file: string | number;
  export default file;
}
declare module "*.jpg" {
  const file: string | number;
  export default file;
}
declare module "*.svg" {
  const file: string | number;
  export default file;
}
