/*
 * Reads a category or subcategory record out of unchecked data and turns it into a CategoryItem.
 * Data goes through readCategoryEntity first, since both mappers rely on its fields being text. A
 * caller can try the two mappers on the same entity, as each returns undefined for the other's
 * kind.
 */
import { asRecord, asText } from 'attendee-common';
import type { CategoryItem } from './CategoryItem';

/** A category or subcategory as the search service describes it. */
export interface CategoryEntity {
  /** The tag. */
  qv_entity_id: string;
  qv_entity_type: string;
  /** Empty for a category. */
  qv_parent_entity_id: string;
  qv_parent_entity_name: string;
  /** The name to show. */
  query: string;
}

export function readCategoryEntity(value: unknown): CategoryEntity | undefined {
  const entity = asRecord<CategoryEntity>(value);
  const tag = asText(entity?.qv_entity_id);
  // The tag is the identity, so a record without one is dropped. Other missing texts become ''; a
  // missing type then matches neither mapper.
  if (!entity || !tag) return undefined;
  return {
    qv_entity_id: tag,
    qv_entity_type: asText(entity.qv_entity_type) ?? '',
    qv_parent_entity_id: asText(entity.qv_parent_entity_id) ?? '',
    qv_parent_entity_name: asText(entity.qv_parent_entity_name) ?? '',
    query: asText(entity.query) ?? '',
  };
}

export function mapCategory(entity: CategoryEntity): CategoryItem | undefined {
  if (entity.qv_entity_type !== 'QuorviaCategory') return undefined;
  return { type: 'category', tag: entity.qv_entity_id, displayName: entity.query };
}

export function mapSubCategory(entity: CategoryEntity): CategoryItem | undefined {
  if (entity.qv_entity_type !== 'QuorviaSubCategory') return undefined;
  return {
    type: 'subcategory',
    tag: entity.qv_entity_id,
    parentCategoryTag: entity.qv_parent_entity_id,
    parentCategoryName: entity.qv_parent_entity_name,
    displayName: entity.query,
  };
}
