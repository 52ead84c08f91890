namespace Quorvin.Model;

// What the club can do for her with what it holds.
public partial class Character
{
    /// Of her strength. Less isn't worth a word.
    const double LeastGain = 0.01;

    /// What helps most comes first.
    public GrowthStep NextStep => IsInPractice() ? GrowthStep.None
        : IsAbleToAwake() ? GrowthStep.Awakening
        : GoesBeyond() || GainsByTraining() ? GrowthStep.Training
        : InbornSkills.Exists(CanRise) ? GrowthStep.Talent
        : GrowthStep.None;

    bool GoesBeyond() => (ulong)GetConsumeClubBudget(1) <= (Player.User.User?.clubBudget ?? 0)
        && Player.Character.BreakersOf(this).Exists(card => card.Rarity <= Rarity);

    bool GainsByTraining() => AutoTraining.For(this) is { Count: > 0 } supplies
        && new Training(this, [], supplies, Player.LevelupCampaign.Data?.levelupCampaign).After().Evaluation.EvaluationScore
            >= Evaluation.EvaluationScore * (1 + LeastGain);

    static bool CanRise(Skill talent) => talent.SkillMaster is { ExSkill: false } skill && SkillPrice.Levels(skill, skill.level + 1) is { Count: > 0 } next
        && SkillPrice.IsRequiredPoints(Player.User.User?.skillPoints, SkillPrice.GetAccumulatedSkillPoints(next));
}
