/*
 * Checks the innings that InningRuns.Of makes for four kinds of result, with 200 seeds each. The
 * sign of a lost match is turned, so one set of checks serves both results.
 */
using Quorvin.Success;

namespace Quorvin.StoryTraining;

public sealed class InningRunsTests
{
    [Theory]
    [InlineData(true, 1, 2)]
    [InlineData(false, 0.9f, 2)]
    [InlineData(true, 1.5f, 5)]
    [InlineData(false, 0, 7)]
    public void A_match_goes_as_clearly_as_it_was_won_and_each_time_in_another_way(bool win, float share, int highestLead)
    {
        var matches = Enumerable.Range(0, 200).Select(seed => InningRuns.Of(win, share, new(seed))).ToList();
        Assert.All(matches, match =>
        {
            // With a highest lead of 5 the final margin must be 4 or 5, with 2 it may be 1 or 2.
            Assert.InRange((match.Own.Sum() - match.Rival.Sum()) * (win ? 1 : -1), highestLead > 2 ? highestLead - 1 : 1, highestLead);
            Assert.True(LeadAfter(match, match.Deciding) > 0 && (match.Deciding == 0 || LeadAfter(match, match.Deciding - 1) <= 0));
            if (highestLead == 2) Assert.InRange(match.Deciding, 5, 8);
            // The rivals bat last, and not at all if they have already won.
            if (!win && match.Own.Sum() < match.Rival[..8].Sum()) Assert.Equal(0, match.Rival[8]);
        });
        // Without this, a fixed deciding inning would pass too.
        Assert.True(matches.Select(match => match.Deciding).Distinct().Count() > 2);

        int LeadAfter(InningRuns match, int inning) => (match.Own[..(inning + 1)].Sum() - match.Rival[..(inning + 1)].Sum()) * (win ? 1 : -1);
    }
}
