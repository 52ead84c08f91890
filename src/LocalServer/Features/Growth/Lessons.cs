/*
 * Offers skills in exchange for items and club budget, and teaches them to single girls. Offers
 * builds the list from the master tables, and Teach tests a request against the same list before
 * it looks at the girl, takes each price and adds the skill.
 */
namespace Quorvin.LocalServer;

/// Lessons, in which girls learn skills for notes and club budget.
sealed class Lessons : Feature
{
    /// The first level of rarer skills is only taught in story training.
    const int RarestAtOnce = 3;

    public Lessons()
    {
        Get("/skill_exchanges", c => new CharacterSkillAcquisitionList { skillExchanges = [.. Offers()], expireAt = c.StartOf(c.Today + 1) });
        Put("/characters/{0}/skills/{1}/exchange", c => Teach(c, c.Save.Cards[(ulong)c.Number(0)], c.Number(1)));
    }

    static CharacterSkillAcquisitionResult Teach(Call c, Character girl, int skillId)
    {
        // Offers only yields rows of Master.Skill, so passing this check also means that the
        // lookup below finds the skill.
        Refusal.Unless(Offers().Any(offer => offer.skillId == skillId), Reason.LessonOver);
        var skill = Master.Skill.Get(skillId)!;
        var lesson = new Lesson(girl, skill);
        Refusal.Unless(!lesson.IsKnown, Reason.SkillKnown);
        // A row without a condition gives null, and null != false is true, so it counts as
        // fulfilled. Inborn rows don't make a skill learnable here.
        Refusal.Unless(girl.IsLearnableSkillInTermOfSkillTree(skill, ignoreUpper: false) && Master.CharacterSkill.GetByCharacterId(girl.characterId)
            .Any(row => !row.isInborn && row.skillId == skillId && row.Condition?.Valid(girl, Trust.ProfileOf(c.Save, girl.CharacterProfileId)) != false),
            Reason.SkillTooHard);
        foreach (var price in lesson.Prices) Pay(c, price);
        lesson.Teach();
        Missions.Count(c, MissionType.SkillLearn);
        return new() { user = c.Save.User, character = girl };
    }

    static void Pay(Call c, Model.Master.SkillFormula price)
    {
        GiftableTypeHelper.Parse(price.consumableType, out var type, out int kind);
        // Points are taken from the club budget; for other types, kind is the item type to take
        // from.
        if (type == GiftableType.PointResource) Prices.PayBudget(c.Save.User, price.consumableAmount, Reason.LessonTooDear);
        else Prices.Pay(c, (ItemType)kind, price.consumableId, price.consumableAmount, Reason.LessonTooDear);
    }

    /// <summary>
    /// A skill needs a price row to be offered. At rarity 4, level 1 is left out but level 2 is
    /// listed. The negated level puts level 1 at priority -1 and level 3 at -3.
    /// </summary>
    static IEnumerable<CharacterSkillAcquisition> Offers()
    {
        var priced = Master.SkillFormula.Select(row => row.skillId).ToHashSet();
        return Master.Skill.Where(skill => priced.Contains(skill.id) && (skill.level > 1 || skill.rarity <= RarestAtOnce))
            .Select(skill => new CharacterSkillAcquisition { skillId = skill.id, priority = -skill.level, endAt = int.MaxValue });
    }
}
