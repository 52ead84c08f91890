using Quorvin.Match.Data;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

public sealed class CommentaryTests : MatchOnScreen
{
    /// The plate on the field says what has become of it, and the next one is at bat before more could be read. Only why a runner stays is said.
    [Fact]
    public void In_a_hurry_the_name_beside_a_play_is_that_of_its_batter()
    {
        Open(seed: 3, speed: ThirdSpeed);
        Preferences.SetInt("MomentumExplained", 1);
        var (told, wasTold) = (0, false);
        PlayOn(() =>
        {
            var announcer = Context.Displays.Announcer!;
            // What the half before has brought is still there when the first of them is through.
            if (announcer.HasJustToldResult && !wasTold && Sequence.Instance is { AtBatIndex: > 0, Data: var data } && data.GetCurrentAtBat() is { } atBat && !atBat.IsHomeRun() && !atBat.HoldsAtThird())
            {
                Assert.Contains(atBat.Batter.LastName, announcer.Object.Find("text")!.Get<Text>()!.Value);
                told++;
            }
            wasTold = announcer.HasJustToldResult;
            return told == 6;
        }, frame: 0.05f);
    }
}
