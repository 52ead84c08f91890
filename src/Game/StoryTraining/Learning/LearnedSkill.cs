namespace Quorvin.Success.SkillSelection;

/// What a girl of the school takes home from a training run.
public sealed record LearnedSkill(Model.Character Girl, Model.Master.Skill Skill);
