/*
 * Puts fresh PitchCount objects through a hundred rounds in each test, so that a result which
 * comes up only now and then still has a chance to break a limit.
 */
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

    [Fact]
    public void Steals_never_leave_a_batter_with_three_balls_before_two_strikes()
    {
        for (int i = 0; i < 100; i++)
        {
            PitchCount count = new();
            // One count lives through four rounds, since Begin and AddPitch build on what the
            // earlier rounds left behind.
            for (int steal = 0; steal < 4; steal++)
            {
                count.Begin(isShort: false);
                count.AddPitch();
                // 3-2 passes here, while 3-0 or 3-1 fails.
                Assert.True(count.Balls < 3 || count.Strikes == 2, $"{count.Balls}-{count.Strikes}");
            }
        }
    }
}
