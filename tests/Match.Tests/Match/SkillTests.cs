using Quorvin.Match.Data;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Match;

public sealed class SkillTests
{
    [Fact]
    public void Everything_that_a_card_brings_moves_what_it_names() => Assert.Empty(SkillTrials.Faults());

    [Fact]
    public void Every_order_helps_in_a_moment_that_suits_it() => Assert.DoesNotContain(Moments.Run(250), trial => trial.Gain <= 0);

    /// What the cards of orders promise rests on it.
    [Fact]
    public void Forecasts_know_how_often_a_side_still_scores()
    {
        var played = Moments.RunChances(100);
        for (int i = 0; i < played.Length; i++) Assert.Equal(played[i], new MatchMoment(Half: 0, Lead: 0, Outs: i / 8, Runners: i % 8).RunChance, tolerance: 0.07);
    }
}
