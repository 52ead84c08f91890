/*
 * Plays short scripts on the drama screen and watches them as a player would, by taps, keys and
 * passing time. Play stores the script in memory, opens the scene on top of the current one and
 * steps ten frames; a test then waits with Host.Until for a state and acts on it. Many tests close
 * with EndsOnce: the manager is gone, the title is back and the callback has counted one ending.
 */
using Quorvin.Characters;
using Quorvin.Dirarorev.Data;
using Quorvin.Scene;
using SkiaSharp;

namespace Quorvin.Dirarorev;

public sealed class DramaScreenTests : IDisposable
{
    const string TwoLines = """
        label:start
        text name=talk
        textConfig target=talk, w=800, h=100
        messageWindow speaker="", thumbnailId=0, windowId=1
        textSet target=talk, text="This line has fifty letters, which takes a second.", typeWriter=true
        input
        textSet target=talk, text="And one more.", typeWriter=true
        input
        exit
        """;

    readonly ScreenGame game = new();
    readonly MemoryContent story = new();
    int finished;

    // The title below loads its news in the meantime.
    public DramaScreenTests() => _ = new FakeServer();

    public void Dispose()
    {
        story.Dispose();
        game.Dispose();
    }

    TestHost Host => game.Host;
    Text Talk => Host.Find("talk").Get<Text>()!;

    RewardPresentation? Shown => Host.World.Scenes.Find<RewardPresentation>();

    /// <summary>
    /// The file name EpisodeScript/test leads to story/dramas/test.txt. set runs before the scene
    /// opens, so what it writes holds from the first frame. A script without label:start, such as
    /// an empty one, gets no fade and is stored as it is.
    /// </summary>
    DirarorevMainScene Play(string script, Action<DirarorevParameter>? set = null)
    {
        // Its buttons appear together with the picture.
        story["story/dramas/test.txt"] = script.Replace("label:start", "label:start\nfade duration=0");
        var parameter = new DirarorevParameter { File = "EpisodeScript/test", FinishCallback = () => finished++ };
        set?.Invoke(parameter);
        game.Go(() => DirarorevMainScene.ChangeScene(parameter, SceneOption.Additive));
        Host.Step(10);
        return DirarorevManager.I!.MainScene!;
    }

    void Tap() => Host.Tap("buttonScreenTap");

    /// <summary>
    /// The callback is counted after the screen has settled, so a second ending that comes late
    /// would show as 2.
    /// </summary>
    void EndsOnce()
    {
        Host.Until(() => DirarorevManager.I == null);
        game.Settle();
        Assert.Equal(("Title", 1), (game.History, finished));
    }

    [Fact]
    public void A_drama_that_follows_at_once_has_nothing_of_the_one_before()
    {
        using var log = new LogLines(LogLevel.Error);
        Play(TwoLines);
        Play(TwoLines);
        Assert.Equal([], log.Lines);
    }

    [Fact]
    public void A_tap_shows_the_whole_line_and_only_the_next_one_goes_on()
    {
        var prompt = Play(TwoLines).Object.Find("promptAnimation")!;
        Host.Until(() => Host.Find("talk").Get<TextController>() != null);
        Host.Step(5);
        Assert.InRange(Talk.Visible, 1, 20);
        Assert.False(prompt.Active);
        Tap();
        Tap();      // a double click
        Host.Seconds(1);
        // The second tap came too soon after the first and must not lead on, so the first line is
        // still there a second later, with -1 for all letters visible.
        Assert.StartsWith("This line", Talk.Value);
        Assert.Equal(-1, Talk.Visible);
        Assert.True(prompt.Active);
        Tap();
        Host.Seconds(1);
        Assert.Equal("And one more.", Talk.Value);
        Tap();
        EndsOnce();
    }

    [Fact]
    public void The_window_can_be_hidden_and_the_next_tap_only_brings_it_back()
    {
        Play(TwoLines);
        Host.Until(() => Talk is { Value: not "", Visible: -1 });
        var window = Host.Find("MessageWindowBase").Get<Group>()!;
        Host.Tap("buttonHide");
        Assert.Equal(0, window.Alpha);
        Host.Seconds(1);
        Tap();
        Host.Seconds(1);
        Assert.Equal((1, "This"), (window.Alpha, Talk.Value[..4]));
    }

    [Fact]
    public void Those_who_listen_look_at_whoever_speaks_with_her_hands_and_have_done_laughing()
    {
        PlayTalk("Ha ha!", "Sorry?", "bodyId=11, faceId=02, x=-330", "bodyId=11, faceId=02, x=330", "bodyId=11, faceId=02, x=1, sx=0.7, sy=0.7");
        Host.Until(() => Talk.Value == "Ha ha!");
        // Seen lists the smaller third girl first, then the first and the second. The speaker at
        // x=-330 looks to 1 and offers her hands, while the other two look to -1, toward her.
        Assert.Equal([(-1, null, "rest"), (1, null, "offer"), (-1, null, "rest")], Seen());      // girls further back are drawn first
        Tap();
        Host.Until(() => Talk.Value == "Sorry?");
        // Now the girl at 330 speaks: the listeners look to 1 and she to -1, and the mouth
        // "normal" ends the laugh of the first speaker.
        Assert.Equal([(1, null, "rest"), (1, "normal", "rest"), (-1, null, "offer")], Seen());
    }

    [Fact]
    public void A_wave_ends_with_its_words_and_two_do_not_fold_their_arms_alike()
    {
        PlayTalk("Hi!", "Hi.", "bodyId=15, faceId=01, x=-330", "bodyId=16, faceId=01, x=330", "bodyId=16, faceId=01, x=1");
        Host.Until(() => Talk.Value == "Hi!");
        // All three have the same scale, so they come in the order of the script. The last two ask
        // for the same body 16, yet get different arms.
        Assert.Equal(["wave", "folded", "chin"], Seen().Select(girl => girl.Arms));
        Tap();
        Host.Until(() => Talk.Value == "Hi.");
        Assert.Equal(["rest", "folded", "chin"], Seen().Select(girl => girl.Arms));
    }

    /// Three girls are there. First the first one speaks, then the second.
    void PlayTalk(string first, string second, params string[] girls) => Play(string.Join('\n', [
        "label:start", "text name=talk",
        .. girls.SelectMany((girl, i) => new[] { $"chara target=c0{i + 1}, charaId=0000{i + 1}, {girl}, y=0", $"charaShow target=c0{i + 1}, true" }),
        "messageWindow speaker=\"Mahiro Shinohana\", thumbnailId=0, windowId=1", $"textSet target=talk, text=\"{first}\"", "input",
        "messageWindow speaker=\"Mio Narukozawa\", thumbnailId=0, windowId=1", $"textSet target=talk, text=\"{second}\"", "input",
        "exit"]));

    (int? Gaze, string? Mouth, string? Arms)[] Seen()
    {
        // Two frames let the figures react to the line before they are read.
        Host.Step(2);
        return
        [
            .. StageFigure.OnStage.Select(figure => figure.Object.AllInChildren<LiveFigure>()[0].Shot).Select(shot => (shot.Gaze, shot.Mouth, shot.Pose))
        ];
    }

    [Fact]
    public void A_key_that_presses_a_button_does_not_read_on()
    {
        Play(TwoLines);
        Host.Until(() => Talk is { Value: not "", Visible: -1 });
        // Tab puts the focus on a button, so Space presses it and the line stays; after Escape the
        // same key reads on.
        Host.Key(Key.Tab);
        Host.Key(Key.Space);        // opens the speeds and disappears
        Host.Seconds(1);
        Assert.Equal((false, "This"), (Host.World.Scenes.Find<FoldableMenu>()!.Folded, Talk.Value[..4]));
        Host.Key(Key.Escape);
        Host.Key(Key.Space);
        Host.Seconds(1);
        Assert.Equal("And one more.", Talk.Value);
    }

    /// <summary>
    /// At 0.02 seconds a letter, 50 letters are typed in 1 second and stay for about 2.5 more; at
    /// 0.1 typing takes 5 and about 1 is left. The 30 Japanese letters get 4 seconds, more than the
    /// 50 Latin ones, and a line of four letters still gets 2.
    /// </summary>
    [Theory]
    [InlineData("This line has fifty letters, which takes a second.", 0.02f, 3.5)]
    [InlineData("This line has fifty letters, which takes a second.", 0.1f, 6)]
    [InlineData("この行は、三十の字でできています。読むのに、少しかかります。", 0.02f, 4)]
    [InlineData("Yes!", 0.02f, 2)]
    public void Reading_by_itself_leaves_time_for_each_letter(string line, float messageSpeed, double seconds)
    {
        SettingManager.MessageSpeedValue = messageSpeed;
        Play(TwoLines.Replace("This line has fifty letters, which takes a second.", line), record => record.FastForward = new() { IsInProcess = true });
        Host.Until(() => Talk.Value != "");
        double begun = Host.World.Time;
        Host.Until(() => Talk.Value == "And one more.");
        Assert.InRange(Host.World.Time - begun, seconds - 0.2, seconds + 0.2);
    }

    [Fact]
    public void Who_looks_at_the_picture_alone_misses_nothing()
    {
        Play(TwoLines, record => record.FastForward = new() { IsInProcess = true });
        Host.Until(() => Talk.Value != "");
        Host.World.Scenes.Find<FoldableMenu>()!.Init(true);
        Host.Tap("buttonHide");
        // Ten seconds are far more than reading by itself gives this line, so it must be the
        // hidden window that holds it. The tap brings the window back, and the next line comes
        // without another.
        Host.Seconds(10);
        Assert.StartsWith("This", Talk.Value);
        Tap();
        Host.Until(() => Talk.Value == "And one more.");
    }

    [Fact]
    public void Speeds_hold_a_line_for_a_second_or_a_frame_until_the_script_stops_them()
    {
        // skipInput makes the input before it wait for a tap even at speed 2. If the drama ran on,
        // textClear would empty the text within the two seconds below and the check would notice.
        var scene = Play(TwoLines.Replace("exit", "skipInput\ntextClear target=talk\nwait 1\nexit"),
            record => record.FastForward = new() { IsInProcess = true, Speed = 1 });
        Host.Until(() => Talk.Value != "");
        double begun = Host.World.Time;
        Host.Until(() => Talk.Value == "And one more.");
        Assert.InRange(Host.World.Time - begun, 1, 1.2);
        Host.Tap("buttonFastForward");
        Assert.Equal(2, scene.SceneParameter!.FastForward!.Speed);
        Host.Seconds(2);
        Assert.Equal("And one more.", Talk.Value);
        Tap();
        EndsOnce();
    }

    [Fact]
    public void A_choice_holds_the_drama_until_it_is_made_and_only_then_the_rest_can_be_skipped()
    {
        Play("""
            label:start
            selector num=3, text1="one", text2="two", text3="three"
            if _SELECTION == 2
              logSet text=right
            endif
            input
            exit
            """, record => record.EnableSkipAll = record.PlaysOnce = true);
        Host.Until(() => Host.World.Scenes.Find<DirarorevSelectorDefault>() != null);
        Host.Tap("buttonFullSkip");
        Host.Seconds(1);
        // The skip button does nothing while the script still lacks its answer: no dialog opens
        // and the drama stays paused.
        Assert.Null(DialogManager.FrontDialog);
        Assert.True(DirarorevManager.IsPaused());
        Host.Key(Key.Digit2);
        Host.Step(5);
        string log = DirarorevManager.I!.MainScene!.SceneParameter!.Log!.GetAll();
        // Answers count from 1: the key 2 turns the second one yellow and makes _SELECTION 2, so
        // the step inside the if adds "right".
        Assert.Equal("<color=#999999ff>one</color>\n<color=yellow>two</color>\n<color=#999999ff>three</color>\n<color=green>right</color>\n", log);
        // Cancel comes first and must leave the drama running, so that the button can ask again;
        // ok then ends it.
        foreach (string answer in (string[])["cancelButton", "okButton"])
        {
            Host.Tap("buttonFullSkip");
            Host.Until(() => DialogManager.FrontDialog is OkCancelDialog { NowAnimating: false });
            Host.Tap(answer);
            Host.Until(() => DialogManager.FrontDialog == null);
            Host.Seconds(1);
        }
        EndsOnce();
    }

    [Fact]
    public void The_screen_fades_in_from_the_color_of_the_script()
    {
        Play("label:start\nbgColor color=0000ffff\nfade inout=true, duration=1, color=ff0000ff\ninput\nexit");
        Host.Until(() => DirarorevFadeManager.Instance != null);
        // The waits add up, so the pictures are taken 0.1, 0.5 and 1.5 seconds after the fade
        // appears. Red gives way to the blue of bgColor, is still above 60 halfway, and is gone
        // once the one second of the fade is over.
        SKColor[] seen = [.. new[] { 0.1f, 0.4f, 1 }.Select(seconds =>
        {
            Host.Seconds(seconds);
            using var picture = Host.Picture();
            using var pixels = picture.PeekPixels();
            return pixels.GetPixelColor(640, 600);
        })];
        Assert.All(seen, color => Assert.Equal(0, color.Green));
        Assert.True(seen[0].Red > seen[1].Red && seen[1].Red > 60 && seen[2] == SKColors.Blue, string.Join(' ', seen));
    }

    /// <summary>
    /// An empty script, a jump to a missing label and an endless circle end alike: one logged
    /// error, a dialog, and after ok the usual ending with its callback.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("label:start\ngoto nowhere")]
    [InlineData("label:start\nlabel:round\ngoto round")]
    public void A_script_that_cannot_be_played_is_told_and_ends(string script)
    {
        using var log = new LogLines(LogLevel.Error);
        Play(script);
        Host.Until(() => DialogManager.FrontDialog is OkCancelDialog { NowAnimating: false });
        Host.Tap("okButton");
        EndsOnce();
        Assert.Single(log.Lines);
    }

    [Fact]
    public void Steps_in_time_with_the_music_run_at_their_moments_and_then_the_others_go_on()
    {
        using var log = new LogLines(LogLevel.Error);
        // Both steps stand before playBgm but wait for the moment 500 of the music, and they keep
        // their order though they share that moment. The step after the short wait comes later
        // still, so "end" is last.
        Play("""
            label:start
            logSet_BS text=late, bgmElapsedTime=500
            logSet_BS text=later, bgmElapsedTime=500
            playBgm bgmNo=2, sync=true
            wait 0.1
            logSet text=end
            input
            exit
            """);
        var lines = DirarorevManager.I!.MainScene!.SceneParameter!.Log!;
        Host.Until(() => lines.GetAll().Contains("end"), 200);
        // Cutting a line at its angle brackets gives an empty piece, the color tag and then the
        // text, hence index 2.
        Assert.Equal(["late", "later", "end"], lines.GetAll().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split('>', '<')[2]));
        Assert.Single(log.Lines);
    }

    [Fact]
    public void Who_skips_a_drama_still_sees_what_it_brings_once()
    {
        Play("label:start\ninput\nreward background=true\nexit",
            record => (record.EnableSkipAll, record.Reward) = (true, new() { RewardPoints = new(12, 0, 0), BondsEvidenceAmount = new() { Power = 2 } }));
        // No question has to be answered here: the button skips at once, but the reward step still
        // shows the points and then the bonds evidence.
        Host.Tap("buttonFullSkip");
        Host.Until(() => Shown is DirarorevRewardPointManager);
        Host.Until(() => Shown is DirarorevRewardBondsEvidenceManager);      // by itself
        EndsOnce();
    }

    [Fact]
    public void Each_reward_waits_for_the_player_and_a_drama_can_show_them_twice()
    {
        var reward = new SuccessRewardData
        {
            CurrentPoints = new(40, 30, 20),
            RewardPoints = new(12, 0, 8),
            BondsEvidenceAmount = new() { Power = 2 },
            TreasureBoxAmount = new(new Model.Master.EpisodeReward { treasureRank = 2 }),
        };
        Play("label:start\nprefabBG file=Episode/Prefab/BG_school_ground, name=bg, x=0\nprefabShow name=bg, visible=true\nfade inout=true, duration=0.1, color=000000ff\nreward background=true\nreward background=true\nexit", record => record.Reward = reward);
        Type[] shows = [typeof(DirarorevRewardPointManager), typeof(DirarorevRewardBondsEvidenceManager), typeof(DirarorevRewardTreasureBoxManager)];
        // Two reward steps bring the three shows twice, six in all. The taps come 0.2, 0.7 and 2.3
        // seconds after a show appears; the second must not close it, the third does.
        foreach (var show in shows.Concat(shows))
        {
            Host.Until(() => Shown?.GetType() == show);
            Host.Seconds(0.2f);
            Host.Tap("buttonInterception");
            Host.Seconds(0.5f);
            Host.Tap("buttonInterception");     // too early
            Assert.NotNull(Shown);
            Host.Seconds(1.6f);
            Host.Tap("buttonInterception");
        }
        EndsOnce();
    }
}
