/** The shape in which a picture is shown; it decides among the placeholders. */
export enum ImageDisplayStyle {
  Squared = 0,
  Landscape = 1,
}
