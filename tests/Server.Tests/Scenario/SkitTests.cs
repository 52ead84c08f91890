/*
 * Plays skits, short talks written as tables, and follows their lines, faces and callbacks. Play
 * puts rows below the header into memory, creates the player and starts it, so it has to come
 * before the helpers that use player. UntilLine and Next step the host to the next point where a
 * tap is awaited, and Ends checks that the player is gone and that both callbacks came once,
 * "passed" before "over". The Master tables are static and outlive a test, which is why Dispose
 * clears two of them.
 */
using Quorvin.Characters;
using Quorvin.LocalServer;
using Quorvin.Model.Master;

namespace Quorvin.Skit;

public sealed class SkitTests : IDisposable
{
    const string Head = "characterName,profileId,face,talk,effect\n";

    readonly ScreenGame game = new();
    readonly MemoryContent skits = new();
    readonly List<string> heard = [];
    SkitController player = null!;

    public void Dispose()
    {
        Master.AdventureSquareEventChoice.Clear();
        Master.CharacterProfile.Clear();
        skits.Dispose();
        game.Dispose();
    }

    TestHost Host => game.Host;
    string Line => Host.Find("text").Get<Text>()!.Value;
    /// <summary>
    /// Scale times opacity: a speaker in full view gives 1.04, a listener 1, and a face that is
    /// still invisible 0.
    /// </summary>
    string Faces => string.Join(' ',
        player.Object.AllInChildren<SkitFaceImage>().Select(face => $"{face.ProfileId}:{face.Rect.Scale.X * face.Get<Group>()!.Alpha:0.##}"));

    void Play(string rows)
    {
        skits["story/skits/skitOA_1.csv"] = Head + rows;
        player = SkitRehearsal.CreatePlayer();
        player.OnCompleteScript += () => heard.Add("passed");
        player.OnComplete += () => heard.Add("over");
        player.PlaySkit("skitOA_1");
    }

    void UntilLine() => Host.Until(() => player.TapWait);

    void Next()
    {
        Host.Tap("screenButton");
        UntilLine();
    }

    void Ends()
    {
        Host.Until(() => !player.Object.Active);
        Assert.Equal(["passed", "over"], heard);
    }

    [Theory]
    [InlineData("ja")]
    [InlineData("en")]
    public void Every_skit_comes_to_its_end_whatever_the_player_answers(string language)
    {
        var before = ContentFiles.Sources;
        // The sources are static, so the finally below puts the old list back even when a check
        // fails; otherwise later tests would read the folder of this language.
        ContentFiles.Sources = before.Insert(0, new ContentFolder(Path.Combine(GameServer.FindAssets(), language, "data")));
        Master.CharacterProfile.Clear();
        Localize.I.SetLanguage(language == "en" ? "English" : "Japanese");
        Player.User.Set(new() { user = new() { fullName = "Yui", schoolName = "Hill" } });
        game.Go(() => FieldScene.ChangeScene("f"));
        try
        {
            using var log = new LogLines(LogLevel.Warning);
            var rehearsal = new SkitRehearsal(Host);
            Assert.InRange(SkitRehearsal.Skits.Sum(rehearsal.Play), 50, 200);
            Assert.Empty(log.Lines);

            var said = SkitRehearsal.Skits.SelectMany(skit => SkitController.LoadScriptTable(skit)!.Scripts)
                .Where(row => row is { IsCommand: false, IsJumpFlagTag: false }).ToList();
            // A brace left in a line means a tag or placeholder that was not replaced. In English,
            // a letter above U+3000, where kana and kanji lie, means a line without translation.
            Assert.DoesNotContain(said, row => row.CharacterName == "" || row.Talk.Contains('{'));
            if (language == "en") Assert.DoesNotContain(said, row => $"{row.CharacterName}{row.Talk}".Any(letter => letter > '\u3000'));
        }
        finally { ContentFiles.Sources = before; }
    }

    [Fact]
    public void The_first_click_shows_the_whole_line_and_only_the_second_leads_on()
    {
        Play("player,0,通常,This takes half a second to type.,0\nSomebody,0,通常,And this.,0\n");
        Host.Until(() => Line != "");
        Assert.False(player.TapWait);
        Host.Tap("screenButton");
        Host.Step();
        Assert.Equal(("This takes half a second to type.", true), (Line, player.TapWait));
        Next();
        Assert.Equal("And this.", Line);
        Host.Key(Key.Space);
        Ends();
    }

    [Fact]
    public void Six_are_there_and_one_speaks_within_half_a_second()
    {
        Play(string.Concat(Enumerable.Range(1, 7).Select(girl => $",{girl},通常,Hello,0\n")));
        Host.Seconds(0.5f);
        Assert.Equal("Hello", Line);
        // The rows name seven profiles, yet six faces are there.
        Assert.Equal(6, player.Object.AllInChildren<SkitFaceImage>().Count);
    }

    [Fact]
    public void Faces_stand_as_the_script_wants_and_whoever_joins_is_seen_when_somebody_speaks()
    {
        Play("""
            ,0,,{FACE_2/Add},0
            ,0,,{FACE_3/Add},0
            A,2,笑い,One,2
            ,0,,{FACE_4/Add},0
            ,0,,{FACE_2/Remove},0
            B,3,通常,Two,0

            """);
        UntilLine();
        Host.Seconds(0.5f);
        // The speaker comes last in the list and is slightly larger; the 2 in the effect column of
        // her row switches on the object checked next.
        Assert.Equal("3:1 2:1.04", Faces);
        Assert.True(Host.Find("Pre_Skit_Character_Question").ActiveInTree);
        Host.Tap("screenButton", 0.01f);
        // Right after the tap face 4 is there but invisible; it has appeared by the time the next
        // line is spoken.
        Assert.Contains("4:0", Faces);
        UntilLine();
        Host.Seconds(0.5f);
        Assert.Equal("4:1 3:1.04", Faces);
    }

    [Fact]
    public void An_answer_leads_to_its_flag_and_tells_the_journey_what_it_costs()
    {
        Master.AdventureSquareEventChoice.ObjectList = [new AdventureSquareEventChoice { id = 301, requirePoint = 4 }];
        // In this raw string \n stays two characters, which part the question from its two
        // answers. FLAG_B takes the second answer past the row "Left", while after "Left" the row
        // with FLAG_C jumps over "Right". OID_301 links the second answer to the entry above,
        // whose requirePoint of 4 is shown as -4.
        Play("""
            A,2,通常,One,0
            A,2,通常,Two,0
            選択肢,2,通常,Which?\nLeft{FLAG_A}\nRight{FLAG_B}{OID_301}{DELAY_2},0
            FLAG_A,0,,,0
            A,2,通常,Left,0
            ,0,,{FLAG_C},0
            FLAG_B,0,,,0
            A,2,通常,Right,0
            FLAG_C,0,,,0
            A,2,通常,End,0

            """);
        Host.Until(() => Line == "One");
        // From here the player runs on without taps until it reaches the choice, passing "Two".
        player.SkipUtilChoice = true;
        Host.Until(() => Line == "Which?" && player.Object.InChildren<SkitOptionButton>() != null);
        // DELAY_2 holds the second answer back, so there is one button at first; the key B below
        // needs both.
        Assert.Single(player.Object.AllInChildren<SkitOptionButton>());
        Host.Until(() => player.Answers == 2);
        Assert.Equal("-4", Host.Find("requirePointText").Get<Text>()!.Value);
        Host.Key(Key.B);
        UntilLine();
        Assert.Equal(("Right", 301), (Line, player.SelectionMasterId));
        Assert.Equal([2], player.SelectedOptionIds);
        Next();
        Assert.Equal("End", Line);
        Host.Tap("skipButton");
        Ends();
    }

    [Fact]
    public void Only_the_place_itself_reaches_the_edges_of_the_window_and_not_a_ball_that_is_thrown_there()
    {
        Play(",0,,{BG_school_ground/Daylight},0\n,1,,Hm.,0\n");
        UntilLine();
        Assert.True(Host.Find("spriteRenderer").Get<Image>()!.FillsWindow);
        Assert.False(Host.Find("mob").Find("ball")!.Get<Image>()!.FillsWindow);
    }

    [Fact]
    public void Who_belongs_to_the_place_is_small_and_away_while_she_speaks()
    {
        const string OnTheBench = "c14";
        Play(",0,,{BG_dugout/Daylight},0\n泉ヶ森 すず,14,通常,ここ、あいてる？,0\n");
        UntilLine();
        var others = player.Object.AllInChildren<SmallFigure>();
        Assert.NotEmpty(others);
        // Profile 14 speaks, so the small figure c14 must be gone while others of the place
        // remain.
        Assert.DoesNotContain(others, girl => girl.FillsWindow || girl.Person == OnTheBench);
    }

    [Theory]
    [InlineData(",0,,{BG_moon/Night},0\n")]
    [InlineData(",0,,{FLAG_X},0\n")]
    public void What_a_skit_lacks_is_left_out_with_a_line_in_the_log(string row)
    {
        using var log = new LogLines(LogLevel.Error);
        Play(row);
        // The limit of 100 keys lets a skit that hangs fail in Ends instead of looping forever.
        for (int i = 0; i < 100 && player.Object.Active; i++) Host.Key(Key.Space);
        Ends();
        Assert.Single(log.Lines);
    }

    [Fact]
    public void A_skit_that_is_missing_ends_at_once()
    {
        using var log = new LogLines(LogLevel.Error);
        Play("");
        player.PlaySkit(999);
        // Nothing may be heard before a frame has passed; then each callback comes once, although
        // two skits were started.
        Assert.Empty(heard);
        Host.Step(2);
        Ends();
        Assert.Single(log.Lines);
    }
}
