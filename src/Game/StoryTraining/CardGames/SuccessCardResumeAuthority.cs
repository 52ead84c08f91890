namespace Quorvin.SuccessCardGame;

/// Plays automatically, following the game's suggestions.
public static class SuccessCardResumeAuthority
{
    /// <param name="condition">Must become false at some point.</param>
    /// <param name="skipNoMatchSection">Continues with the next section if the old one doesn't end with a match.</param>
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
