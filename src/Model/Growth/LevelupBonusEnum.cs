namespace Quorvin.Model;

/// What material brings besides experience.
public enum LevelupBonusEnum { Exp, Ability, Excess }
