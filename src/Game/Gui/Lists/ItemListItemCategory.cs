/*
 * Selects which of its two rows an ItemListItemContainer shows.
 */
namespace Quorvin.GUI;

public enum ItemListItemCategory { NormalSource, ExpirationSource }
