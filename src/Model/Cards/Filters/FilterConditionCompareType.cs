namespace Quorvin.Dialog.CharacterSort;

/// Whether a card uses, can learn or has learned the skills of a rarity.
public enum FilterConditionCompareType { Equipped, Learnable, Acquired }
