namespace Quorvin.Match.AtBatDrama;

/// Whose duel it is that comes, and whether the player gives an order in it.
public enum DramaPlayTimingType { Offense, OffenseSign, Defense, DefenseSign, None }
