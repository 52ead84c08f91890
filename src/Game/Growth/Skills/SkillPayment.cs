namespace Quorvin.Dialog;

/// The currency with which the player pays for a skill.
public enum SkillPayment { Cancelled, SoulStone, Star }
