namespace Quorvin.LocalServer;

/// Skills that girls can be taught for notes and club budget.
sealed class Lessons : Feature
{
    /// The first level of rarer ones is learned in story training.
    const int RarestAtOnce = 3;

    public Lessons() => Get("/skill_exchanges", c => new CharacterSkillAcquisitionList { skillExchanges = [.. Offers()], expireAt = c.StartOf(c.Today + 1) });

    static IEnumerable<CharacterSkillAcquisition> Offers()
    {
        var priced = Master.SkillFormula.Select(row => row.skillId).ToHashSet();
        return Master.Skill.Where(skill => priced.Contains(skill.id) && (skill.level > 1 || skill.rarity <= RarestAtOnce))
            .Select((skill, place) => new CharacterSkillAcquisition { skillId = skill.id, priority = place, endAt = int.MaxValue });
    }
}
