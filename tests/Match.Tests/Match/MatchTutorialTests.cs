using System.Text;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Game;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Sequence;
using Quorvin.Match.Game.Ui;
using Quorvin.Tutorial;
using static Quorvin.Match.Data.TacticGroup;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

public sealed class MatchTutorialTests : MatchOnScreen, IContentSource, IDisposable
{
    int[] playbook = [];

    protected override int[] Playbook => playbook;

    readonly System.Collections.Immutable.ImmutableArray<IContentSource> before = ContentFiles.Sources;
    string table = "";

    public MatchTutorialTests() => ContentFiles.Sources = ContentFiles.Sources.Insert(0, this);

    public void Dispose() => ContentFiles.Sources = before;

    Stream? IContentSource.Open(string path) => path == $"data/{MatchTutorialScenarioIndex.Path}.json" ? new MemoryStream(Encoding.UTF8.GetBytes(table)) : null;
    IEnumerable<string> IContentSource.List(string folder) => [];

    /// Those lessons are due before the first pitch.
    void Begin(TutorialProgress part, params string[] keys) => Begin(part, seed: 1, keys);

    void Begin(TutorialProgress part, int seed, params string[] keys)
    {
        var match = Open(seed);
        Player.TutorialProgress.Set(new() { progress = (int)part });
        table = $$"""{"scenarioIndex":[{{string.Join(',', keys.Select(key => $$"""{"key":"{{key}}","index":{{match.LogicCore.Simulator!.processCount}}}"""))}}]}""";
    }

    /// Reads on wherever there is something to read, until somebody pitches; answers with the texts in their order.
    List<string> ReadAll(Action? meanwhile = null)
    {
        List<string> texts = [];
        host.Until(() =>
        {
            if (DialogManager.FrontDialog is TutorialCommentaryDialog reading && reading.Object.Find("commentText")!.Get<Text>()!.Value is { Length: > 0 } text
                && text != texts.LastOrDefault())
            {
                texts.Add(text);
                host.Seconds(0.5f);
                host.Tap("nextbutton");
            }
            meanwhile?.Invoke();
            return Sequence.Instance!.Data.GetCurrentAtBat() != null;
        }, mostFrames: 3000);
        return texts;
    }

    static string[] Texts(params string[] keys) => [.. keys.Select(key => Localize.I.Get(key))];

    [Fact]
    public void Nobody_asks_for_an_order_that_she_cannot_give()
    {
        Begin(TutorialProgress.MatchPartAStart, "matchPartAInning8_1");
        Assert.Empty(ReadAll());
    }

    [Fact]
    public void The_first_order_is_given_by_the_player()
    {
        playbook = AllOrders;
        Begin(TutorialProgress.MatchPartAStart, "matchPartAInning6_1");
        Assert.Empty(ReadAll(() =>
        {
            if (DialogManager.FrontDialog is TutorialGuideFingerDialog { HighlightObject: { } finger }) finger.AllInChildren<Button>().First(button => button.Enabled).Click();
        }));
        Assert.Contains($"\"id\":{AllOrders.First(id => id / 10 == Corners)}", Context.GameData!.LogicCore.GetOperationHistory());
        Assert.False(Speed.IsStop);
    }

    [Fact]
    public void The_speed_that_she_tries_stays()
    {
        Begin(TutorialProgress.MatchPartAStart, "matchPartAInning3_1");
        var speed = Context.Displays.Speed!;
        speed.Set(1);
        host.Until(() => DialogManager.FrontDialog is TutorialGuideFingerDialog { HighlightObject: not null }, mostFrames: 3000);
        ((TutorialGuideFingerDialog)DialogManager.FrontDialog!).HighlightObject!.AllInChildren<Button>().First(button => button.Enabled).Click();
        host.Until(() => speed.SpeedIndex == 2);
        int half = Sequence.Instance!.HalfInningIndex;
        PlayOn(() => Sequence.Instance.HalfInningIndex > half, frame: 0.05f);
        host.Step();
        Assert.Equal(2, speed.SpeedIndex);
    }

    [Fact]
    public void The_words_about_a_duel_leave_both_players_and_the_grid_in_sight()
    {
        playbook = [.. AllOrders.Where(id => id / 10 is Overpower or BreakingBalls)];
        Begin(TutorialProgress.MatchPartAStart, "PartADrama");
        host.Until(() => DialogManager.FrontDialog is TutorialGuideFingerDialog, mostFrames: 3000);
        host.Seconds(1);
        var words = DialogManager.FrontDialog!.Object.AllInChildren<AnnouncerStand>()[0];
        var duel = host.World.Scenes.Find<AtBatView>()!;
        var plates = duel.Object.AllInChildren<StatusDisplay>();
        Assert.Equal(2, plates.Count);
        Assert.All([.. plates.Select(plate => plate.Rect), duel.MeetGrid.Rect, duel.Footer.Items.Rect], part => Assert.Equal(0, words.Hides(part)));
    }

    [Fact]
    public void Who_has_spent_her_energy_is_shown_the_first_duel_all_the_same()
    {
        playbook = [.. AllOrders.Where(id => id / 10 is Overpower or BreakingBalls)];
        Begin(TutorialProgress.MatchPartAStart, "PartADrama");
        var team = Context.LogicCore.Simulator!.PlayerTeam().Table;
        (team["cost"], team["energyAnInning"]) = (0, 0);
        host.Until(() => DialogManager.FrontDialog is TutorialGuideFingerDialog || host.World.Scenes.Find<AtBatView>()?.Footer.Items.ActiveInTree == true, mostFrames: 3000);
        host.Seconds(2);
        Assert.IsType<TutorialGuideFingerDialog>(DialogManager.FrontDialog);
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(4, false)]
    public void Two_runners_right_after_the_question_of_the_seventh_inning_bring_another_one(int later, bool isQuestion)
    {
        Open(seed: 1);
        PlayOn(() => Context.AtBat.AfterGameSituation.NumOfBaseRunner > 1, frame: 0.05f);
        Player.TutorialProgress.Set(new() { progress = (int)TutorialProgress.MatchPartBStart_2 });
        table = $$"""{"scenarioIndex":[{"key":"matchPartBInning7_2","index":{{Context.LogicCore.Simulator!.processCount - later}}}]}""";
        Assert.Equal(isQuestion, MatchTutorial.Asks);
    }

    [Theory]
    [InlineData(TutorialProgress.MatchPartAStart, "matchPartAInning8_1", "matchPartAInning8_1")]     // it speaks of saving energy
    [InlineData(TutorialProgress.MatchPartAStart, "matchPartAInning5_2", "matchPartAInning5_2")]     // she has learned it an inning ago
    [InlineData(TutorialProgress.MatchPartBStart_2, "matchPartBInning7_2")]     // by now she knows why it stops
    public void She_may_also_go_on_without_an_order(TutorialProgress part, string lesson, params string[] words)
    {
        playbook = AllOrders;
        Begin(part, lesson);
        var board = Context.Displays.SimpleScoreboard;
        int stops = 0;
        Assert.Equal(Texts(words), ReadAll(() =>
        {
            if (!Speed.IsWaiting) return;
            host.Seconds(1);
            if (DialogManager.FrontDialog != null) return;      // the cards are explained first
            stops++;
            host.Tap("tactic1000");
        }));
        Assert.Equal(1, stops);
        Assert.Same(board, Context.Displays.SimpleScoreboard);
        Assert.Null(DialogManager.FrontDialog);
    }

    [Fact]
    public void A_click_on_a_card_gives_its_order_while_the_announcer_speaks()
    {
        playbook = [23101, 23201, 24401];
        Begin(TutorialProgress.MatchPartAStart, "matchPartAInning8_1");
        host.Until(() => DialogManager.FrontDialog is TutorialCommentaryDialog, mostFrames: 3000);
        host.Seconds(1);
        var card = Scene.Object.AllInChildren<TacticsItem>().First(item => item.Model.Cost > 0);
        host.World.Input.Move(Screen.Flip(card.Rect.Middle));
        host.World.Input.Press();
        host.Step();
        host.World.Input.Lift();
        int order = card.Model.Id;
        host.Seconds(0.5f);
        Assert.Empty(ReadAll());
        Assert.Contains($"\"id\":{order}", Context.GameData!.LogicCore.GetOperationHistory());
    }

    [Fact]
    public void Her_own_press_on_the_button_for_it_brings_the_cards()
    {
        playbook = AllOrders;
        Begin(TutorialProgress.MatchPartBStart_2, "matchPartBInning2_1");
        host.Until(() => DialogManager.FrontDialog is TutorialGuideFingerDialog { HighlightObject.Name: not null }, mostFrames: 3000);
        Assert.False(Speed.IsWaiting);
        ((TutorialGuideFingerDialog)DialogManager.FrontDialog!).HighlightObject!.AllInChildren<Button>().First(button => button.Enabled).Click();
        host.Seconds(1);
        Assert.True(Speed.IsWaiting);
        Assert.NotNull(host.World.Scenes.Find<TacticsItem>());
    }

    [Fact]
    public void Whoever_has_found_that_button_herself_is_not_shown_it()
    {
        playbook = AllOrders;
        Begin(TutorialProgress.MatchPartBStart_2, "matchPartBInning2_1");
        Scene.Object.Find("stop")!.Get<Button>()!.Click();
        host.Until(() => Speed.IsWaiting, mostFrames: 3000);
        host.Seconds(1);
        Assert.Null(DialogManager.FrontDialog);
        Assert.NotNull(host.World.Scenes.Find<TacticsItem>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_run_passes_over_a_question_of_the_second_match(bool toTheEnd)
    {
        playbook = AllOrders;
        Begin(TutorialProgress.MatchPartBStart_2, "matchPartBInning5_1");
        if (toTheEnd) Speed.Rush();
        else Speed.Skip();
        host.Until(() => Speed.IsWaiting, mostFrames: 3000);
        Assert.True(MatchTutorial.Asks);
    }

    /// Nor does letting the button go. The one beside the cards then leads on.
    [Fact]
    public void Holding_the_button_for_the_next_call_answers_no_question()
    {
        playbook = AllOrders;
        Begin(TutorialProgress.MatchPartBStart_2, "matchPartBInning5_1");
        host.Until(() => Speed.IsWaiting, mostFrames: 3000);
        host.Seconds(1);
        int step = Context.LogicCore.Simulator!.processCount;
        host.World.Input.Move(Scene.Object.Find("skip")!.Rect.ScreenPosition);
        host.World.Input.Press();
        host.Seconds(1.5f);
        host.World.Input.Lift();
        host.Seconds(1);
        Assert.Equal((true, step), (Speed.IsWaiting, Context.LogicCore.Simulator.processCount));
        host.Tap("tactic1000");
        Assert.True(Speed.IsRushing);
    }

    [Fact]
    public void Whoever_calls_without_energy_is_not_passed_over()
    {
        playbook = AllOrders;
        Begin(TutorialProgress.MatchPartBStart_2, seed: 2);     // she bats first
        PlayOn(() => Scene.Object.Find("stop")!.ActiveInTree && LogicCore.CanOrder, frame: 0.05f);
        while (LogicCore.GetValidTactics().FindAll(tactic => tactic is { IsLeftToBench: false, Substitution: false, EnoughCost: true }).MaxBy(tactic => tactic.Cost) is { } order)
            Context.LogicCore.Operate(order);
        var pinchHitter = LogicCore.GetValidTactics().Find(tactic => tactic.Substitution)!;
        Context.LogicCore.OperateTactics(pinchHitter.Id, [SubstitutionCandidates.ComingIn(pinchHitter)[0].memberId]);
        host.Tap("stop");
        PlayOn(() => Speed.IsWaiting, frame: 0.05f);
        host.Seconds(1);
        Assert.True(Speed.IsWaiting);
    }

    [Fact]
    public void A_quiet_half_of_the_rival_passes_with_a_plate()
    {
        Begin(TutorialProgress.MatchPartBStart_2);
        table = """{"quietHalvesB":[0]}""";
        host.Until(() => Sequence.Instance!.CutInParent.AllInChildren<Text>()
            .Exists(text => Context.GameData!.innings is [{ atBats.Count: > 0 } first, ..] && text.Value == HalfResult.Of(first).Words), mostFrames: 3000);
        Assert.Equal((0, 1), (Sequence.Instance!.InningIndex, Sequence.Instance.HalfIndex));
        Assert.NotEmpty(Context.GameData!.innings[0].atBats);
        Assert.Null(Sequence.Instance.Data.GetCurrentAtBat());      // the next one is seen from its beginning
    }

    [Fact]
    public void Her_own_quiet_half_is_seen_fast()
    {
        Begin(TutorialProgress.MatchPartBStart_2, seed: 2);     // she bats first
        table = """{"quietHalvesB":[0]}""";
        host.Until(() => Sequence.Instance!.Data.GetCurrentAtBat() != null, mostFrames: 3000);
        Assert.Equal((false, true), (Sequence.Instance!.IsPassing, Context.Displays.Speed!.IsQuiet));
    }

    /// She has nothing but orders to press, until the energy is gone.
    [Theory]
    [InlineData(Relief, DefensiveChange, Rally), InlineData(Corners, SwingForPower, PlayDeep)]
    public void A_newcomer_who_only_gives_orders_comes_to_the_end(params int[] groups)
    {
        playbook = [.. AllOrders.Where(id => groups.Contains(id / 10))];
        Begin(TutorialProgress.MatchPartBStart_2);
        ChooseSpeed(SecondSpeed);
        var random = new Random(1);
        PlayOn(() =>
        {
            var buttons = Scene.Object.AllInChildren<Button>();
            host.World.Input.Move(buttons[random.Next(buttons.Count)].Rect.ScreenPosition);
            host.World.Input.Press();
            host.World.Input.Lift();
            return Scene.IsFinished;
        }, mostFrames: 20000);
        Assert.True(Context.GameData!.LogicCore.IsGameSet());
        Assert.True(Preference.LoadSpeedValue < Speed.MaxIndex);      // whatever she pressed: her first own match isn't over in a rush
    }
}
