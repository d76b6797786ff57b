/** Screen readers on phones go by the places on the screen. */
export const ListCell = undefined;
