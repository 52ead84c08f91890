namespace Quorvin.Model;

// What the club can do for her with what it holds.
public partial class Character
{
    /// Of her strength. Less isn't worth a word.
    const double LeastGain = 0.03;

    /// What helps most comes first.
    public GrowthStep NextStep => IsInPractice() ? GrowthStep.None
        : IsAbleToAwake() ? GrowthStep.Awakening
        : GoesBeyond() || GainsByTraining() ? GrowthStep.Training
        : InbornSkills.Exists(CanRise) ? GrowthStep.Talent
        : NextLesson != null ? GrowthStep.Lesson
        : GrowthStep.None;

    /// The best that the club could teach her for a free place.
    public Master.CharacterSkill? NextLesson => AvailableSkills.Count >= SkillSlots ? null
        : Manager.Master.CharacterSkill.GetByCharacterId(CharacterId).Where(skill => !skill.isInborn && skill.SkillMaster is { } taught
            && new Lesson(this, taught) is { IsKnown: false, Lower: null, Prices.Count: > 0 }
            && Lesson.IsOffered(skill.skillId) && skill.CanBeLearnedBy(this) && Lesson.IsAffordable(skill.skillId))
            .MaxBy(skill => skill.SkillMaster!.rarity);

    bool GoesBeyond() => (ulong)GetConsumeClubBudget(1) <= (Player.User.User?.clubBudget ?? 0) && CheapBreakers.Count > 0;

    /// Second cards of hers that aren't worth more than she is.
    public List<Character> CheapBreakers => Player.Character.BreakersOf(this).FindAll(card => card.Rarity <= Rarity);

    public bool GainsByTraining() => AutoTraining.For(this) is { Count: > 0 } supplies
        && new Training(this, [], supplies, Player.LevelupCampaign.Data?.levelupCampaign).After().Evaluation.EvaluationScore
            >= Evaluation.EvaluationScore * (1 + LeastGain);

    static bool CanRise(Skill talent) => talent.SkillMaster is { ExSkill: false } skill && SkillPrice.Levels(skill, skill.level + 1) is { Count: > 0 } next
        && SkillPrice.IsRequiredPoints(Player.User.User?.skillPoints, SkillPrice.GetAccumulatedSkillPoints(next));
}
