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
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Forecasts_know_how_often_a_side_still_scores(int runs)
    {
        var played = Moments.RunChances(100, runs);
        for (int i = 0; i < played.Length; i++)
        {
            var moment = new MatchMoment(Half: 0, Lead: 0, Outs: i / 8, Runners: i % 8);
            Assert.Equal(played[i], moment.ChanceOf(runs), tolerance: 0.07);
        }
    }

    [Fact]
    public void Orders_tell_the_truth_against_weaker_and_stronger_sides() =>
        Assert.All(Forecasts.Compare(60), forecast => Assert.Equal(forecast.Came, forecast.Said, tolerance: 5));
}
