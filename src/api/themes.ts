/** The themes of art that a person can follow, and the categories of artworks. */
import type { ApiResponse } from '@/models/api-response';
import type { ArtTheme, Category } from '@/models/theme';

import { get, post } from './post';
import { says } from './reply';

export async function getAllThemes(): Promise<ArtTheme[]> {
  return (await get<ApiResponse<ArtTheme[]>>('/themes/getAll'))?.data ?? [];
}

export async function getSubscribedThemes(): Promise<ArtTheme[]> {
  return (await get<ApiResponse<ArtTheme[]>>('/themes/getOfUser'))?.data ?? [];
}

// Both tell whether it was done.

export const subscribeToThemes = async (themes: number[]) =>
  says(await post('/themes/addToUser', { json: { themes } }), 'successfully');

export const unsubscribeFromThemes = async (themes: number[]) =>
  says(await post('/themes/removeFromUser', { json: { themes } }), 'successfully');

export async function getAllCategories(): Promise<Category[]> {
  return (await post<ApiResponse<Category[]>>('/categories/getAll'))?.data ?? [];
}
