/*
 * Raises an inborn skill of a girl to a higher level of its skill tree, paid in stars or in
 * stones. Raise finds the talent, checks that all levels in between exist, pays and then points
 * the talent at its new skill id.
 */
namespace Quorvin.LocalServer;

/// Raises talents and removes drawbacks.
sealed class Talents : Feature
{
    const int ByStars = 1;

    public Talents()
    {
        Put("/characters/{0}/skills/{1}", c => Raise(c, c.Save.Cards[(ulong)c.Number(0)], c.Number(1), c.Number("levelTo")));
    }

    static CharactersSkills Raise(Call c, Character girl, int skillId, int levelTo)
    {
        var (asked, user) = (Master.Skill.Get(skillId), c.Save.User);
        var talent = girl.InbornSkills.Find(skill => skill.SkillMaster?.skillTreeId == asked?.skillTreeId);
        Refusal.Unless(asked != null && talent?.SkillMaster != null, Reason.SkillClosed);
        // The request names the talent's present skill, so repeating it after a success is
        // refused, because the talent has moved on to another id.
        Refusal.Unless(talent!.skillId == skillId && levelTo > asked!.level, Reason.SkillDone);
        var levels = SkillPrice.Levels(asked!, levelTo);
        // Going from level 2 to 5 needs exactly three rows, so a gap in the tree closes the way. A
        // drawback can only go one step at a time.
        Refusal.Unless(levels.Count == levelTo - asked!.level && (!asked.isWorry || levels.Count == 1), Reason.SkillClosed);
        if (c.Number("resource") == ByStars) PayStars(user, SkillPrice.GetAccumulatedStars(levels));
        else Prices.PayStones(user, SkillPrice.GetAccumulatedSkillPoints(levels));
        if (asked.isWorry) c.Save.SettledWorries.Add(asked.id);
        talent.skillId = levels.MaxBy(skill => skill.level)!.id;
        Missions.Count(c, MissionType.SkillUpgrade);
        return new() { user = user, character = girl };
    }

    static void PayStars(User user, int price)
    {
        // Levels that add up to no stars are refused here and not given away for free.
        Refusal.Unless(price > 0, Reason.SkillClosed);
        Refusal.Unless(user.Star >= price, Reason.NoStones);
        Prices.PayStars(user, price);
    }
}
