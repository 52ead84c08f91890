/*
 * Lets cards grow step by step and requires that their score never falls, and looks for girls who
 * are too much alike. The growth tests pass the score of the last step to Check by reference and
 * collect the faults in a list, so one run shows several. Each test opens the school first, since
 * they work on the player's shared data.
 */
namespace Quorvin.Model;

/// Checks the rules with the real tables.
public class AllCardsTests
{
    static IEnumerable<Master.Character> Players =>
        Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial() && card.id != Character.DefaultCharacterId);

    [Fact]
    public void More_levels_and_limit_breaks_never_make_a_card_weaker()
    {
        School.Open();
        var faults = new List<string>();
        foreach (var row in Players)
            foreach (bool hallOfFame in new[] { false, true })
            {
                var card = row.CreateCharacter(1);
                card.isHallOfFame = hallOfFame;
                // Runs on from the levels into the limit breaks, so the first break is compared
                // with the card at its highest level.
                int before = 0;
                // The message also sets the level. Arguments are evaluated before the call, so
                // Check sees the new one.
                for (int level = 1; level <= row.GetMaxLevel(hallOfFame); level++) Check(card, $"level {card.level = level}", ref before, faults);
                foreach (int status in new[] { 1, 2, 3, 4, 5, 6, 7 })
                {
                    // The breaks add up: at status 3 the card also has those of 1 and 2.
                    card.excesses = card.Excesses.IncrByStatusType(status);
                    Check(card, $"limit break {status}", ref before, faults);
                }
            }
        // Five faults are enough to see a pattern and keep the message readable.
        Assert.Empty(faults.Take(5));
    }

    /// <summary>
    /// Distinct folds cards of one girl with equal rarity and abilities into one entry. A group
    /// with two entries therefore always means two different girls.
    /// </summary>
    [Fact]
    public void No_two_girls_of_one_rarity_have_the_same_abilities()
    {
        School.Open();
        // The girls of other schools play the same way as these.
        var alike = Players.Where(card => card.characterProfileId < 100)
            .Select(card => (card.characterProfileId, card.Rarity, Abilities(card.CreateCharacter(1).FielderStatus!))).Distinct()
            .GroupBy(girl => (girl.Rarity, girl.Item3)).Where(same => same.Count() > 1);
        Assert.Empty(alike.Select(same => string.Join(", ", same)));

        static (int, int, int, int) Abilities(FielderStatus status) => (status.meet, status.power, status.agility, status.defence);
    }

    [Fact]
    public void More_trust_never_makes_a_girl_weaker()
    {
        School.Open();
        var faults = new List<string>();
        foreach (var girl in Manager.Master.TrustEffect.GroupBy(effect => effect.characterProfileId))
        {
            // One card at level 30 stands for the girl. First throws if she has trust effects but
            // no playable card.
            var card = Players.First(row => row.characterProfileId == girl.Key).CreateCharacter(30);
            int before = 0;
            // Rank counts before level, so rank 2, level 1 follows the last level of rank 1.
            foreach (var effect in girl.OrderBy(effect => (effect.rank, effect.level)))
            {
                Player.CharacterProfiles.Set(
                    new() { characterProfiles = [new() { characterProfileId = girl.Key, trustRank = effect.rank, trustLevel = effect.level }] });
                Check(card, $"rank {effect.rank}, level {effect.level}", ref before, faults);
            }
        }
        Assert.Empty(faults.Take(5));
    }

    [Fact]
    public void A_closer_bond_never_makes_a_card_weaker()
    {
        School.Open();
        var faults = new List<string>();
        foreach (var place in Manager.Master.CharacterMemorialLink)
        {
            // Without a condition the comparison with null is false, and the place is reported as
            // one that nobody fits. The partner must be another card than the owner.
            var partner = Players.FirstOrDefault(row => row.characterProfileId == place.Condition?.characterProfileId && row.id != place.characterId);
            if (partner == null)
            {
                faults.Add($"nobody fits place {place.id}");
                continue;
            }
            // Removes the cards of the previous place, so that only this pair is there.
            Player.Character.Set(new() { characters = [] });
            var (card, friend) = (School.Own(place.characterId, 30), School.Own(partner.id, 30));
            int before = 0;
            for (int level = 1; level <= 5; level++)
            {
                var bond = new MemorialLink { id = 1, userCharacterId = card.id, characterMemorialLinkId = place.id, level = level,
                    LinkUserCharacterId = friend.id };
                Player.MemorialLink.Set(new() { memorialLinks = [bond] });
                bond.CheckExcessAndRefreshLevel();
                Check(card, $"bond {place.id} of level {level}", ref before, faults);
            }
        }
        Assert.Empty(faults.Take(5));
    }

    /// <summary>
    /// Recalculates the card and notes a fault if its values are out of range or its score has
    /// dropped. An equal score passes.
    /// </summary>
    static void Check(Character card, string what, ref int before, List<string> faults)
    {
        card.RefreshStatus();
        card.Evaluation.ReCalculate();
        var (fielder, pitcher) = (card.FielderStatus!, card.PitcherStatus);
        // The bounds are exclusive: a ball speed of 80 or 170 is already a fault. A card without
        // pitcher status passes that half.
        bool sane = fielder.IsAllZeroOrMore && fielder.Total is > 1000 and < 60000
            && pitcher is null or { ballSpeed: > 80 and < 170, stamina: > 0 and < 15000 };
        if (!sane || card.Evaluation.EvaluationScoreRaw < before)
            faults.Add($"{card.characterId} at {what}: {fielder.Total} {pitcher?.ballSpeed} {card.Evaluation.EvaluationScoreRaw} after {before}");
        // Moves on after a fault too, so a drop is reported once: with 100, 90, 95 only the 90 is.
        before = card.Evaluation.EvaluationScoreRaw;
    }
}
