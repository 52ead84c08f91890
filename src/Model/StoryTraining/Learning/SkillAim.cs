namespace Quorvin.Success.SkillSelection;

/// The skill that a run is played for, and the girl who is to learn it.
public sealed record SkillAim(ulong Girl, int Skill);
