namespace Quorvin.Dialog;

/// With what the player pays for a skill.
public enum SkillPayment { Cancelled, SoulStone, Star }
