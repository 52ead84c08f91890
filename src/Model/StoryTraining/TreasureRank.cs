/*
 * Ranks treasures from none to gold; ToTreasureRank casts numbers to these values, so their order
 * must stay.
 */
namespace Quorvin.Model.Enum;

public enum TreasureRank { None, Bronze, Silver, Gold }
