/** Whether the favourite screen adds a place just set on the map or edits a stored one. */
export enum FavoriteScreenStateType {
  New = 0,
  Edit = 1,
}
