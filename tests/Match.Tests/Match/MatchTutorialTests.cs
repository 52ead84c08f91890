/*
 * Plays the tutorial lessons of a match on screen, with a scenario index that the test writes
 * itself. The class is a content source placed before the others, and answers only for the path of
 * that index. A test chooses its playbook, calls Begin to open the match and make the lessons due,
 * and then acts as the player through ReadAll, which reads on until a pitch, or Answer, which
 * presses a point while the announcer speaks. Dispose puts the shared list of sources back.
 */
using System.Text;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Sequence;
using Quorvin.Match.Game.Ui;
using Quorvin.Tutorial;
using static Quorvin.Match.Data.TacticGroup;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

public sealed class MatchTutorialTests : MatchOnScreen, IContentSource, IDisposable
{
    /// <summary>
    /// Empty means that the player knows no orders. Tests set it before Begin, because Begin opens
    /// the match.
    /// </summary>
    int[] playbook = [];

    protected override int[] Playbook => playbook;

    /// <summary>
    /// Field initializers run before the constructor's body, so this holds the sources without this
    /// instance. ContentFiles.Sources is static, and later tests would go on reading this table if
    /// Dispose didn't restore it.
    /// </summary>
    readonly System.Collections.Immutable.ImmutableArray<IContentSource> before = ContentFiles.Sources;
    string table = "";

    public MatchTutorialTests() => ContentFiles.Sources = ContentFiles.Sources.Insert(0, this);

    public void Dispose() => ContentFiles.Sources = before;

    /// <summary>
    /// Null for other paths leaves them to the sources behind this one. The text is encoded at the
    /// moment of opening, so the table must be written before the lessons are looked up.
    /// </summary>
    Stream? IContentSource.Open(string path) => path == $"data/{MatchTutorialScenarioIndex.Path}.json" ? new MemoryStream(Encoding.UTF8.GetBytes(table)) : null;
    IEnumerable<string> IContentSource.List(string folder) => [];

    /// These lessons are due before the first pitch.
    void Begin(params string[] keys)
    {
        // The match is opened first because the index of a lesson is the simulator's current step
        // count. At step 0, Begin("PartADrama") writes
        // {"scenarioIndex":[{"key":"PartADrama","index":0}]}.
        var match = Open(seed: 1);
        Player.TutorialProgress.Set(new() { progress = (int)TutorialProgress.MatchPartAStart });
        table = $$"""{"scenarioIndex":[{{string.Join(',', keys.Select(key => $$"""{"key":"{{key}}","index":{{match.LogicCore.Simulator!.processCount}}}"""))}}]}""";
    }

    /// Reads everything until a pitch is thrown, and returns the texts in their order.
    List<string> ReadAll(Action? meanwhile = null)
    {
        List<string> texts = [];
        host.Until(() =>
        {
            // The same dialog can stay in front for several frames, so a text equal to the last
            // one isn't added or tapped again. A text that returns after another one does count.
            if (DialogManager.FrontDialog is TutorialCommentaryDialog reading && reading.Object.Find("commentText")!.Get<Text>()!.Value is { Length: > 0 } text
                && text != texts.LastOrDefault())
            {
                texts.Add(text);
                host.Seconds(0.5f);
                host.Tap("nextbutton");
            }
            // Runs on each frame, also when no text is shown, so callers can press other things
            // and return early.
            meanwhile?.Invoke();
            return Sequence.Instance!.Data.GetCurrentAtBat() != null;
        }, mostFrames: 3000);
        return texts;
    }

    /// Presses there while the announcer explains something.
    void Answer(Func<System.Numerics.Vector2> place)
    {
        host.Until(() => DialogManager.FrontDialog is TutorialCommentaryDialog, mostFrames: 3000);
        host.Seconds(1);
        // The place is asked for only now, after the dialog has had a second to settle, since
        // buttons and cards may have moved. The step between press and lift lets a frame see the
        // button held down.
        host.World.Input.Move(Screen.Flip(place()));
        host.World.Input.Press();
        host.Step();
        host.World.Input.Lift();
    }

    /// She knows none, or has no energy for one that helps.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_asks_for_an_order_that_she_cannot_give(bool isTired)
    {
        if (isTired) playbook = AllOrders;
        Begin("matchPartAInning8_1");
        // Possible only after Begin, as the simulator belongs to the opened match.
        if (isTired) Context.LogicCore.Simulator!.PlayerTeam().Table["cost"] = 0;
        Assert.Empty(ReadAll());
    }

    /// Or she gives no order.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_order_is_given_by_the_player(bool trusts)
    {
        playbook = AllOrders;
        Begin("matchPartAInning6_1");
        Assert.Empty(ReadAll(() =>
        {
            // Of the enabled buttons in the highlighted object, the first goes on without an order
            // and the second gives one, as the history shows below.
            if (DialogManager.FrontDialog is TutorialGuideFingerDialog { HighlightObject: { } finger })
                finger.AllInChildren<Button>().Where(button => button.Enabled).ElementAt(trusts ? 0 : 1).Click();
        }));
        string history = Context.GameData!.LogicCore.GetOperationHistory();
        Assert.Equal(!trusts, AllOrders.Any(id => history.Contains($"\"id\":{id}")));
        Assert.False(Speed.IsStop);
    }

    [Fact]
    public void A_lesson_asks_when_the_fielders_are_back_from_the_last_order()
    {
        playbook = AllOrders;
        Begin("matchPartAInning8_1");
        // Tried again on each frame until the fielders accept the order and leave their posts; the
        // check on Third below makes sure that she really has moved.
        host.Until(() => Sequence.Instance is not null && Context.Displays.Figures is { } field && field.TakePlaces(InfieldIn));
        var fielder = Context.Displays.Figures!.PlaceOf(Model.Position.Index.Third);
        Assert.NotEqual(fielder.Post, fielder.Spot);
        host.Until(() => Speed.IsWaiting, mostFrames: 3000);
        Assert.Equal(fielder.Post, fielder.Rect.Position);
    }

    /// Only a press on the button itself changes it.
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void The_speed_that_she_tries_stays(bool isTried, int step)
    {
        Begin("matchPartAInning3_1");
        var speed = Context.Displays.Speed!;
        speed.Set(1);
        // A press on the button takes the speed from 1 to 2, while one in the middle of the screen
        // leaves it at 1. Either value must outlast the rest of the half inning.
        Answer(() => isTried ? speed.TutorialButtons[0].Rect.Middle : Screen.Size / 2);
        host.Until(() => DialogManager.FrontDialog == null);
        host.Seconds(0.5f);
        int half = Sequence.Instance!.HalfInningIndex;
        PlayOn(() => Sequence.Instance.HalfInningIndex > half, frame: 0.05f);
        host.Step();
        Assert.Equal(step, speed.SpeedIndex);
    }

    [Fact]
    public void Who_has_spent_her_energy_is_shown_the_first_duel_all_the_same()
    {
        // Integer division drops the last digit of an id to get its group: 1000 would belong to
        // group 100.
        playbook = [.. AllOrders.Where(id => id / 10 is Overpower or BreakingBalls)];
        Begin("PartADrama");
        var team = Context.LogicCore.Simulator!.PlayerTeam().Table;
        (team["cost"], team["energyAnInning"]) = (0, 0);
        // Waits for whichever comes first, the guide or the usual footer. If the guide is left
        // out, the wait still ends, and the type check below fails with a clear reason.
        host.Until(() => DialogManager.FrontDialog is TutorialGuideFingerDialog
            || host.World.Scenes.Find<AtBatView>()?.Footer.Items.ActiveInTree == true, mostFrames: 3000);
        host.Seconds(2);
        Assert.IsType<TutorialGuideFingerDialog>(DialogManager.FrontDialog);
    }

    [Fact]
    public void She_may_also_go_on_without_an_order()
    {
        playbook = AllOrders;
        Begin("matchPartAInning8_1");
        var board = Context.Displays.SimpleScoreboard;
        int stops = 0;
        // Exactly one text is read and the match stops once. The callback acts only while the
        // speed waits and no dialog is in front; tapping tactic1000 then lets play go on.
        Assert.Equal([Localize.I.Get("matchPartAInning8_1")], ReadAll(() =>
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
        playbook = AllOrders;
        Begin("matchPartAInning8_1");
        int order = 0;
        Answer(() =>
        {
            // Runs inside Answer, so order is known only afterwards. A card with a cost is picked,
            // and its id must turn up in the history although no text was read to its end.
            var card = Scene.Object.AllInChildren<TacticsItem>().First(item => item.Model.Cost > 0);
            order = card.Model.Id;
            return card.Rect.Middle;
        });
        host.Seconds(0.5f);
        Assert.Empty(ReadAll());
        Assert.Contains($"\"id\":{order}", Context.GameData!.LogicCore.GetOperationHistory());
    }

    [Fact]
    public void No_run_passes_over_a_question()
    {
        playbook = AllOrders;
        Begin("matchPartAInning8_1");
        // Even while play is being skipped, the lesson has to bring it to a halt and wait for an
        // answer.
        Speed.Skip();
        host.Until(() => Speed.IsWaiting, mostFrames: 3000);
        Assert.True(MatchTutorial.IsDialogTiming());
    }
}
