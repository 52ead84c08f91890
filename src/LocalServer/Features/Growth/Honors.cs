/*
 * Takes girls into the hall of fame for an item, and lets those inside learn or replace a special
 * skill. Both actions check the girl, pay through Take and only then change her, so a refused
 * payment leaves her as she was.
 */
namespace Quorvin.LocalServer;

/// The hall of fame, and its special skills.
sealed class Honors : Feature
{
    public Honors()
    {
        Post("/characters/{0}/hall_of_fames", c => Induct(c, c.Save.Cards[(ulong)c.Number(0)]));
        Post("/characters/{0}/hall_of_fames/learn_skill", c => Learn(c, c.Save.Cards[(ulong)c.Number(0)], c.Number("skill_id")));
    }

    static CharacterHallOfFame Induct(Call c, Character girl)
    {
        Refusal.Unless(girl.IsReadyForHallOfFame, Reason.NotForHallOfFame);
        var letter = Take(c, ItemType.TrainingMaterial, c.Constants.character.hallOfFame.recommendationItemTrainingMaterialId, 1);
        girl.EnterHallOfFame();
        return new() { character = girl, item = letter };
    }

    static CharacterHallOfFame Learn(Call c, Character girl, int skillId)
    {
        var known = girl.HallOfFameSkill;
        // Without a special skill, known?.skillId is null and differs from any id, so a first
        // skill passes, while learning the current one again is refused.
        Refusal.Unless(girl.isHallOfFame && known?.skillId != skillId && Master.Skill.Get(skillId) is { HallOfFameSkill: true }, Reason.NotForHallOfFame);
        // The first skill costs 0 books and a replacement costs 1. Take is called either way
        // because the reply needs the remaining stack.
        var book = Take(c, ItemType.SkillBook, c.Constants.character.hallOfFame.skill.replaceItemSkillBookId, known == null ? 0 : 1);
        girl.Learn(skillId, known);
        return new() { character = girl, item = book };
    }

    /// Returns the remaining stack.
    static Item Take(Call c, ItemType type, int id, int amount)
    {
        Prices.Pay(c, type, id, amount, Reason.NotForHallOfFame);
        return Prices.Left(c, type, id);
    }
}
