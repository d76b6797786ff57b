/** A subject of art that a person can follow. */
export interface ArtTheme {
  id: number;
  name: string;
  thumbnail_path: string;
}

/** A kind of artwork by its medium. */
export interface Category {
  id: number;
  code: string;
  name: string;
  featured?: boolean;
  thumbnail_path?: string;
}
