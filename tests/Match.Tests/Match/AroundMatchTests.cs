/*
 * Checks dialogs, bench, announcer and field by running them in a test host and reading the
 * objects they show. The dialog tests hand an observable to Ask, press objects by name through
 * Tap, and then compare what has been collected in answers. The match tests open a match with a
 * fixed seed, and several give PlayOn a condition that is asked again as the match runs and ends
 * it by returning true. Such conditions remember the last frame in captured locals, so each value
 * has to be compared before it is overwritten.
 */
using System.Numerics;
using Quorvin.LocalServer;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.Scene;
using R3;
using SkiaSharp;

namespace Quorvin.Match;

/// What is shown before, beside and after a match.
public sealed class AroundMatchTests : MatchOnScreen
{
    protected override int[] Playbook => AllOrders;

    /// <summary>
    /// Read once for the class, whereas xUnit makes a new instance, and so an empty list of
    /// answers, for each case.
    /// </summary>
    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    /// <summary>
    /// Holds what the dialogs and tabs reported, in the order of arrival. The element type is
    /// nullable because a dialog may answer null, which is not the same as no answer.
    /// </summary>
    readonly List<object?> answers = [];

    public AroundMatchTests()
    {
        // Each case starts with its own host, and only then are the constants and the player's
        // finished tutorial set.
        host = new();
        SharedConstants.I = Content.Constants;
        Player.TutorialProgress.Set(new() { finished = true });
    }

    void Tap(params string[] names)
    {
        foreach (string name in names)
        {
            // Time has to pass between two names, since a tap may bring up the object that the
            // next one looks for.
            host.Tap(name);
            host.Seconds(0.6f);
        }
    }

    void Ask<T>(Observable<T> dialog)
    {
        // Subscribing alone gives no answer yet. It is added when a later tap closes the dialog,
        // so answers[0] belongs to the first dialog asked and answers[1] to the second.
        dialog.Subscribe(answer => answers.Add(answer));
        host.Seconds(0.8f);
    }

    [Theory]
    [InlineData(BonusListTabMode.NewArrival, new[] { BonusListTabMode.Revival, BonusListTabMode.NewArrival })]
    [InlineData(BonusListTabMode.Revival, new BonusListTabMode[0])]
    public void Without_new_girls_only_the_others_can_be_seen(BonusListTabMode first, BonusListTabMode[] told)
    {
        var tab = host.Show("""<Object use="UI/BonusListTab" />""").Get<BonusListTab>()!;
        tab.Init(first, mode => answers.Add(mode));
        // Starting at NewArrival, only the second and fourth calls change anything, which gives
        // Revival, NewArrival. Starting at Revival, the first three calls repeat the current tab
        // and the fourth is refused, so nothing is told and the tab stays.
        foreach (var mode in (BonusListTabMode[])[first, BonusListTabMode.Revival, BonusListTabMode.Revival, BonusListTabMode.NewArrival]) tab.ChangeTab(mode);
        Assert.Equal(told.Cast<object>(), answers);
        Assert.Equal(first, tab.CurrentTab);
        host.Tap("revival");
        host.Step();
        Assert.Equal(BonusListTabMode.Revival, tab.CurrentTab);
    }

    [Fact]
    public void Tags_come_from_a_class_that_has_some()
    {
        Player.Competition.Set(new());
        // The expected competition is the first in table order that has tags, because neither the
        // player's state nor the arguments of the dialog name one.
        var competition = Manager.Master.Competition.First(row => row.AllPracticeChallengeTags.Count > 0);
        Ask(PracticeChallengeTagInformationDialog.OpenAsObservable(new(null, null)));
        Tap("submitButton");
        Ask(PracticeChallengeTagInformationDialog.OpenAsObservable(new(null, null)));
        // One increment moves from the first class of the group to the second, hence the index 1
        // in the expected class. Submitting without touching anything, as in the first dialog,
        // answers null.
        Tap("tournament", "incrementButton");
        Tap("submitButton");
        Assert.Null(answers[0]);
        var chosen = (PracticeTagInformation)answers[1]!;
        Assert.Equal(competition, chosen.Competition);
        Assert.Equal(Manager.Master.CompetitionClass.GetAllClassByGroupId(competition.competitionClassGroupId)[1], chosen.Class);
        Assert.NotEmpty(chosen.TagList);
    }

    [Fact]
    public void A_box_is_opened_by_one_tap_and_left_by_another()
    {
        Ask(SetCountRewardDialog.OpenAsObservable(new([new("Item::Medal", 1, 3), new("PointResource::Star", 1, 50)])));
        Tap("raycastBlocker");
        Assert.Empty(answers);
        // The first tap only opens the box, so there must be no answer yet. The second comes after
        // two more seconds and closes the dialog with false.
        host.Seconds(2);
        Tap("raycastBlocker");
        Assert.Equal([false], answers);
    }

    [Theory]
    [InlineData(0, false, "LeagueMatchVipTopMedalLimitFullDescription")]
    [InlineData(1, true, "LeagueMatchVipTopMedalLimitDescription")]
    [InlineData(99, true, null)]
    public void Medals_tell_of_the_limit_that_cut_them(int count, bool shown, string? warning)
    {
        // A reward of more than one medal is needed so that a count of 1 is a partial cut. Zero
        // then means that nothing was left, and 99 that nothing was cut.
        int challenge = Manager.Master.LeagueMatchVipTopChallenge.First(row => row.rewardMedalNum > 1).id;
        Player.LeagueMatchOpponentListController.Set(new() { leagueMatchVipTopChallengeId = challenge });
        Ask(VipTopChallengeRewardDialog.OpenAsObservable(count));
        var dialog = host.World.Scenes.Find<VipTopChallengeRewardDialog>()!.Object;
        Assert.Equal(shown, dialog.Find("medalIcon")!.Active);
        Assert.Equal(warning == null ? "" : Localize.I.Get(warning), dialog.Find("warningText")!.Get<Text>()!.Value);
    }

    [Fact]
    public void The_announcer_takes_no_school_for_a_key()
    {
        var match = Open(seed: 1);
        // The school's name looks like a placeholder itself. Filling must turn its @ into the wide
        // ＠, or the name put in for the first key would be taken for the second key and replaced
        // again.
        match.SetPlayerTeam(MatchConfirmationUser.Opponent("@rival_school_name", 0, true, Orders.Of(Content, Content.Table<LocalServer.School>().First())));
        string comment = CommentNames.Fill("@player_school_name:@rival_school_name:@batter_last_name", null);
        Assert.StartsWith("＠rival_school_name", comment);
        Assert.DoesNotContain('@', comment);
    }

    [Fact]
    public void The_bench_cheers_a_run_while_its_side_is_at_bat_and_no_scene_hides_it()
    {
        Open(seed: 2, speed: SecondSpeed);
        string[] cheers = [.. Master.MatchLiveEmotion.Where(row => row.groupId == (int)MatchLiveEmotion.Occasion.Scored).Select(row => row.message)];
        // Stops at the first fully opaque balloon with a line for a scored run. Balloons with
        // other lines don't count, so the checks below hold for the moment of the cheer.
        PlayOn(() => Context.Displays.TeamMember!.Object.AllInChildren<UIBalloon>()
            .Any(balloon => balloon.Object.Get<Group>() is { Alpha: 1 }
                && cheers.Contains(balloon.Object.Find("label")!.Get<Text>()!.Value)), mostFrames: 20_000);
        Assert.True(Context.AtBat is { IsPlayerTurn: true } atBat && atBat.IsOffenceScored());
        // Inactive objects are searched too, so a scene that is merely switched off would also
        // fail here.
        Assert.Empty(Context.Sequence!.CutInParent.AllInChildren<StageSetAnimationController>(inactive: true));
    }

    [Fact]
    public void The_nine_follow_a_change_and_nobody_interrupts_herself()
    {
        Open(seed: 4, speed: Slowest);
        host.Seconds(6);
        var nine = Context.Displays.TeamMember!;
        nine.SetComment(3, "声、出していこう!");
        // Given while the first comment is still up, this one must be dropped: the single balloon
        // keeps the first words.
        nine.SetComment(3, "?");
        host.Step();
        Assert.Equal("声、出していこう!", Assert.Single(nine.Object.AllInChildren<UIBalloon>()).Object.Find("label")!.Get<Text>()!.Value);

        var core = Context.GameData!.LogicCore;
        var coming = AtBatFromSimulator.Simulator.PlayerTeam().order.position.benches[1];
        core.OperateTactics(25101, [coming.id]);
        // The change is made in the logic first, and the reload then brings it to the display. Her
        // icon must be there after 0.65 seconds, and all traces of the change gone three seconds
        // later.
        Game.NeoUi.NeoMatchGadgetController.Reload(Game.NeoUi.ReloadType.All);
        host.Seconds(0.65f);
        Assert.Contains(nine.Object.AllInChildren<CharacterListItem>(), icon => icon.Model!.Id == coming.id);
        host.Seconds(3);
        Assert.Empty(nine.Object.AllInChildren<UIBalloon>());
        Assert.Empty(nine.Object.AllInChildren<ChangeTeamMember>());
    }

    [Fact]
    public void A_call_from_behind_a_duel_is_over_as_soon_as_any_other()
    {
        Open(seed: 4, speed: Slowest);
        host.Seconds(6);
        var nine = Context.Displays.TeamMember!.Object;
        // The comment is given while the parent is inactive, and a step runs before it is active
        // again. The balloon must still appear, and must not outstay its time for having begun out
        // of sight.
        nine.Parent!.Active = false;
        Context.Displays.TeamMember.SetComment(3, "声、出していこう!");
        host.Step();
        nine.Parent.Active = true;
        host.Step();
        Assert.Single(nine.AllInChildren<UIBalloon>());
        host.Seconds(4);
        Assert.Empty(nine.AllInChildren<UIBalloon>());
    }

    [Fact]
    public void From_nearer_the_eye_sees_the_batter_and_all_runners_above_the_cards()
    {
        Open(seed: 2, speed: SecondSpeed);
        var figures = Context.Displays.Figures!;
        var eye = figures.Get<FieldEye>()!;
        HashSet<string> seen = [];
        var before = (eye.Zoom, eye.Place);
        PlayOn(() =>
        {
            // Positions are only judged when the eye hasn't moved since the last frame, is
            // slightly zoomed in, and no ball or entering batter is on the way.
            bool isCalm = before == (eye.Zoom, eye.Place) && eye.Zoom is > 1 and < 1.2f && !figures.IsBallInPlay && !figures.IsBatterEntering;
            before = (eye.Zoom, eye.Place);
            if (!isCalm) return false;
            foreach (var place in figures.Object.AllInChildren<RunnerPlace>().Where(place => place.Object.Name.EndsWith("Lead") || place is BatterPlace))
            {
                // Turns a spot measured from the upper left corner into one measured from the
                // middle of the view. With the eye at zero, a spot at half the width and minus
                // half the height gives (0, 0); the zoom then stretches the distance.
                var feet = (place.Spot - new Vector2(Screen.Width, -Screen.Height) / 2 - eye.Place) * eye.Zoom;
                Assert.InRange(MathF.Abs(feet.X), 0, Screen.Width / 2);
                // The lower bound is the upper edge of the cards, with a tenth of the figure's
                // height allowed below it.
                Assert.InRange(feet.Y, FieldEye.CardsHeight - Screen.Height / 2 - place.Rect.Height / 10, Screen.Height / 2);
                seen.Add(place.Object.Name);
            }
            return seen.Count == 4;     // with a runner on first, the whole field is visible
        }, mostFrames: 20_000);
    }

    [Fact]
    public void What_a_play_was_lies_on_nobodys_face_and_under_no_pitch()
    {
        Open(seed: 4, speed: SecondSpeed);
        var (figures, eye, ball) = (Context.Displays.Figures!, Context.Displays.Figures!.Get<FieldEye>()!, Context.Displays.HitBall!);
        var (place, label) = (ball.Object.Find("labelPlace")!.Rect, ball.Object.Find("label")!);
        var pitch = NeoMatchGadgetController.Get<BreakingBallDisplay>()[0];
        bool wasShown = false, wasHidden = false;
        int told = 0, inItsPlace = 0;
        List<string> covered = [];
        PlayOn(() =>
        {
            bool isInItsPlace = ball.HasWordsBelow(pitch.Rect), isHidden = isInItsPlace && pitch.Object.ActiveInTree;
            // Words and pitch may overlap for one frame, but not for two in a row. The test
            // therefore comes before wasHidden takes the new value.
            Assert.False(isHidden && wasHidden, label.Find("words")!.Get<Text>()!.Value);
            wasHidden = isHidden;
            if (isInItsPlace) inItsPlace++;
            // Counts a label once, on the frame it appears. One that appears while the eye is
            // close is left out for good, because wasShown is set in any case.
            bool isNew = label.ActiveInTree && !wasShown && eye.Zoom < 1.2f;
            wasShown = label.ActiveInTree;
            if (!isNew) return Scene.IsFinished;
            // The label keeps its size on the screen while the field is enlarged, so it covers
            // less of the field: at a zoom of 1.1, 110 units of label lie on 100 of field.
            var size = label.Rect.Size / eye.Zoom;
            var words = SKRect.Create(place.Position.X - size.X / 2, place.Position.Y - size.Y / 2, size.X, size.Y);
            covered.AddRange(figures.Object.AllInChildren<FigurePlace>().Where(girl => !girl.IsAway && words.IntersectsWith(girl.Head))
                .Select(girl => $"{label.Find("words")!.Get<Text>()!.Value}: {girl.Object.Name}"));
            told++;
            return Scene.IsFinished;
        }, mostFrames: 60_000, frame: 0.05f);
        Assert.InRange(told, 20, 80);
        // Without this, a match in which the words never lay below the pitch would pass without
        // having tested the overlap.
        Assert.NotEqual(0, inItsPlace);
        Assert.Equal([], covered);
    }
}
