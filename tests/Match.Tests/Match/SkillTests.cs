/*
 * Holds cards, orders and forecasts to what simulated play gives, failing when an effect is
 * missing or a forecast strays beyond its tolerance.
 */
using Quorvin.Match.Data;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Match;

public sealed class SkillTests
{
    [Fact]
    public void Everything_that_a_card_brings_moves_what_it_names() => Assert.Empty(SkillTrials.Faults());

    [Fact]
    public void Every_order_helps_in_a_moment_that_suits_it() => Assert.DoesNotContain(Moments.Run(250), trial => trial.Gain <= 0);

    /// The promises on the cards of orders depend on it.
    [Fact]
    public void Forecasts_know_how_often_a_side_still_scores()
    {
        foreach (var (i, played) in Moments.RunChances(400).Index())
        {
            // The index packs outs and bases together: 13 means one out (13 / 8) and runner
            // pattern 5 (13 % 8).
            var moment = new MatchMoment(Half: 0, Lead: 0, Outs: i / 8, Runners: i % 8);
            for (int runs = 1; runs <= played.Length; runs++) Assert.Equal(played[runs - 1], moment.ChanceOf(runs), tolerance: 0.07);
        }
    }

    [Fact]
    public void Orders_tell_the_truth_against_weaker_and_stronger_sides() =>
        Assert.All(Forecasts.Compare(60), forecast => Assert.Equal(forecast.Came, forecast.Said, tolerance: 5));
}
