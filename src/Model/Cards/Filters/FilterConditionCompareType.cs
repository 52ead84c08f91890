namespace Quorvin.Dialog.CharacterSort;

/// How a card stands to the skills of a rarity.
public enum FilterConditionCompareType { Equipped, Learnable, Acquired }
