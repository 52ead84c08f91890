/*
 * Distinguishes three types of growth, numbered 0 to 2 in order.
 */
namespace Quorvin.Model;

public enum GrowthTypeEnum { Early, Normal, Late }
