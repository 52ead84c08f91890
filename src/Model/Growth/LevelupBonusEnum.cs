namespace Quorvin.Model;

/// The bonuses that a material brings in addition to experience.
public enum LevelupBonusEnum { Exp, Ability, Excess }
