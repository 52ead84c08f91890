using Quorvin.Match.AtBatDrama;
using GameSituation = Quorvin.Match.Data.GameSituation;
using Inning = Quorvin.Match.AtBatDrama.Inning;

namespace Quorvin.Match;

public sealed class DuelTimingTests
{
    static Inning InningOf(string text) => new(int.Parse(text[..^1]), text[^1] == 't');

    /// Inning, whether the player's side bats, her own and the rival's score, outs, bases, and the innings that have had a duel.
    [Theory]
    [InlineData("6t", true, "2-2", 2, "-2-", "", true)]
    [InlineData("6t", true, "2-2", 1, "-2-", "", true)]          // the first duel of the match
    [InlineData("6t", true, "2-2", 1, "-2-", "2t", false)]       // there may be a better moment
    [InlineData("4t", true, "2-2", 0, "123", "", true)]
    [InlineData("4t", false, "3-3", 1, "123", "", true)]
    [InlineData("4t", false, "2-4", 1, "123", "", true)]
    [InlineData("4t", false, "2-4", 1, "123", "2t", false)]      // the rival already leads
    [InlineData("7t", false, "5-2", 2, "-2-", "", true)]         // late, and still no duel
    [InlineData("7t", false, "5-2", 2, "-2-", "3b", false)]
    [InlineData("6t", false, "6-1", 0, "12-", "", false)]        // even a home run would leave a clear lead
    [InlineData("1t", true, "0-0", 2, "12-", "", false)]         // too early for such a small chance
    [InlineData("4t", true, "2-2", 2, "1--", "", false)]
    [InlineData("6t", true, "2-2", 2, "-2-", "6t", false)]       // this half has already had its duel
    [InlineData("6t", true, "2-2", 2, "-2-", "5b", true)]
    [InlineData("5b", false, "3-1", 2, "1--", "", false)]
    [InlineData("8b", false, "3-2", 2, "-2-", "", true)]
    [InlineData("9b", true, "1-2", 2, "---", "", true)]          // the last batter
    [InlineData("9b", false, "8-1", 2, "123", "", false)]
    [InlineData("5t", true, "2-2", 2, "123", "3b", false)]       // the next duel is kept for later
    [InlineData("9b", true, "1-2", 2, "-2-", "4t 6b 8t", true)]  // the last inning always allows another one
    public void Close_moments_bring_a_duel(string inning, bool bats, string score, int outs, string bases, string played, bool isDue)
    {
        var pace = new DuelPace();
        pace.Resume(played.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(InningOf));
        var now = new GameSituation(bats)
        {
            playerScore = score[0] - '0', rivalScore = score[2] - '0', outCount = outs,
            baseSituation = new(bats, [.. bases.Select(name => name == '-' ? 0 : (ulong)name)]),
        };
        Assert.Equal(isDue, pace.IsMomentFor(now, InningOf(inning)));
    }
}
