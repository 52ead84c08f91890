namespace Quorvin.Success.SkillSelection;

/// A skill that a girl of the school learns in a training run.
public sealed record LearnedSkill(Model.Character Girl, Model.Master.Skill Skill);
