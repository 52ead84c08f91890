/*
 * Raises a girl's level by using up other girls and stacks of materials, and also rearranges her
 * breaks and chooses among her learned skills. For a level-up, StuffsOf and StacksOf turn the
 * request into checked cards and amounts, and Train does the rest: it pays, draws the quality,
 * applies the gains and removes what was used. Materials that the drawn bonus made unnecessary are
 * spared, and their share of the price is returned.
 */
using Quorvin.Network;

namespace Quorvin.LocalServer;

/// Raises girls by using up materials.
sealed class Trainings : Feature
{
    const DayOfWeek CampaignDay = DayOfWeek.Wednesday;
    const int CampaignBonus = 150; // in percent

    public Trainings()
    {
        Get("/character/levelup_campaigns", c => new PlayerLevelupCampaign { levelupCampaign = CampaignOf(c) });
        Put("/characters/{0}/levelup", c =>
        {
            var girl = c.Save.Cards[(ulong)c.Number(0)];
            // The arguments are worked out before Train starts, so a wrong card or amount is
            // refused before anything is paid. A request without excesses counts as one with no
            // breaks.
            return Train(c, girl, StuffsOf(c, girl), StacksOf(c), c.Read("excesses", new Excesses()));
        });
        Put("/characters/{0}/redoexcess", c => PlaceAnew(c, c.Save.Cards[(ulong)c.Number(0)]));
        Post("/characters/{0}/replace_skills", c => ReplaceSkills(c, c.Save.Cards[(ulong)c.Number(0)]));
    }

    static LevelupCampaign? CampaignOf(Call c) => DateOnly.FromDayNumber(c.Today).DayOfWeek == CampaignDay ? new() { expBonus = CampaignBonus } : null;

    public static CharactersLevelup Train(Call c, Character girl, List<Character> stuffs, List<CharacterMaterial> stacks, Excesses breaks)
    {
        Refusal.Unless(stuffs.Count + stacks.Count > 0, Reason.UnknownCard);
        var training = new Training(girl, stuffs, stacks, CampaignOf(c));
        // If the materials bring no breaks, the request must not place any; otherwise CanBreak
        // judges the placing against the number gained.
        Refusal.Unless(training.Breaks == 0 ? breaks.IsEqual(new()) : girl.CanBreak(breaks, training.Breaks), Reason.WrongBreaks);
        Prices.PayBudget(c.Save.User, training.Price);

        var (quality, bonus) = QualityOf(c);
        // The cast cuts off fractions: 1,001 with a bonus of 1.5 gives 1,501.
        int experience = (int)(training.Experience * bonus);
        var spared = training.Spared(bonus);
        // The price above covered all the stacks, so the part for the spared pieces goes back to
        // the budget.
        c.Save.User.clubBudget += (ulong)girl.GetConsumeClubBudget(spared.Sum(stack => stack.amount));
        if (spared.Count == 0 && training.Experience >= girl.MissingExperience) quality = LevelupQuality.Normal;     // she has gained nothing from it
        girl.potential = training.Potential;
        girl.excesses = girl.Excesses + breaks;
        int before = girl.level;
        girl.AddExperience(experience);
        foreach (var stuff in stuffs) Ties.Leave(c.Save, c.Save.Cards, stuff.id);
        // Only what was really consumed is taken off: of 10 offered with 3 spared, the stack loses
        // 7. The entries in stacks are copies, so the held stack has to be found by id.
        foreach (var used in stacks)
            c.Save.Materials.materials!.Find(stack => stack.id == used.id)!.amount -= used.amount - (spared.Find(rest => rest.id == used.id)?.amount ?? 0);
        Missions.Count(c, MissionType.Levelup);
        CountRaised(c, before, girl.level);
        return new() { character = girl, levelupQuality = quality, spared = spared };
    }

    /// <summary>
    /// Counts each target level passed on the way, without the starting level: from 20 to 40,
    /// targets of 30 and 40 count but 20 doesn't. Distinct keeps two missions with the same target
    /// from counting it twice.
    /// </summary>
    static void CountRaised(Call c, int before, int after)
    {
        var missions = Master.Mission.Where(mission => MissionRules.TypeOf(mission) == MissionType.Raised);
        foreach (int level in missions.Select(mission => mission.targetId).Where(level => before < level && level <= after).Distinct())
            Missions.Count(c, MissionType.Raised, target: level);
    }

    static List<Character> StuffsOf(Call c, Character target)
    {
        ulong[] ids = c.Ids("stuffs");
        Refusal.Unless(ids.Length <= Training.MostGirls && ids.Distinct().Count() == ids.Length && !ids.Contains(target.id), Reason.UnknownCard);
        IClubLife life = new ClubLife(c.Save);
        List<Character> girls = [.. ids.Select(id => c.Save.Cards.Look(id) ?? throw new Refusal(Reason.UnknownCard))];
        // The hold is cast straight to a Reason, so the numbers of both enums have to agree.
        foreach (var girl in girls)
            if (life.HoldOn(girl) is not Hold.None and var hold) throw new Refusal((Reason)hold);
        return girls;
    }

    /// <summary>
    /// Each stack may be named only once, because the amounts are compared one by one: two parts of
    /// 6 would both pass against a stack of 10. The result holds new objects with the amounts to
    /// use, and the save stays untouched until Train.
    /// </summary>
    static List<CharacterMaterial> StacksOf(Call c)
    {
        var used = c.Read<CharacterMaterialParam[]>("materials");
        Refusal.Unless(used.Length <= Training.MostStacks && used.DistinctBy(part => part.materialId).Count() == used.Length, Reason.UnknownCard);
        return [.. used.Select(part => c.Save.Materials.materials?.Find(stack => stack.id == part.materialId) is { CharacterMaster: { } card } held
            && card.IsCombine() && part.amount > 0 && part.amount <= held.amount
            ? new CharacterMaterial { id = held.id, characterId = held.characterId, amount = part.amount } : throw new Refusal(Reason.UnknownCard))];
    }

    /// <summary>
    /// A lottery by weight, where row[0] is the weight and row[1] the bonus. With weights 70 and
    /// 30, a lot of 80 leaves 10 after the first row and falls below zero at the second, so index 1
    /// wins. The index becomes the LevelupQuality, so the rows must be in the order of that enum.
    /// </summary>
    static (LevelupQuality, double Bonus) QualityOf(Call c)
    {
        var rows = c.Constants.character.combine.succeedExpBonuses;
        double lot = c.Random.NextDouble() * rows.Sum(row => row[0]);
        int quality = rows.FindIndex(row => (lot -= row[0]) < 0);
        return ((LevelupQuality)quality, rows[quality][1]);
    }

    /// <summary>
    /// Moves breaks that the girl already has. CanBreak is given the old count, and the price grows
    /// with the difference between the two placings.
    /// </summary>
    static void PlaceAnew(Call c, Character girl)
    {
        var (before, after) = (girl.Excesses, c.Read<Excesses>("excesses"));
        girl.excesses = new();
        Refusal.Unless(girl.CanBreak(after, before.Count()), Reason.WrongBreaks);
        Prices.PayBudget(c.Save.User, girl.GetRedoExcessBaseCost() * after.GetDifference(before));
        girl.excesses = after;
    }

    /// <summary>
    /// Accepts only skills that she has learned, each once and no more than her slots hold; fewer
    /// are allowed.
    /// </summary>
    static void ReplaceSkills(Call c, Character girl)
    {
        int[] ids = c.Read<int[]>("replaceSkillIds");
        Refusal.Unless(ids.Length <= girl.SkillSlots && ids.Distinct().Count() == ids.Length
            && ids.All(id => girl.LearnedSkills.Exists(skill => skill.skillId == id)), Reason.NotPossible);
        girl.ReplaceSkills(ids);
    }
}
