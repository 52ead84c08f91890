using Quorvin.Scene.Order;

namespace Quorvin.Model;

// The next possible step for her with the club's supplies, and her next goal.
public partial class Character
{
    /// As a fraction of her strength. Smaller gains aren't worth the price.
    const double LeastGain = 0.01;

    public GrowthStep NextStep => NextGrowth?.Step ?? GrowthStep.None;

    /// The most useful step. Awakenings have priority, even if she starts again at level 1. Raising her limits helps little, but costs almost nothing.
    public Growth? NextGrowth => IsInPractice() ? null
        : IsAbleToAwake() && Manager.Master.Character.Get(GetAwakening()!.resultCharacterId) is { } card
        ? new(GrowthStep.Awakening, Awakened(card)) { Price = GetAwakening()!.clubBudgetRequirement }
        : Growths().Where(IsWorthIt).MaxBy(growth => growth.After.Evaluation.EvaluationScoreRaw) ?? BeyondLimits();

    /// What is missing most for her awakening. Null below her highest level, and when she has no awakening left.
    public GrowthGoal? Goal => IsMaxLevel() ? AwakeningGoals.MinBy(goal => goal.Share) : null;

    /// All requirements of her next awakening.
    public List<GrowthGoal> AwakeningGoals => GetAwakening() is not { } awakening ? [] :
    [
        .. Manager.Master.AwakeningMaterialRequirement.GetByAwakeningId(awakening.id).Select(crystal => new GrowthGoal(
            Player.Item.Data?.GetItemAmount(ItemType.AwakeningMaterial, crystal.awakeningMaterialId) ?? 0, crystal.amount,
            Item.GetMasterItem(ItemType.AwakeningMaterial, crystal.awakeningMaterialId).title, "Item::AwakeningMaterial", crystal.awakeningMaterialId)),
        new((int)Math.Min(int.MaxValue, Player.User.User?.clubBudget ?? 0), awakening.clubBudgetRequirement, Localize.I.Get("ClubBudget"),
            "PointResource::ClubBudget"),
    ];

    /// The best available lesson for a free slot.
    public Master.CharacterSkill? NextLesson => AvailableSkills.Count >= SkillSlots ? null
        : Manager.Master.CharacterSkill.GetByCharacterId(CharacterId).Where(skill => !skill.isInborn && skill.SkillMaster is { } taught
            && new Lesson(this, taught) is { IsKnown: false, Lower: null, Prices.Count: > 0 }
            && Lesson.IsOffered(skill.skillId) && skill.CanBeLearnedBy(this) && Lesson.IsAffordable(skill.skillId))
            .MaxBy(skill => skill.SkillMaster!.rarity);

    /// The talent or drawback with the highest gain that the club can pay for.
    public Master.Skill? NextTalent => ByTalents().MaxBy(growth => growth.After.Evaluation.EvaluationScoreRaw)?.Talent;

    /// Duplicates that aren't more valuable than she is.
    public List<Character> CheapBreakers => Player.Character.BreakersOf(this).FindAll(card => card.Rarity <= Rarity);

    public bool GainsByTraining() => BySupplies() is { } trained && IsWorthIt(trained);

    public bool CanRaiseTalent => !IsInPractice() && InbornSkills.Any(CanRise);

    bool IsWorthIt(Growth growth) => growth.After.Evaluation.EvaluationScore >= Evaluation.EvaluationScore * (1 + LeastGain);

    IEnumerable<Growth> Growths()
    {
        if (BySupplies() is { } trained && IsWorthIt(trained)) yield return trained;
        else if (BeyondLimits() is { } beyond) yield return beyond;
        foreach (var growth in ByTalents()) yield return growth;
        if (NextLesson?.SkillMaster is { } taught)
            yield return new(GrowthStep.Lesson, EvaluationRankCalculator.CreateCharacterForSimulation(this, null, new Lesson(this, taught).Learned));
    }

    IEnumerable<Growth> ByTalents() => InbornSkills.Where(CanRise).Select(held => held.SkillMaster!).Select(talent =>
        new Growth(talent.isWorry ? GrowthStep.Worry : GrowthStep.Talent,
            EvaluationRankCalculator.CreateCharacterForSimulation(this, talent, SkillPrice.Levels(talent, talent.level + 1)[0], isInbornSkill: true), talent));

    Growth? BySupplies() => AutoTraining.FairShare(this) is { Count: > 0 } supplies
        && new Training(this, [], supplies, Player.LevelupCampaign.Data?.levelupCampaign) is var training
        ? new(GrowthStep.Training, training.AfterBreaks()) { Price = training.Price } : null;

    /// With duplicates or, if there are none, with materials for limit breaks.
    Growth? BeyondLimits()
    {
        var cards = AutoTraining.ForBreaks(this, CheapBreakers);
        var training = new Training(this, cards, cards.Count > 0 ? [] : AutoTraining.ForBreaks(this), Player.LevelupCampaign.Data?.levelupCampaign);
        return training.Breaks > 0 ? new(GrowthStep.Training, training.AfterBreaks()) { IsLimitBreak = true } : null;
    }

    /// A copy with this many additional limit breaks, each where it helps most.
    public Character WithBreaks(int count)
    {
        var after = this;
        for (int i = 0; i < count; i++)
            after = after.Excesses.ToDictionary().Keys.Select(after.Beyond).MaxBy(girl => girl.Evaluation.EvaluationScoreRaw)!;
        return after;
    }

    Character Beyond(int status)
    {
        var after = DeepCopy();
        after.id = id;
        after.excesses = Excesses.IncrByStatusType(status);
        after.RefreshStatus();
        return after;
    }

    static bool CanRise(Skill talent) => talent.SkillMaster is { ExSkill: false } skill && SkillPrice.Levels(skill, skill.level + 1) is { Count: > 0 } next
        && SkillPrice.IsRequiredPoints(Player.User.User?.skillPoints, SkillPrice.GetAccumulatedSkillPoints(next));
}
