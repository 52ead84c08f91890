/*
 * Plays matches with fixed seeds and reads the announcer's text frame by frame, to check what is
 * said, how often and when. A line stays up for many frames, so the tests either collect words in
 * a set or compare them with those of the last frame. What should have been said is in part worked
 * out afterwards from the innings of the match.
 */
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

public sealed class CommentaryTests : MatchOnScreen
{
    static readonly string[] Stories = ["MatchFieldStoryHomer", "MatchFieldStoryStreak", "MatchFieldStoryThirdTry"];

    /// The names are already on the cards. Two batters of a half mustn't have the same story.
    [Fact]
    public void In_a_hurry_only_batters_with_a_story_are_announced()
    {
        Open(seed: 19, speed: ThirdSpeed);
        Preferences.SetInt("MomentumExplained", 1);
        // The same story on many frames makes one entry. Two batters with the same story in one
        // half make two, which the grouping at the end would find.
        HashSet<(int Half, string Key, string Batter)> told = [];
        PlayOn(() =>
        {
            string words = Context.Displays.Announcer!.Object.Find("text")!.Get<Text>()!.Value, batter = Context.AtBat.Batter.LastName;
            // The plain announcement of a batter must not appear on any frame at this speed.
            Assert.NotEqual(Localize.I.Format("MatchFieldAtBat", batter), words);
            if (Array.Find(Stories, key => words == Localize.I.Format(key, batter)) is { } story) told.Add((Sequence.Instance!.HalfInningIndex, story, batter));
            return Sequence.Instance!.InningIndex == MatchCommon.LateInning - 1;
        }, frame: 0.05f);
        Assert.InRange(told.Count, 1, 12);
        Assert.All(told.GroupBy(story => (story.Half, story.Key)), same => Assert.Single(same));
    }

    /// Only lines without names can be compared.
    [Fact]
    public void The_announcer_says_nothing_twice_in_a_match()
    {
        Open(seed: 4, speed: Slowest);
        var known = Manager.Master.MatchLiveComment.Select(row => row.comment).Where(line => !line.Contains('@')).ToHashSet();
        List<string> heard = [];
        string last = "";
        PlayOn(() =>
        {
            string words = Context.Displays.Announcer!.Object.Find("text")!.Get<Text>()!.Value;
            // Counts a line when it appears, not while it stays. If it comes back after other
            // words, it is counted again and the test fails.
            if (words != last && known.Contains(words)) heard.Add(words);
            last = words;
            return Scene.IsFinished;
        }, mostFrames: 40000, frame: 0.05f);
        // A match with few known lines would prove little about repetition.
        Assert.True(heard.Count > 20);
        Assert.Equal(heard.Distinct(), heard);
    }

    /// Otherwise it would only look like another way of throwing. The first few times, it also says who made the decision.
    [Fact]
    public void A_pitcher_whom_her_bench_sends_is_announced()
    {
        Open(seed: 4, speed: SecondSpeed);
        var match = Context.GameData!;
        HashSet<string> heard = [];
        PlayOn(() =>
        {
            heard.Add(Context.Displays.Announcer!.Object.Find("text")!.Get<Text>()!.Value);
            return Scene.IsFinished;
        }, mostFrames: 40000, frame: 0.05f);
        // Can only be worked out after the match. For each side, Distinct keeps the pitchers in
        // order of appearance and Skip(1) leaves out the one who started. While the player's side
        // bats, the pitcher is the rival's, hence the key for her.
        string[] news = [.. match.innings.GroupBy(half => half.IsPlayerTurn)
            .SelectMany(side => side.SelectMany(half => half.atBats).Select(play => play.Pitcher.LastName).Distinct().Skip(1)
            .Select(name => Localize.I.Format(side.Key ? "MatchFieldNewRivalPitcher" : "MatchFieldNewPitcherByNotes", name)))];
        Assert.NotEmpty(news);
        // The announcement may be part of a longer text, so it is searched for and not compared as
        // a whole.
        Assert.All(news, words => Assert.Contains(heard, line => line.Contains(words, StringComparison.Ordinal)));
    }

    /// The player has seen her in a duel, or has skipped the innings since then.
    [Fact]
    public void Nobody_is_announced_who_has_pitched_already()
    {
        foreach (int seed in new[] { 3, 4 })      // she comes in during the skipped innings, or before them
        {
            Open(seed, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
            var match = Context.GameData!;
            string last = "";
            PlayOn(() =>
            {
                // Resumes whenever the match waits for the player, and otherwise skips ahead in
                // the two innings given, unless a skip is already under way.
                if (Speed.IsWaiting) Speed.Play();
                else if (Sequence.Instance!.InningIndex is 5 or 6 && !Speed.IsSeeking) Speed.Skip();
                string words = Context.Displays.Announcer!.Object.Find("text")!.Get<Text>()!.Value;
                // The current at bat is left out, because its pitcher may be new and rightly
                // announced. Anyone who pitched in an earlier one must not be.
                if (words != last)
                    foreach (var pitcher in match.innings.SelectMany(half => half.atBats).SkipLast(1).Select(play => play.Pitcher.LastName).Distinct())
                        Assert.DoesNotContain(Localize.I.Format("MatchFieldNewRivalPitcher", pitcher), words);
                last = words;
                return Scene.IsFinished;
            }, mostFrames: 40000, frame: 0.05f);
        }
    }

    [Theory]
    [InlineData(Slowest)]
    [InlineData(SecondSpeed)]
    public void Nothing_is_said_of_the_next_pitch_or_batter_while_a_play_is_seen(int speed)
    {
        Open(seed: 4, speed: speed);
        Preferences.SetInt("MomentumExplained", 1);
        int seen = 0, told = 0, wrong = 0;
        PlayOn(() =>
        {
            if (Context.Displays is { HitBall.IsUnread: true, Announcer: { } announcer })
            {
                string words = announcer.Object.Find("text")!.Get<Text>()!.Value;
                bool isRead = announcer.Object.Get<Group>()!.Alpha > 0.5f;
                // Both are words about what comes next: the default comment, and the announcement
                // of the batter. They only count while the text is opaque enough to be read.
                bool isOld = isRead && (words == Localize.I.Get("MatchAnnouncerDefaultComment")
                    || words == Localize.I.Format("MatchFieldAtBat", Context.AtBat.Batter.LastName));
                // Counts frames in a row and starts again at zero once the words are gone. Four
                // frames of 0.05 are tolerated, the fifth fails.
                wrong = isOld ? wrong + 1 : 0;
                Assert.True(wrong < 5, words);      // it takes a moment to disappear
                seen++;
                if (isRead) told++;
            }
            return Sequence.Instance!.InningIndex == 2;
        }, mostFrames: 20000, frame: 0.05f);
        // The announcer mustn't pass by keeping silent: at least a quarter of the frames with an
        // unread play must have readable words.
        Assert.InRange(told, seen / 4, seen);
    }
}
