namespace Quorvin.Success.SkillSelection;

/// A skill that a run is played for, and who shall learn it.
public sealed record SkillAim(ulong Girl, int Skill);
