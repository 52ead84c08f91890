/*
 * Checks what the match screen shows over the play: cut-in scenes, captions over results, titles
 * over stops and the labels that share the screen with them. Tests of the screen call Open, take a
 * scene from a layout, from StageDirector or from Cutin, and mostly run it through Sequence while
 * host steps time until a condition holds. Other tests pass invented situations straight to the
 * functions that choose a caption, a title or a cause. Situation builds those inputs for both
 * kinds from a score such as "3-2" and three characters for the bases. Open has to come before
 * anything that reads Parent, since Parent depends on Sequence.Instance.
 */
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.Match.Animation.NeoStage;
using BallisticResultController = Quorvin.Match.AtBatDrama.BallisticResultController;
using Quorvin.Match.Data;
using Cutin = Quorvin.Match.Game.Sequence.Cutin;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Animation.NeoStage.StopInformationHelper;
using static Quorvin.Match.Game.Ui.Directing;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

public sealed partial class CutInTests : MatchOnScreen
{
    /// <summary>
    /// Relative to the root of Layouts. ContentFiles wants the same path with "layouts/" before it
    /// and ".xml" after it, so code that goes from one to the other has to add or cut both.
    /// </summary>
    const string Folder = "layouts/Match/Stage";

    /// <summary>
    /// Looked up at each use and not kept, so it follows Sequence.Instance in tests that open
    /// several matches. It throws if no sequence exists yet.
    /// </summary>
    SceneObject Parent => Sequence.Instance!.CutInParent;

    /// <summary>
    /// Returns only when the sequence has run the scene to its end, so the caller can check at once
    /// what is left of it. A scene that never ends keeps the wait in host.Until going.
    /// </summary>
    void Play(StageSetAnimationController scene)
    {
        var end = Sequence.Instance!.Run(scene.Play());
        host.Until(() => end.Done);
    }

    /// For all states in the animation. A scene that never ends by itself is logged.
    [Fact]
    public void Every_scene_ends_by_itself_after_each_of_its_triggers()
    {
        Open(seed: 1);
        using var stopped = Speed.Hold();
        // Begun after Open, so warnings from opening the match don't count against the scenes.
        using var log = new LogLines(LogLevel.Warning);
        int played = 0;
        foreach (string file in ContentFiles.List(Folder).Where(file => file.EndsWith(".xml")))
        {
            // Cuts both ends off: "layouts/Match/Stage/PointGet.xml" becomes
            // "Match/Stage/PointGet", the form that Layouts.Get is given everywhere here.
            var layout = Layouts.Get(file["layouts/".Length..^".xml".Length]);
            // The folder also may hold layouts without this controller. They can't be played as
            // scenes and aren't counted.
            if (layout.Get<StageSetAnimationController>() == null) continue;
            string text = System.Text.Encoding.UTF8.GetString(ContentFiles.Read(file)!);
            // A layout that builds on another one takes its triggers from there, so the text of
            // the base replaces its own before the search. Just one step is followed: a base of
            // the base isn't read.
            if (Base().Match(text) is { Success: true } origin)
                text = System.Text.Encoding.UTF8.GetString(ContentFiles.Read($"layouts/{origin.Groups[1]}.xml")!);
            // A layout without a trigger still gets one round, with an empty name, because of
            // DefaultIfEmpty. A name that stands on two matching lines is played twice.
            string[] triggers = [.. Trigger().Matches(text).Select(way => way.Groups[1].Value).DefaultIfEmpty("")];
            foreach (string trigger in triggers)
            {
                // Each trigger needs a new copy, since a played scene is no longer alive, as the
                // check after Play demands.
                var scene = layout.Copy<StageSetAnimationController>(Parent);
                scene.SetTriggerDelay(trigger);
                Play(scene);
                Assert.False(scene.Alive());
                played++;
            }
        }
        // These two are put together by StageDirector from arts and a tide breaker, so the loop
        // over the files doesn't cover this way of making them. They add to the log but not to the
        // count.
        foreach (var scene in new[] { StageDirector.GetLibrettoTacticArts([(1010024, true, true), (1030024, false, true)], Parent),
            StageDirector.GetLibrettoTideBreak(TideBreaker.Find(1030024, own: true)!, Parent) })
        {
            Sequence.Instance!.Run(scene.Play());
            host.Until(() => scene.IsCompleted);
        }
        Assert.Empty(log.Lines);
        // Guards the loops themselves: if the folder, the file filter or the controller check let
        // nothing through, no scene would be played and the checks above would pass without
        // testing anything.
        Assert.InRange(played, 40, 100);
    }

    /// <summary>
    /// Each copy is compared with the one just before it, so the first and the third may look
    /// alike. What is forbidden is the same look twice in a row.
    /// </summary>
    [Theory]
    [InlineData("ResultSmall")]
    [InlineData("ResultHuge")]
    public void No_scene_is_laid_out_like_the_last_one_and_words_can_be_read_in_all(string layout)
    {
        Open(seed: 1);
        List<object> looks = [];
        for (int i = 0; i < 6; i++)
        {
            var scene = Layouts.Get($"Match/Stage/{layout}").Copy<CharacterAnimationController>(Parent);
            scene.SetSamePlayerCharacter(Context.AtBat.Batter.PlayerCharacter);
            Arrangement.Vary(scene.Object);
            // A layout may be mirrored, but not its words and faces. In each part the point one
            // unit along x must land further right on the screen than the origin; under a mirrored
            // parent it would land further left. Inactive parts are checked too, as they may be
            // shown later.
            foreach (var part in scene.Object.AllInChildren<Visual>(inactive: true).Where(part => part is Text or Portrait))
                Assert.True(part.Rect.ToScreen(new(1, 0)).X > part.Rect.ToScreen(default).X, part.Object.Path);
            var panel = scene.Object.Find("panel")!.Rect;
            looks.Add((panel.Middle, panel.Size));
            scene.Object.Destroy();
        }
        // Zipping the list with itself shifted by one gives the neighbours: six looks make five
        // pairs. Each look is a pair of middle and size, so a change in either is enough.
        Assert.All(looks.Zip(looks.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    /// <summary>
    /// The helmet is judged by the pose: no portrait in the three fielding parts may have "stroll".
    /// The arrangement varies from copy to copy, so one copy could pass by luck; six make that less
    /// likely.
    /// </summary>
    [Fact]
    public void Nobody_in_the_field_wears_a_helmet_however_a_scene_is_laid_out()
    {
        Open(seed: 1);
        for (int i = 0; i < 6; i++)
        {
            var scene = Layouts.Get("Match/Stage/ResultSmall").Copy<CharacterAnimationController>(Parent);
            scene.SetSamePlayerCharacter(Context.AtBat.Pitcher.PlayerCharacter);
            Arrangement.Vary(scene.Object);
            foreach (string play in new[] { "pitching", "digging", "jumping" })
                Assert.All(scene.Object.Find(play)!.AllInChildren<Portrait>(inactive: true), girl => Assert.NotEqual("stroll", girl.Pose));     // like batters
            scene.Object.Destroy();
        }
    }

    /// <summary>
    /// Without the Multiline option the caret matches only at the very start of the text. So the
    /// root tag has to come first, with "use" as its first attribute, and the group holds the path
    /// of the base layout.
    /// </summary>
    [GeneratedRegex("^<\\w+ use=\"([^\"]+)\"")] private static partial Regex Base();
    /// <summary>
    /// Reads line by line. "on hit from Start " yields "hit", while a line that leaves any state
    /// other than Start or In is passed over. The space after the state is part of the pattern, so
    /// a longer name beginning with "In" doesn't match.
    /// </summary>
    [GeneratedRegex("^ *on (\\w+) from (?:Start|In) ", RegexOptions.Multiline)] private static partial Regex Trigger();

    /// With the player's setting for many scenes. At the highest speed, pairs, faces and scoring runners are left out.
    [Theory]
    [InlineData(SecondSpeed, 5)]
    [InlineData(Fastest, 3)]
    public void Whole_matches_with_all_their_scenes_leave_no_complaint(int speed, int kinds)
    {
        using var log = new LogLines(LogLevel.Warning);
        // Shared by the four matches, because a single one needn't bring up each kind of scene.
        HashSet<Libretto.StageState> seen = [];
        for (int seed = 1; seed <= 4; seed++)
        {
            var match = Open(seed, speed: speed);
            DirectingVolume = (int)Frequently.Full;
            // Pairs are made from the team of this very match, so they can only be set after Open
            // has returned it.
            Player.Buddies.Set(new() { buddies = [.. Friends(match)] });
            // The condition does two jobs: each time PlayOn asks whether to stop, it also notes
            // which scenes are on the screen. A scene is therefore caught while it plays, without
            // any hook in the code that starts it.
            PlayOn(() =>
            {
                // The first type that fits decides, and whatever is none of the four named ones
                // counts as Tactics. A new kind of scene would land there unnoticed and leave the
                // number of kinds as it is.
                seen.UnionWith(Parent.AllInChildren<StageSetAnimationController>().Select(scene => scene switch
                {
                    BuddyAnimationController => Libretto.StageState.Buddy,
                    ScoreController => Libretto.StageState.Score,
                    TrustAnimationController => Libretto.StageState.Trust,
                    AtBatAnimationController => Libretto.StageState.Result,
                    _ => Libretto.StageState.Tactics,
                }));
                return Scene.IsFinished;
            }, mostFrames: 20000);
            // PlayOn may have stopped for the scene being finished, so the logic is asked as well.
            // After that no scene may be left hanging under the parent.
            Assert.True(match.LogicCore.IsGameSet());
            Assert.Empty(Parent.AllInChildren<StageSetAnimationController>());
        }
        Assert.Empty(log.Lines);
        // The switch can yield five kinds, so at SecondSpeed each of them has to come up at least
        // once in the four matches.
        Assert.Equal(kinds, seen.Count);
    }

    /// <summary>
    /// Chains neighbours in the sorted list of profiles: 3, 5 and 8 give the pairs 3 with 5 and 5
    /// with 8. Distinct keeps a girl from being paired with herself, and sorting puts the smaller
    /// id first. A team with a single profile gives no pair.
    /// </summary>
    static IEnumerable<PlayerBuddy> Friends(Data.Game match)
    {
        int[] girls = [.. match.playerTeam.members.Select(member => member.character!.characterProfileId).Distinct().Order()];
        return girls.Zip(girls.Skip(1), (one, other) => new PlayerBuddy { primaryProfileId = one, secondaryProfileId = other, level = 4 });
    }

    [Fact]
    public void Trust_in_the_players_is_said_briefly_once_it_is_known()
    {
        // Three earlier matches are the point from which the scene is brief: it must still be seen
        // for a frame, but for no more than half the frames it takes after two.
        Assert.InRange(FramesOfTrust(matchesBefore: 3), 1, FramesOfTrust(matchesBefore: 2) / 2);

        int FramesOfTrust(int matchesBefore)
        {
            Open(seed: 1, speed: SecondSpeed);
            // Set anew in each call and before any play, so neither measurement depends on what
            // the other one left behind.
            Preferences.SetInt("TrustThePlayersSeen", matchesBefore);
            int frames = 0;
            PlayOn(() =>
            {
                // Counts frames while a scene is up and stops at the first frame without one after
                // that, so only its first appearance is measured. The short frame of 0.02 makes
                // the count fine enough to compare halves: 50 frames are one second.
                bool shown = Parent.AllInChildren<TacticsAnimationController>().Any();
                if (shown) frames++;
                return frames > 0 && !shown;
            }, frame: 0.02f);
            return frames;
        }
    }

    [Fact]
    public void Why_a_match_stops_is_said_briefly_when_it_comes_again()
    {
        Open(seed: 1, speed: SecondSpeed);
        host.Seconds(1);
        using var stopped = Speed.Hold();
        MatchStopSetting.Reason = CauseType.Pinch;
        // Measures in the time of the host's world, not of the clock on the wall, so a slow
        // machine doesn't change the result. A new cut-in is fetched in each call, since the
        // choice between long and brief is made anew.
        double Length()
        {
            var words = Sequence.Instance!.Get<Cutin>()!.GetStopInformationCutIn()!;
            double begun = host.World.Time;
            Sequence.Instance.Run(words.Play());
            host.Until(() => words.IsCompleted);
            return host.World.Time - begun;
        }
        // The order of these two lines is the test: the first call shows the words for the first
        // time and takes the full length, the second repeats them and has to be shorter. Another
        // call before them would use up the first showing.
        Assert.InRange(Length(), 1.4, 1.8);
        Assert.InRange(Length(), 0.6, 1);
    }

    [Fact]
    public void A_scene_stays_until_its_words_are_read()
    {
        Open(seed: 1, speed: SecondSpeed);
        using var stopped = Speed.Hold();
        // Plays the same scene with a balloon of the given number of letters and returns how long
        // it stays, in world time.
        double Length(int letters)
        {
            var scene = Layouts.Get("Match/Stage/AtBatCutIn").Copy<AtBatAnimationController>(Parent);
            var balloon = scene.Object.Find("batting")!.Find("right")!.Find("balloon")!;
            // With no letters the balloon is hidden, so Length(0) gives the bare length of the
            // scene to compare with.
            balloon.Active = letters > 0;
            balloon.Find<Text>("label").Value = new('a', letters);
            scene.SetOffenseTrigger();
            double begun = host.World.Time;
            var end = Sequence.Instance!.Run(scene.Play());
            host.Until(() => end.Done);
            return host.World.Time - begun;
        }
        // The bare scene takes 1 to 1.6 seconds and sixty letters hold it for 3 to 3.6, so the
        // words add about two seconds. A scene of fixed length would fail one of the two checks.
        Assert.InRange(Length(0), 1, 1.6);
        Assert.InRange(Length(60), 3, 3.6);
    }

    [Fact]
    public void The_score_counts_up_run_by_run_and_a_tap_ends_it()
    {
        Open(seed: 1);
        using var stopped = Speed.Hold();
        var board = Layouts.Get("Match/Stage/PointGet").Copy<ScoreController>(Parent);
        // The first score is the one before the play and the second the one after it: the player's
        // side goes from 2 to 5 while the rivals stay at 3.
        board.SetScore(new(2, 3), new(5, 3));
        List<string> shown = [];
        var end = Sequence.Instance!.Run(board.Play());
        host.Until(() =>
        {
            // Looked at on each step of the wait, but noted only when the text has changed, so the
            // list holds the steps and not the frames. Alive is asked first because the text can't
            // be looked up once the board is gone.
            if (board.Alive() && board.Object.Find("playerScoreText")!.Get<Text>()!.Value is var score && score != shown.LastOrDefault()) shown.Add(score);
            return end.Done;
        });
        // The old score has to be seen before the counting starts, hence the 2 in front.
        Assert.Equal(["2", "3", "4", "5"], shown);

        double begun = host.World.Time;
        var next = Layouts.Get("Match/Stage/Trust").Copy<TrustAnimationController>(Parent);
        next.ScoreController.SetScore(new(0, 0), new(4, 0));
        end = Sequence.Instance.Run(next.Play());
        host.Seconds(0.4f);
        host.Tap("touch");
        host.Until(() => end.Done);
        // The tap comes after 0.4 seconds, so an earlier end would mean that the scene stopped
        // without it. At most 0.3 seconds may pass after the tap, although four runs were still to
        // be counted.
        Assert.InRange(host.World.Time - begun, 0.4, 0.7);
    }

    [Theory]
    [InlineData("PointGet", false)]
    [InlineData("TurningPoint", true)]      // each plate is below a girl of the same school
    public void At_home_the_visitors_score_comes_first_unless_the_players_girl_stands_there(string scene, bool isOwnFirst)
    {
        Open(seed: 1);
        // The player's side now bats last and so plays at home. That makes the rivals the
        // visitors, whose plate belongs on the left unless the scene ties the plates to the girls.
        Context.GameData!.isBatFirst = false;
        var board = Layouts.Get($"Match/Stage/{scene}").Copy<ScoreController>(Parent).Object;
        board.Active = true;
        Assert.Equal(isOwnFirst, board.Find("own")!.Rect.Position.X < board.Find("rival")!.Rect.Position.X);
    }

    /// <summary>
    /// Who comes first decides: a verdict already on the screen gives its words to the scoreboard
    /// and disappears, while one shown over a running scoreboard stays where it is and must keep
    /// clear of the rivals' plate.
    /// </summary>
    [Fact]
    public void What_has_come_of_an_order_moves_to_the_new_score_and_names_no_play_twice()
    {
        Open(seed: 1);
        using var stopped = Speed.Hold();
        // Any order of this group will do, as only its line of text is compared.
        var order = Manager.Master.Tactic.First(order => order.groupId == TacticGroup.BreakingBalls);
        var news = new OrderNews(order, "They tied it", IsGood: false);
        var verdict = Context.Displays.OrderVerdict!;
        verdict.Show(news);
        var board = Layouts.Get("Match/Stage/PointGet").Copy<ScoreController>(Parent);
        board.SetScore(new(0, 0), new(0, 1));
        Sequence.Instance!.Run(board.Play());
        host.Seconds(0.1f);
        Assert.False(verdict.IsSeen);
        Assert.Equal(news.Line, board.Object.Find("order")!.Find<Text>("words").Value);
        // If the score is there first, its names stay visible.
        verdict.Show(news);
        host.Seconds(0.3f);
        Assert.True(verdict.IsSeen);
        Assert.Equal(0, verdict.Rect.Overlap(board.Object.Find("rival")!.Rect));
    }

    [Fact]
    public void Over_a_scene_what_has_come_of_an_order_leaves_the_way_to_the_end_in_sight()
    {
        Open(seed: 1);
        host.Seconds(1);
        var (verdict, button) = (Context.Displays.OrderVerdict!, Scene.Object.Find("wayToEnd")!);
        Context.Displays.SpeedHints!.OffersEnd = true;
        Sequence.Instance!.Run(Layouts.Get("Match/Stage/ResultHuge").Copy<StageSetAnimationController>(Parent).Play());
        verdict.Show(new(Manager.Master.Tactic.First(order => order.groupId == TacticGroup.BreakingBalls), "Struck her out", IsGood: true));
        host.Seconds(0.4f);
        // Both have to be in sight before their places are compared, or an overlap of zero would
        // prove nothing.
        Assert.True(verdict.IsSeen && button.ActiveInTree);
        Assert.Equal(0, verdict.Rect.Overlap(button.Rect));
    }

    [Fact]
    public void The_way_to_the_end_waits_for_news_about_the_energy()
    {
        Open(seed: 1, speed: Slowest);
        host.Seconds(1);
        var (news, hints) = (Context.Displays.EnergyNews!, Context.Displays.SpeedHints!);
        hints.OffersEnd = true;
        news.TellFilled(5, 20);
        host.Seconds(0.3f);
        // Both want to be seen at the same time: the end is already on offer, yet the button is
        // held back as long as the news is up.
        Assert.True(news.IsSeen && !hints.ShowsWayToEnd);
        host.Until(() => !news.IsSeen);
        // Leaves the hints a moment to notice that the news has gone before the button is
        // expected.
        host.Seconds(0.1f);
        Assert.True(hints.ShowsWayToEnd);
    }

    [Theory]
    [InlineData(1001101109, null)]
    [InlineData(1001101110, "MatchFieldChapterWon")]
    [InlineData(1001303110, "MatchFieldGameWon1001303110")]
    [InlineData(2000001108, "MatchFieldFestivalWon")]
    public void The_last_match_of_a_chapter_tells_what_it_decides(uint stage, string? triumph)
    {
        var match = Open(seed: 1);
        // The match is opened as usual and only then given another stage, so the key has to be
        // worked out from the stage when it is asked for.
        match.resultArg.MainMatchParam = new() { StageId = stage };
        Assert.Equal(triumph, match.TriumphKey);
        // Each triumph needs a second text under the same key with "Stakes" at its end:
        // MatchFieldChapterWon needs MatchFieldChapterWonStakes. A null key means that the match
        // decides nothing more, so there is no text to look for.
        if (triumph != null) Assert.True(Localize.I.HasKey($"{triumph}Stakes"));
    }

    /// With the last swing or the last out.
    [Theory]
    [InlineData(true, false, "MatchCutinWalkOff")]
    [InlineData(true, true, "MatchFieldGameWon1001202110")]
    [InlineData(false, true, "MatchFieldGameWon1001202110")]
    [InlineData(false, false, "MatchFieldGameWon")]
    public void Everybody_runs_together_after_a_win(bool isWalkOff, bool isFinal, string words)
    {
        var match = Open(seed: 1);
        host.Seconds(1);
        match.playerScore = 5;
        // The final has words of its own, and they win over those for a walk-off: with both flags
        // set, the text of the stage is expected.
        match.resultArg.MainMatchParam = new() { StageId = isFinal ? 1001202110u : 1001202101u };
        // The player's side is at home in all rows. For a walk-off it bats in the bottom of the
        // last inning; otherwise the rivals bat in the top, and the match ends there because they
        // are still behind.
        var half = new Data.Inning(MatchCommon.InningMax, isTop: !isWalkOff, isPlayer: isWalkOff);
        // A walk-off goes from 4-4 to 5-4 with this play, while a last out leaves 5-4 as it was.
        // The flags for turn and half have to agree with the half-inning above.
        half.atBats.Add(new AtBatSnapShot(Context.AtBat)
        {
            IsPlayerTurn = isWalkOff, InningNumber = half.number, TopFlag = !isWalkOff,
            BeforeGameSituation = Situation(isWalkOff ? "4-4" : "5-4", ownTurn: isWalkOff), AfterGameSituation = Situation("5-4", ownTurn: isWalkOff),
        });
        var end = Sequence.Instance!.Run(Sequence.Instance.Get<Game.Sequence.Gameset>()!.Play(half));
        host.Until(() => end.Done);
        var celebration = host.Find("confetti").Parent!;
        Assert.Equal(Localize.I.Get(words), celebration.Find<Text>("words").Value);
        // The whole line-up has to be in the picture, not just whoever decided the match.
        Assert.Equal(MatchCommon.MemberCurrentMax, celebration.AllInChildren<CharacterImage>().Count);
    }

    [Fact]
    public void A_home_run_is_seen_flying_before_she_trots_home_and_counts_when_she_comes_home()
    {
        int seed = 1;
        // No seed is known to bring a home run, so matches are played one after another until the
        // ball is seen flying. A match that finishes without one leads to the next seed.
        do
        {
            Open(seed++, speed: SecondSpeed);
            PlayOn(() => Shown("flight") != null || Scene.IsFinished, mostFrames: 20000);
        }
        while (Shown("flight") == null);
        // Found by the member id of the current at-bat, while the flight is still on the screen
        // and the at-bat hasn't changed.
        var batter = Scene.Object.AllInChildren<FigurePlace>().Single(place => place.Member!.id == Sequence.Instance!.Data.GetCurrentAtBat()!.Batter.memberId);
        var start = batter.Rect.Position;
        PlayOn(() => Shown("flight") == null);
        // Her place was noted when the flight appeared and is compared when it has gone, so she
        // hasn't set off in the meantime.
        Assert.Equal(start, batter.Rect.Position);
        PlayOn(() => Shown("scoreController") != null);
        // The score may appear only in the last fifth of the moment, when she is nearly home.
        Assert.InRange(Sequence.Instance!.Moment!.Share, 0.8f, 1);

        // Null both when the part is missing and when it is there but hidden, so callers can wait
        // for either change with one test.
        SceneObject? Shown(string name) => Parent.Find(name) is { ActiveInTree: true } part ? part : null;
    }

    /// With a tied score, the runner from third decides it; one run behind, the runner from second.
    [Theory]
    [InlineData("4-4", 0)]
    [InlineData("3-4", 1)]
    public void The_runner_who_decides_a_walk_off_is_seen_coming_home(string before, int runner)
    {
        var match = Open(seed: 1);
        host.Seconds(1);
        using var stopped = Speed.Hold();
        // The batter is left out, as she can't be on a base at the same time. Index 0 will stand
        // on third, 1 on second and 2 on first, the order in which they come home.
        Member[] runners = [.. match.playerTeam.members.Where(member => member.id != Context.AtBat.Batter.memberId).Take(3)];
        var play = new AtBatSnapShot(Context.AtBat)
        {
            IsPlayerTurn = true, InningNumber = MatchCommon.InningMax, TopFlag = false, Result = LuaHelper.Constant.LiveResult.threeBaseHit,
            BeforeGameSituation = Situation(before), AfterGameSituation = Situation("6-4"),
        };
        // Bases are listed from first to third, so the runners go in backwards. At 3-4 the first
        // one home only ties and the second one wins, which is why that row expects index 1.
        play.BeforeGameSituation.baseSituation = new(true, [runners[2].id, runners[1].id, runners[0].id]);
        // The bases were filled after the snapshot was built, so what it has cached is dropped
        // before the director reads it.
        play.ClearStatusCache();
        var film = StageDirector.GetLibrettoWalkOff(play, Parent);
        Sequence.Instance!.Run(film.Play());
        // The waits also check the order: she slides first, the tag comes after that, and only
        // then may the film end.
        host.Until(() => host.Shows("slides"));
        Assert.Equal(runners[runner].characterId, host.Find("slides").Get<CharacterImage>()!.Model!.id);
        Assert.False(host.Shows("sprints")); // otherwise she would be shown twice
        host.Until(() => host.Shows("tags")); // the catcher is too late
        host.Until(() => film.IsCompleted);
    }

    /// The scripts have already decided the pitch.
    [Theory]
    [InlineData("1-4", "5-4", false)]
    [InlineData("4-1", "4-5", true)]
    public void Faces_before_a_pitch_follow_the_score_and_not_what_comes_of_it(string before, string after, bool isSure)
    {
        Open(seed: 1);
        using var stopped = Speed.Hold();
        bool own = Context.AtBat.IsPlayerTurn;
        // The lead changes hands with the play, so faces that followed the outcome would be
        // exactly the wrong way round. The scores are written from the player's side, whichever
        // side is at bat.
        var play = new AtBatSnapShot(Context.AtBat) { BeforeGameSituation = Situation(before, ownTurn: own), AfterGameSituation = Situation(after, ownTurn: own) };
        Sequence.Instance!.Run(StageDirector.GetLibrettoStandoff(play, Parent).Play());
        string place = own ? "batting" : "pitching";
        host.Until(() => host.Shows(place));
        // isSure says that the player's side leads before the pitch. Then its own girls smile and
        // the rivals don't; when it is behind, it is the other way round. Both sides in the
        // picture are covered by comparing Enemy with isSure.
        foreach (var girl in host.Find(place).AllInChildren<CharacterImage>())
            Assert.Equal(girl.Enemy != isSure, girl.Object.AllInChildren<Portrait>()[0].Expression is "laugh" or "grin");
    }

    [Fact]
    public void Rain_also_falls_on_who_is_seen_from_close_by()
    {
        var match = Open(seed: 1);
        host.Seconds(1);
        var girl = Layouts.Get("Match/Stage/GladPitcher").Copy<CharacterImage>(Parent);
        Assert.True(Coolness(SharedConstants.I.match.weathers.sunny) <= 0);
        Assert.True(Coolness(SharedConstants.I.match.weathers.rainy) > 0);

        // How much bluer than red the light on her is: above zero is cool, zero or less is neutral
        // or warm. The weather is set before the character, so that she is dressed in the light of
        // this weather and not of the last one. Portraits without a person are passed over.
        int Coolness(int weather)
        {
            match.weather = weather;
            girl.SetCharacter(Context.AtBat.Batter.PlayerCharacter!);
            var light = girl.Object.AllInChildren<Portrait>(inactive: true).First(portrait => portrait.Person != "").Shot.Light;
            return light.Blue - light.Red;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_squeeze_shows_the_bunt_and_then_who_comes_home(bool own)
    {
        var match = Open(seed: 1);
        host.Seconds(1);
        using var stopped = Speed.Hold();
        // Comes from the side at bat and isn't the batter, so her id is enough to tell whether the
        // right girl is shown coming home.
        var third = (own ? match.playerTeam : match.rivalTeam).members.First(member => member.id != Context.AtBat.Batter.memberId);
        var play = new AtBatSnapShot(Context.AtBat)
        {
            IsPlayerTurn = own, InningNumber = MatchCommon.LateInning, Result = LuaHelper.Constant.LiveResult.sacrificeBunt,
            BeforeGameSituation = Situation("3-3", ownTurn: own), AfterGameSituation = Situation(own ? "4-3" : "3-4", ownTurn: own),
        };
        play.BeforeGameSituation.baseSituation = new(own, [0, 0, third.id]);
        // The two sides have different methods for their scenes, but the same parts are expected
        // to appear in the same order.
        var film = own ? StageDirector.GetLibrettoTurn(play, Parent) : StageDirector.GetLibrettoRivalHit(play, Parent);
        Sequence.Instance!.Run(film.Play());
        host.Until(() => host.Shows("bunter"));
        // The bunt takes the place of the usual picture of the batter; both at once would show her
        // twice.
        Assert.False(host.Shows("batting"));
        host.Until(() => host.Shows("buntRunner"));
        Assert.Equal(third.characterId, host.Find("buntRunner").Get<CharacterImage>()!.Model!.id);
        host.Until(() => film.IsCompleted);
    }

    /// A hit that brings a run, by the half-inning, the score before and after, and the player's setting for scenes.
    [Theory]
    [InlineData(15, "2-2", "3-2", Frequently.Light, true)]
    [InlineData(13, "2-2", "3-2", Frequently.Light, false)]
    [InlineData(15, "2-2", "3-2", Frequently.SuperLight, false)]
    [InlineData(5, "1-3", "2-3", Frequently.Middle, false)]
    [InlineData(5, "1-3", "3-3", Frequently.Middle, true)]
    [InlineData(5, "5-1", "6-1", Frequently.Full, true)]
    [InlineData(5, "7-1", "8-1", Frequently.Full, false)]
    [InlineData(5, "1-7", "4-7", Frequently.Full, true)]
    [InlineData(5, "5-1", "6-1", Frequently.Middle, false)]
    [InlineData(5, "8-1", "9-1", Frequently.Middle, true, true)]
    [InlineData(5, "8-1", "9-1", Frequently.Light, false, true)]
    public void Which_hits_are_shown_big(int half, string before, string after, Frequently frequency, bool shown, bool isHomeRun = false)
    {
        var match = Open(seed: 3, speed: SecondSpeed);
        DirectingVolume = (int)frequency;
        // Half-innings count from 0, so 5 is the bottom of the third and 15 the bottom of the
        // eighth. The second condition ends the wait if the half goes by without a fitting at-bat;
        // the next half belongs to the rivals, so the check of the turn below then fails.
        PlayOn(() => Sequence.Instance!.HalfInningIndex == half && Sequence.Instance.Data.GetCurrentAtBat() is { Ballistic: not null }
            || Sequence.Instance.HalfInningIndex > half);
        var sequence = Sequence.Instance!;
        Assert.True(sequence.Data.IsPlayerTurn);
        // The current at-bat is swapped in place for a copy with another result and score, because
        // Cutin gets no play as an argument and finds it through the sequence. ReturnedPlayers is
        // emptied so that no runner of the real play is left in it.
        match.innings[half].atBats[sequence.AtBatIndex] = new AtBatSnapShot(match.innings[half].atBats[sequence.AtBatIndex])
        {
            Result = isHomeRun ? LuaHelper.Constant.LiveResult.homerun : LuaHelper.Constant.LiveResult.hit,
            BeforeGameSituation = Situation(before),
            AfterGameSituation = Situation(after),
            ReturnedPlayers = [],
        };
        Assert.Equal(shown, sequence.Get<Cutin>()!.GetAllyTimelyHit() != null);
    }

    [Theory]
    [InlineData("3-2", 9, true)]
    [InlineData("3-2", 8, false)]
    [InlineData("2-3", 9, false)]
    [InlineData("9-2", 9, false)]
    public void The_last_out_of_a_close_victory_is_shown_big(string score, int inning, bool shown)
    {
        var match = Open(seed: 1, speed: Fastest);
        PlayOn(() => Sequence.Instance!.HalfInningIndex == 0 && Sequence.Instance.Data.GetCurrentAtBat() is { Ballistic: not null });
        var sequence = Sequence.Instance!;
        Assert.False(sequence.Data.IsPlayerTurn);
        var after = Situation(score, ownTurn: false);
        after.outCount = MatchCommon.OutCountMax;
        // The inning is only written into the copy: the match has just begun, but the play claims
        // to be in the eighth or ninth. This spares the test playing that far.
        match.innings[0].atBats[sequence.AtBatIndex] = new AtBatSnapShot(match.innings[0].atBats[sequence.AtBatIndex])
        {
            Result = LuaHelper.Constant.LiveResult.strikeout, InningNumber = inning,
            BeforeGameSituation = Situation(score, ownTurn: false), AfterGameSituation = after,
        };
        // Scenes of the real play are cleared away, so the first one found below can only come
        // from GetLastOut.
        Parent.DestroyChildren();
        Assert.Equal(shown, sequence.Get<Cutin>()!.GetLastOut() != null);
        // Inactive scenes are included because the scene has been made but not run. When none is
        // expected, the parent has to stay empty too.
        Assert.Equal(shown ? "ResultHuge" : null, Parent.AllInChildren<StageSetAnimationController>(inactive: true).FirstOrDefault()?.Object.Name);
    }

    [Fact]
    public void A_fine_play_is_not_praised_twice_in_an_inning()
    {
        var match = Open(seed: 1, speed: SecondSpeed);
        DirectingVolume = (int)Frequently.Full;
        PlayOn(() => Sequence.Instance!.HalfInningIndex == 0 && Sequence.Instance.Data.GetCurrentAtBat() is { Ballistic: not null });
        var sequence = Sequence.Instance!;
        var after = Situation("1-0", ownTurn: false);
        after.outCount = MatchCommon.OutCountMax;
        // A fly caught in center field for the third out, with a runner on second and a lead of
        // one run: a play that deserves praise on its own, so only the repetition can be the
        // reason for silence.
        match.innings[0].atBats[sequence.AtBatIndex] = new AtBatSnapShot(match.innings[0].atBats[sequence.AtBatIndex])
        {
            Result = LuaHelper.Constant.LiveResult.defencedOut, DefensePlayer = Position.Index.Center,
            BeforeGameSituation = Situation("1-0", "-2-", ownTurn: false), AfterGameSituation = after,
            Ballistic = new(new Model.MatchBallistic()) { Direction = Ballistic.DirectionEnum.Center, Angle = Ballistic.AngleEnum.Fly,
                Area = Ballistic.AreaEnum.Outfield },
        };
        var cutin = sequence.Get<Cutin>()!;
        // The two calls run from left to right. The first returns a scene, and for the same play
        // in the same inning the second has to return null.
        Assert.Equal((true, false), (cutin.GetDefensePreventAllyPinch() != null, cutin.GetDefensePreventAllyPinch() != null));
    }

    /// The player's side bats first.
    [Theory]
    [InlineData(17, "3-3", "3-4", Frequently.SuperLight, "RivalWalkOff")]
    [InlineData(15, "3-2", "3-3", Frequently.Middle, "RivalHit")]
    [InlineData(15, "3-2", "3-3", Frequently.Light, null)]
    [InlineData(15, "5-2", "5-3", Frequently.Middle, null)]
    [InlineData(5, "3-2", "3-3", Frequently.Middle, null)]
    [InlineData(5, "3-3", "3-4", Frequently.Middle, null)]      // a face shows it
    [InlineData(15, "3-2", "3-3", Frequently.Middle, "RivalHit", true)]
    [InlineData(14, "2-3", "3-3", Frequently.Middle, "ResultHuge", true)]
    [InlineData(4, "2-3", "3-3", Frequently.Middle, "PointGet", true)]
    public void What_turns_a_match_late_is_shown_big(int half, string before, string after, Frequently frequency, string? scene, bool isFly = false)
    {
        // The side that bats last doesn't always need the ninth inning.
        Data.Game match;
        int seed = 0;
        do
        {
            // The seed is raised before it is used, so the matches have the seeds 2, 4, 6 and so
            // on; the check of the turn below relies on the player's side batting first in them. A
            // match that is over before the wanted half is thrown away and the next one tried.
            match = Open(seed += 2, speed: SecondSpeed);
            PlayOn(() => Sequence.Instance!.HalfInningIndex == half && Sequence.Instance.Data.GetCurrentAtBat() is { Ballistic: not null }
                || match.LogicCore.IsGameSet());
        } while (match.LogicCore.IsGameSet());
        // Set only after the match has been played up to this point, so it affects the choice of
        // the scene and not the way there.
        DirectingVolume = (int)frequency;
        var sequence = Sequence.Instance!;
        // The player's side bats first here, so the even half-innings are its own, unlike in the
        // test of its big hits above.
        bool isOwn = half % 2 == 0;
        Assert.Equal(isOwn, sequence.Data.IsPlayerTurn);
        var atBats = match.innings[half].atBats;
        atBats[sequence.AtBatIndex] = new AtBatSnapShot(atBats[sequence.AtBatIndex])
        {
            Result = isFly ? LuaHelper.Constant.LiveResult.tagUp : LuaHelper.Constant.LiveResult.hit,
            BeforeGameSituation = Situation(before, ownTurn: isOwn), AfterGameSituation = Situation(after, ownTurn: isOwn), ReturnedPlayers = [],
        };
        // Leaves nothing of the played at-bats under the parent, so the name checked below belongs
        // to the scene that GetScore makes.
        Parent.DestroyChildren();
        Assert.Equal(scene != null, sequence.Get<Cutin>()!.GetScore() != null);
        Assert.Equal(scene, Parent.AllInChildren<StageSetAnimationController>(inactive: true).FirstOrDefault()?.Object.Name);
    }

    /// <summary>
    /// The score has one digit for each side, the player's first even when the rivals bat; "10-2"
    /// would be misread. A dash is an empty base and becomes 0, any other character becomes its
    /// code: "-2-" gives 0, 50, 0. Such ids only mark a base as taken, so tests that look for a
    /// certain runner fill the bases themselves.
    /// </summary>
    static GameSituation Situation(string score, string bases = "---", bool ownTurn = true) => new(ownTurn)
    {
        playerScore = score[0] - '0',
        rivalScore = score[2] - '0',
        baseSituation = new(ownTurn, [.. bases.Select(name => name == '-' ? 0 : (ulong)name)]),
    };

    /// <summary>
    /// One run behind, the cause of a stop follows the runners: second alone can bring the tie,
    /// second and third can turn the match, and first alone needs a home run. A duel gives
    /// HRReverse for all three, as it asks what the batter can do with one swing.
    /// </summary>
    [Theory]
    [InlineData("0-0", "-2-", 9, true, CauseType.Preemptive, CauseType.Preemptive)]
    [InlineData("0-0", "-2-", 9, false, CauseType.Overcoming, CauseType.Custom)]
    [InlineData("1-2", "-2-", 5, true, CauseType.Tie, CauseType.HRReverse)]
    [InlineData("1-2", "-23", 5, true, CauseType.Reverse, CauseType.HRReverse)]
    [InlineData("1-2", "1--", 5, true, CauseType.HRReverse, CauseType.HRReverse)]
    [InlineData("3-2", "--3", 5, true, CauseType.PointGet, CauseType.Custom)]
    [InlineData("3-2", "---", 5, true, CauseType.Custom, CauseType.Custom)]
    public void Why_a_match_stops(string score, string bases, int inning, bool top, CauseType stop, CauseType duel)
    {
        // Kept in a static field that outlives a match, so a cause set by another test would
        // otherwise decide the result here.
        MatchStopSetting.Reason = null;     // the reason of the last match
        var situation = Situation(score, bases);
        Assert.Equal((stop, duel), (GetCauseType(situation, inning, top), GetDuelCauseType(situation, inning, top)));
    }

    /// In the ninth inning with two outs, or in the fifth with none. The player's side bats in the bottom halves.
    [Theory]
    [InlineData(CauseType.Pinch, "6-5", "---", 9, false, "MatchCutinClimaxDefense")]
    [InlineData(CauseType.Pinch, "6-5", "-2-", 9, false, "MatchCutinStopPinch")]
    [InlineData(CauseType.Pinch, "5-5", "---", 9, false, null)]
    [InlineData(CauseType.Pinch, "1-0", "123", 5, false, "MatchCutinStopFullPinchNoOut")]
    [InlineData(CauseType.Pinch, "1-1", "-23", 5, false, "MatchCutinStopPinch")]
    [InlineData(CauseType.Pinch, "1-1", "-2-", 5, false, null)]
    [InlineData(CauseType.Pinch, "1-1", "--3", 5, false, "MatchCutinStopGuardThird")]
    [InlineData(CauseType.Custom, "6-1", "123", 9, false, "MatchCutinStopFullPinchLastOut")]
    [InlineData(CauseType.Custom, "6-1", "12-", 5, false, null, "MatchCutinStopGuardSlugger")]
    [InlineData(CauseType.Custom, "6-1", "12-", 9, false, "MatchCutinClimaxDefense")]
    [InlineData(CauseType.Preemptive, "0-0", "123", 5, true, "MatchCutinStopFullChanceNoOut")]
    [InlineData(CauseType.Preemptive, "0-0", "-2-", 5, true, "MatchCutinStopPreemptive")]
    [InlineData(CauseType.Reverse, "0-1", "123", 5, true, "MatchCutinStopReverse")]
    [InlineData(CauseType.Overcoming, "2-2", "123", 9, true, "MatchCutinStopSayonara")]
    [InlineData(CauseType.Reverse, "1-2", "-23", 9, true, "MatchCutinStopSayonara")]
    [InlineData(CauseType.HRReverse, "1-2", "1--", 9, true, null, "MatchCutinStopHRWin")]
    [InlineData(CauseType.HRReverse, "1-2", "1--", 5, true, null, "MatchCutinStopHRReverse")]
    [InlineData(CauseType.HRReverse, "1-2", "-2-", 5, true, "MatchCutinStopTie", "MatchCutinStopHRReverse")]
    [InlineData(CauseType.HRReverse, "1-2", "-23", 9, true, "MatchCutinStopSayonara", "MatchCutinStopHRWin")]
    [InlineData(CauseType.Custom, "4-4", "1--", 9, true, null, "MatchCutinStopHRWin")]
    [InlineData(CauseType.Custom, "0-0", "-2-", 9, true, "MatchCutinStopSayonara")]
    [InlineData(CauseType.Custom, "4-4", "1--", 5, true, null, "MatchCutinStopHRLead")]
    [InlineData(CauseType.Custom, "0-0", "1--", 5, true, null, "MatchCutinStopHRFirst")]
    [InlineData(CauseType.Custom, "0-0", "1--", 7, true, null)]
    public void What_stands_over_a_moment(CauseType cause, string score, string bases, int inning, bool bats, string? title, string? withSlugger = null)
    {
        var situation = Situation(score, bases, bats);
        // Only the ninth gets two outs; the rows for the fifth and the seventh have none. "NoOut"
        // and "LastOut" in the expected titles depend on it.
        situation.outCount = inning == 9 ? 2 : 0;
        Assert.Equal(title, TitleKeyOf(cause, situation, inning, topFlag: !bats, isSlugger: false));
        // A null here means that the row says nothing about a slugger, not that no title is
        // expected for one.
        if (withSlugger != null) Assert.Equal(withSlugger, TitleKeyOf(cause, situation, inning, topFlag: !bats, isSlugger: true));
    }

    /// The cards below it are about this many runs.
    [Theory]
    [InlineData("StopGuardThird", "3-0", 1, true)]
    [InlineData("StopGuardThird", "3-0", 2, false)]
    [InlineData("StopPreemptive", "0-0", 2, false)]
    [InlineData("StopTie", "1-2", 1, true)]
    [InlineData("StopTie", "1-2", 2, false)]
    [InlineData("StopReverse", "1-2", 1, false)]
    [InlineData("StopHRReverse", "1-2", 2, true)]
    [InlineData("StopFullPinch", "3-0", 2, true)]
    public void A_title_speaks_of_the_same_runs_as_the_cards(string title, string score, int runs, bool isAboutThem) =>
        Assert.Equal(isAboutThem, IsAbout($"MatchCutin{title}", runs, Situation(score, "---")));

    /// <summary>
    /// The captions are the situation of the score, that of the bases and the result, in this
    /// order. From 1-3 to 3-3 with a double gives "Tie", "TwoRunClutch" and "Double"; the same tie
    /// in the ninth becomes "LastTie". From 5-3 to 6-3 nothing turns and one run is nothing
    /// special, so only "HomeRun" is left.
    /// </summary>
    [Theory]
    [InlineData("0-0", "1-0", 1, false, "TakeLead Hit")]
    [InlineData("2-2", "4-2", 4, true, "GoAhead TwoRunHomeRun HomeRun")]
    [InlineData("1-3", "3-3", 2, false, "Tie TwoRunClutch Double")]
    [InlineData("1-3", "3-3", 4, true, "LastTie TwoRunHomeRun HomeRun", 9)]
    [InlineData("1-3", "5-3", 4, true, "Reverse GrandSlam")]
    [InlineData("5-3", "6-3", 4, true, "HomeRun")]
    [InlineData("0-0", "1-0", 14, false, "TakeLead SacrificeFly")]
    [InlineData("1-2", "2-2", 5, false, "Tie ScoringWalk")]
    [InlineData("1-2", "2-2", 13, false, "Tie Error")]
    [InlineData("0-0", "0-0", 15, false, "DoublePlay")]
    [InlineData("0-0", "0-0", 16, false, "Bunt")]
    [InlineData("0-0", "1-0", 16, false, "TakeLead Squeeze")]
    public void What_stands_over_a_play(string before, string after, int result, bool homeRun, string captions, int inning = 3)
    {
        // The book itself isn't used: it is made for what its constructor sets up, as the
        // functions below get nothing but the play.
        _ = new Scorebook();
        var play = new AtBatSnapShot { IsPlayerTurn = true, InningNumber = inning, Result = result, BeforeGameSituation = Situation(before),
            AfterGameSituation = Situation(after) };
        Assert.Equal(homeRun, play.IsHomeRun());
        // OfType drops the captions that are null, so a missing one leaves no double space in the
        // joined text.
        Assert.Equal(captions,
            string.Join(' ', new[] { ResultSpriteController.ScoreSituationOf(play), ResultSpriteController.BaseSituationOf(play),
                ResultSpriteController.ResultOf(play) }.OfType<string>()));
    }

    /// An out that moves a runner up isn't shown as a failure.
    [Theory]
    [InlineData("1--", "-1-", "MovedUp")]
    [InlineData("1--", "1--", "Out")]
    public void What_stands_over_an_out_at_bat(string before, string after, string result)
    {
        var book = new Scorebook();
        // The place in the text is the base and the digit is the runner. So "1--" followed by
        // "-1-" means that runner 1 has gone from first to second, while "1--" twice means that
        // she stayed.
        book.Place(before);
        Assert.Equal(result, ResultSpriteController.ResultOf(book.OwnPlay(LuaHelper.Constant.LiveResult.defencedOut, book.Pitcher, outs: 1, bases: after)));
    }

    /// The out is good for us, but not the run that it brings them.
    [Theory]
    [InlineData("0-0", null, "Out")]
    [InlineData("0-1", "TakeLead", "Out")]
    public void What_a_duel_says_of_an_out_by_the_rival(string after, string? situation, string result)
    {
        _ = new Scorebook();
        // The rivals are at bat with a runner on third. If she scores on the out, the caption
        // about the score speaks of their lead while the result stays a plain out, so the two are
        // chosen independently.
        var play = new AtBatSnapShot
        {
            InningNumber = 3, Result = LuaHelper.Constant.LiveResult.defencedOut, DefensePlayer = Position.Index.First,
            BeforeGameSituation = Situation("0-0", "--3", ownTurn: false), AfterGameSituation = Situation(after, "---", ownTurn: false),
        };
        Assert.Equal((situation, result), (BallisticResultController.ScoreSituationOf(play), BallisticResultController.ResultOf(play)));
    }

    /// <summary>
    /// It takes both a runner on second and the third out. With the base empty, or with only two
    /// outs, the strikeout is named without any words about the situation.
    /// </summary>
    [Theory]
    [InlineData(2, 3, "Escape")]
    [InlineData(0, 3, null)]
    [InlineData(2, 2, null)]
    public void The_last_out_with_a_runner_near_home_is_an_escape(int onSecond, int outs, string? words)
    {
        _ = new Scorebook();
        var play = new AtBatSnapShot
        {
            InningNumber = 3, Result = LuaHelper.Constant.LiveResult.strikeout,
            BeforeGameSituation = new(false) { baseSituation = new(false) { secondMemberId = (ulong)onSecond } },
            AfterGameSituation = new(false) { outCount = outs },
        };
        Assert.Equal((words, "StrikeOut"), (ResultSpriteController.ScoreSituationOf(play), ResultSpriteController.ResultOf(play)));
    }

    [Fact]
    public void The_second_escape_of_a_match_has_other_words()
    {
        var innings = new Scorebook().Game.innings;
        // The order counts: the words of the second call depend on the escape that the first one
        // leaves in the innings of the game.
        Assert.Equal("Escape", Hold(1));
        Assert.Equal("EscapeAgain", Hold(2));

        string? Hold(int inning)
        {
            var lastOut = new AtBatSnapShot
            {
                InningNumber = inning, Result = LuaHelper.Constant.LiveResult.strikeout, AfterGameSituation = new(false) { outCount = 3 },
                BeforeGameSituation = new(false) { outCount = 2, baseSituation = new(false) { secondMemberId = 2 } },
            };
            // The half joins the game before the caption is asked for, so the second call finds
            // the escape of the first inning there.
            innings.Add(new(inning, isTop: true, isPlayer: false) { atBats = { lastOut } });
            return ResultSpriteController.ScoreSituationOf(lastOut);
        }
    }

    /// <summary>
    /// The bases are full after the first play, with 0, 1 or 2 outs, and the second play ends the
    /// half. With two outs already made there was none to spare, and a run means that they weren't
    /// held, so either spoils it.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(1, 0, true)]
    [InlineData(2, 0, false)]
    [InlineData(0, 1, false)]
    public void Full_bases_are_held_when_nobody_comes_home_and_there_was_an_out_to_spare(int outs, int runs, bool isHeld)
    {
        var book = new Scorebook();
        var half = new Data.Inning(1, isTop: true, isPlayer: false);
        half.atBats.Add(book.RivalPlay(LuaHelper.Constant.LiveResult.hit, 4, "432", outs: outs));
        // The outs of the two plays always add up to three: after one out in the first play, this
        // one brings two. So the half is complete in each row, and only the outs before it and the
        // runs differ.
        half.atBats.Add(book.RivalPlay(LuaHelper.Constant.LiveResult.strikeout, 5, "---", runs, outs: 3 - outs));
        Assert.Equal(isHeld, half.HasHeldFullBases);
    }
}
