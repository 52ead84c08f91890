using Quorvin.Match.Data;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

public sealed class CommentaryTests : MatchOnScreen
{
    static readonly string[] Stories = ["MatchFieldStoryHomer", "MatchFieldStoryStreak", "MatchFieldStoryThirdTry"];

    /// The cards show the names already.
    [Fact]
    public void In_a_hurry_only_batters_with_a_story_are_announced()
    {
        Open(seed: 3, speed: ThirdSpeed);
        Preferences.SetInt("MomentumExplained", 1);
        HashSet<(int, string)> told = [];
        PlayOn(() =>
        {
            string words = Context.Displays.Announcer!.Object.Find("text")!.Get<Text>()!.Value, batter = Context.AtBat.Batter.LastName;
            Assert.NotEqual(Localize.I.Format("MatchFieldAtBat", batter), words);
            if (Array.Exists(Stories, key => words == Localize.I.Format(key, batter))) told.Add((Sequence.Instance!.HalfInningIndex, words));
            return Sequence.Instance!.InningIndex == MatchCommon.LateInning - 1;
        }, frame: 0.05f);
        Assert.InRange(told.Count, 1, 12);
    }
}
