/*
 * Keeps the skills that one girl can have selected in a run, and derives her free slots, used
 * points and grades from them. Both constructors fill Exchanges once, ending with those offers of
 * the story that Open lets through. Whether a skill is selected is stored in the exchanges alone,
 * so the other properties are computed on each access and follow every SetSelection. The points
 * belong to the selector, which subtracts the use of all learners, so a choice for one girl
 * changes what the others have left.
 */
using Quorvin.Model;
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.Success.SkillSelection;

/// A girl who can learn skills in a run.
public sealed class Learner
{
    readonly ExchangeSelector selector;

    internal Learner(ExchangeSelector selector, Character girl, IReadOnlyList<SuccessPointExchange> offers, Func<CharacterSkill, Character, bool> meets)
    {
        (this.selector, Character, MaxSlots) = (selector, girl, girl.SkillSlots);
        // Open reads Character, so the assignment above has to come first.
        var open = Open(girl.AllSkills, row => meets(row, girl));
        Exchanges =
        [
            .. girl.AvailableSkills.Select(skill => new Exchange(this, skill.skillId)),
            .. offers.Where(offer => open.Contains(offer.skillId)).Select(offer => new Exchange(this, offer)),
        ];
    }

    /// A visitor learns one skill.
    internal Learner(ExchangeSelector selector, Visitor visitor, IReadOnlyList<SuccessPointExchange> offers, Func<CharacterSkill, Character, bool> meets)
    {
        (this.selector, Character, MaxSlots, VisitorModel) = (selector, visitor.userCharacter!, 1, visitor);
        int? learned = visitor.practice?.learnableSkillId;
        // Only the trees of her learned skills are closed here. Any other skill that she has is
        // removed by its id in the next step, which leaves the rest of its tree alone.
        var open = Open(Character.LearnedSkills, row => !row.HasTrustCondition && meets(row, Character));
        open.ExceptWith(Character.AllSkills.Select(skill => skill.skillId));
        // The skill of her practice comes first and needs no offer. An offer for the same skill is
        // left out, or it would be listed twice.
        Exchanges = [.. learned is { } id ? [new Exchange(this, id)] : Array.Empty<Exchange>(),
            .. offers.Where(offer => open.Contains(offer.skillId) && offer.skillId != learned).Select(offer => new Exchange(this, offer))];
    }

    public Character Character { get; }
    public Visitor? VisitorModel { get; }

    /// The skills that she has come first. Their indices never change.
    public IReadOnlyList<Exchange> Exchanges { get; }

    public int MaxSlots { get; }
    /// <summary>
    /// Skills that she already has take up a slot too while they are selected: with 3 slots, one
    /// learned and one new skill leave 1.
    /// </summary>
    public int RemainingSlot => MaxSlots - Exchanges.Count(exchange => exchange.Selection);
    public ExchangeResource CurrentResource => selector.CurrentResource;
    public ExchangeResource UsedResource => Exchanges.Aggregate(ExchangeResource.Zero, (sum, exchange) => sum + exchange.UsedResource);
    /// <summary>
    /// True for a new skill that is selected as well as for a learned one that is deselected.
    /// </summary>
    public bool Modified => Exchanges.Any(exchange => exchange.Learned != exchange.Selection);

    public IEnumerable<Exchange> Selected => Exchanges.Where(exchange => exchange.Selection);

    /// The grade of her current skills, and that including the selected ones.
    public int GradeBefore => SkillsBefore.GetSkillGrade();
    /// <summary>
    /// A learned skill counts here only while it stays selected.
    /// </summary>
    public int GradeAfter => SkillsAfter.GetSkillGrade();

    IEnumerable<Model.Master.Skill> SkillsBefore => Exchanges.Where(exchange => exchange.Learned).Select(exchange => exchange.Skill!);
    IEnumerable<Model.Master.Skill> SkillsAfter => Selected.Select(exchange => exchange.Skill!);

    public void Reset()
    {
        // Everything is deselected first, so that new skills no longer hold slots and points when
        // the learned ones are selected again.
        foreach (var exchange in Exchanges) exchange.SetSelection(false);
        foreach (var exchange in Exchanges) exchange.SetSelection(exchange.Learned);
    }

    /// Selects exactly these skills. False when that isn't possible.
    public bool Choose(IReadOnlyCollection<int> skillIds)
    {
        // Deselecting comes first, because it frees slots and points for the skills that follow.
        foreach (var exchange in Exchanges.Where(exchange => !skillIds.Contains(exchange.Skill!.id))) exchange.SetSelection(false);
        foreach (var exchange in Exchanges.Where(exchange => skillIds.Contains(exchange.Skill!.id))) exchange.SetSelection(true);
        // SetSelection can leave a skill unselected, and an id may have no exchange at all, so the
        // result is checked. After false, the skills that did fit stay selected.
        return skillIds.All(id => Selected.Any(exchange => exchange.Skill!.id == id));
    }

    // The first level of a skill is only available to girls who have none of its levels.
    HashSet<int> Open(IEnumerable<Model.Skill> known, Func<CharacterSkill, bool> meets)
    {
        // If she knows level 2 of tree 7, the set contains 7, and the row for level 1 of that tree
        // is dropped below. Rows without master data don't match the pattern and are dropped too.
        var trees = known.Select(skill => skill.SkillMaster?.skillTreeId).ToHashSet();
        return [.. Manager.Master.CharacterSkill.GetByCharacterId(Character.characterId)
            .Where(row => !row.isInborn && row.SkillMaster is { level: <= 1 } skill && !trees.Contains(skill.skillTreeId) && meets(row))
            .Select(row => row.skillId)];
    }
}
