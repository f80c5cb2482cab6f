export * from '../../data/upsell/trackUpsellItem';
export * from '../../domain/upsell/upsellItems';
