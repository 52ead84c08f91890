/*
 * Numbers the elements from 0, so an unset Element is Flower, not None.
 */
namespace Quorvin.Model.Enum;

public enum Element { None = -1, Flower, Butterfly, Wind, Moon }
