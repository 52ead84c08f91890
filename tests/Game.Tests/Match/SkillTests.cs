/*
 * Passes when the skill trials of the workbench report no fault.
 */
using Quorvin.Workbench.Baseball;

namespace Quorvin.Match;

public sealed class SkillTests
{
    [Fact]
    public void Everything_that_a_card_brings_moves_what_it_names() => Assert.Empty(SkillTrials.Faults());
}
