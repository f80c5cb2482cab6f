export * as OrderConstants from '../../domain/order/constants';
export * as OrderModels from '../../domain/order/constants';
export * as OrderUtils from './orderUtils';
