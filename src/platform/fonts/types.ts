/** By face name: the font file, as the bundler hands it over. */
export type FontFiles = Record<string, number>;
