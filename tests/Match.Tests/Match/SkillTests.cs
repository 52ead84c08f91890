using Quorvin.Workbench.Baseball;

namespace Quorvin.Match;

public sealed class SkillTests
{
    [Fact]
    public void Everything_that_a_card_brings_moves_what_it_names() => Assert.Empty(SkillTrials.Faults());

    [Fact]
    public void Every_order_helps_in_a_moment_that_suits_it() => Assert.DoesNotContain(Moments.Run(250), trial => trial.Gain <= 0);
}
