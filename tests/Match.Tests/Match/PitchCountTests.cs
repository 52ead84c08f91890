using Quorvin.Match.Game.Sequence;

namespace Quorvin.Match;

public sealed class PitchCountTests
{
    [Fact]
    public void Nobody_bunts_with_three_balls_or_two_strikes()
    {
        Scorebook book = new();
        var bunt = book.OwnPlay(LuaHelper.Constant.LiveResult.sacrificeBunt, Scorebook.Rival, 1, 1, "---");
        for (int i = 0; i < 100; i++)
        {
            PitchCount count = new();
            count.Begin(isShort: false);
            count.Decide(bunt, bunts: true, most: 5);
            Assert.InRange(count.Balls, 0, 2);
            Assert.InRange(count.Strikes, 0, 1);
        }
    }
}
