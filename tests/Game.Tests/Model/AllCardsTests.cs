/*
 * Raises each player card through all its levels and then through seven limit breaks, once plain
 * and once as hall of fame, and demands that its score never falls. Check recalculates the card
 * and carries the last score along by reference, so the steps must run in rising order.
 */
namespace Quorvin.Model;

/// The rules over the real tables.
public class AllCardsTests
{
    static IEnumerable<Master.Character> Players => Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial() && card.id != Character.DEFAULT_CHARACTER_ID);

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
                int before = 0;
                // The text sets the level while it is built, which happens before Check runs.
                for (int level = 1; level <= row.GetMaxLevel(hallOfFame); level++) Check(card, $"level {card.level = level}", ref before);
                foreach (int status in new[] { 1, 2, 3, 4, 5, 6, 7 })
                {
                    // The breaks add up on the card that has already reached its highest level.
                    card.excesses = card.Excesses.IncrByStatusType(status, 1);
                    Check(card, $"limit break {status}", ref before);
                }
            }
        Assert.Empty(faults.Take(5));

        void Check(Character card, string what, ref int before)
        {
            card.RefreshStatus();
            card.Evaluation.ReCalculate();
            var (fielder, pitcher) = (card.FielderStatus!, card.PitcherStatus);
            bool sane = fielder.IsAllZeroOrMore && fielder.Total is > 1000 and < 60000 && pitcher is null or { ballSpeed: > 80 and < 170, stamina: > 0 and < 15000 };
            if (!sane || card.Evaluation.EvaluationScoreRaw < before)
                faults.Add($"{card.characterId} at {what}: {fielder.Total} {pitcher?.ballSpeed} {card.Evaluation.EvaluationScoreRaw} after {before}");
            // Updated after a fault too, so one drop is reported once and not again at each later
            // level.
            before = card.Evaluation.EvaluationScoreRaw;
        }
    }
}
