namespace Quorvin.SuccessCardGame;

/// Plays by itself, as the game recommends.
public static class SuccessCardResumeAuthority
{
    /// <param name="condition">Has to end by what is played.</param>
    /// <param name="skipNoMatchSection">Goes on to the next section where no match ends the old one.</param>
    public static void ForgeryHistory(Func<bool> condition, bool skipNoMatchSection)
    {
        var cards = SuccessCardManager.I;
        while (condition())
        {
            var hand = cards.GetRecommendHandCombination();
            Log.Info($"Turn: {cards.TurnInSection} Use: {string.Join(", ", hand.Select(slot => cards.Hand[slot]?.Title))}");
            cards.UseHand(hand);
            if (skipNoMatchSection && cards is { IsSectionFinish: true, MatchExitThisSection: false }) cards.StartSection();
        }
    }
}
