/*
 * Checks that buttons, links, guides and tabs treat a closed place alike: they say why it is
 * closed and let nobody in. Tests register places of their own with Places.Add, whose Rank and
 * IsOpen are functions and can thus change their answer during a test, and a flag or the text on
 * screen shows what happened. The last test walks back from real places with Escape. Visit and
 * Tabs serve the test of the stair scene.
 */
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin.Home;

public sealed class DoorTests : GameFixture
{
    const int Late = 7;

    /// The message of a closed place; null if it is open.
    static string? Words(int rank, bool open = true) => (rank, open) switch
    {
        (Late, _) => Localize.I.Format("ChapterUnlockConditionYouthRank", Late),
        (_, false) => Localize.I.Get("DoorClosedNow"),
        _ => null,
    };

    /// <summary>
    /// A locked button is drawn lower than an open one, which is how the tests tell them apart.
    /// </summary>
    float HeightOf(string door) => game.Host.Find(door).Rect.Height;

    bool Says(string words) => game.Roots.Any(root => root.AllInChildren<Text>().Exists(text => text.Value == words));

    /// <summary>
    /// Three cases: the rank is too high, the place is shut for now, and nothing stands in the way.
    /// Words tests the rank first, so its message wins if both apply.
    /// </summary>
    [Theory]
    [InlineData(Late, true)]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void A_door_and_a_link_say_the_same(int rank, bool open)
    {
        bool went = false;
        // The flag is set only when somebody is really let in.
        Places.Add(new("nowhere", _ => went = true) { Rank = () => rank, IsOpen = () => open });
        var door = game.Host.Find("townMapButton");
        door.Get<Door>()!.Place = "nowhere";
        door.Active = false;
        door.Active = true;     // makes it check again
        game.Host.Seconds(0.6f);
        // The same place is tried by its button and by a link with an argument, and both must give
        // the same answer.
        foreach (var knock in (Action[])[() => game.Tap("townMapButton"), () => SceneUtility.ChangeSceneByPath("nowhere/3")])
        {
            went = false;
            knock();
            // The message is looked for after one step, but entry only after 3.5 seconds, so a
            // door that says no and opens later would be noticed.
            game.Step();
            if (Words(rank, open) is { } words) Assert.True(Says(words));
            game.Host.Seconds(3.5f);
            Assert.Equal(Words(rank, open) == null, went);
        }
    }

    [Fact]
    public void A_guide_says_itself_where_its_links_end()
    {
        Places.Add(new("match", _ => { }) { Rank = () => Late });
        var page = GuideDialog.Open("help/1")!;
        game.Host.Seconds(0.6f);
        Tap("button");
        // Searches only inside the guide, since a message elsewhere on the screen would not do.
        Assert.Contains(page.Object.AllInChildren<Text>(), text => text.Value == Words(Late));
    }

    [Fact]
    public void The_rules_of_the_feather_class_say_which_of_them_the_team_misses()
    {
        bool isFeather = ScarecrowRegulationPart.RankingTypeOf(ScarecrowMode.OwnTeam()) == SharedConstants.I.scarecrow.rankingType.feather;
        // Opens the guide anew at each call, so the marks reflect the rules and the team as they
        // are at that moment.
        string[] Marked(char mark) =>
            [.. GuideDialog.Open("help/263")!.Object.AllInChildren<Text>().Select(text => text.Value).Where(line => line.Contains(mark))];
        Assert.Equal(isFeather, Marked('×').Length == 0);
        // Sets the limit one below the team's grade, so this rule is surely broken, whatever the
        // team was before.
        Array.Find(SharedConstants.I.scarecrow.regulations, rule => rule.type == "TeamGradeScore")!.parameters = [Player.Team.GradePoint!.Value - 1];
        Assert.Contains(Marked('×'), line => line.Contains($"{Player.Team.GradePoint:N0}"));
        // Every rule has either a cross or a tick, and together they make four.
        Assert.Equal(4, Marked('×').Length + Marked('✓').Length);
    }

    [Fact]
    public void Some_places_tell_their_rank_in_a_dialog_and_open_as_soon_as_it_is_reached()
    {
        bool went = false;
        Places.Add(new("success", _ => went = true) { Rank = () => Late, RankDialog = ("SuccessLockDialogTitle", "SuccessLockDialogDescription") });
        MyPageScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<MyPageScene>());
        game.Host.Seconds(1);
        Assert.True(HeightOf("orivelleStoryButton") < HeightOf("scoutButton"));       // only a sign
        Tap("orivelleStoryButton");
        Await<OkCancelDialog>();
        Assert.True(Says(Localize.I.Format("SuccessLockDialogDescription", Late)));
        Tap("okButton");

        // Changes the rank while the scene stays open; a single step must be enough for the button
        // to grow and to work.
        Player.User.User!.youthRank = Late;
        game.Step();
        Assert.Equal(HeightOf("scoutButton"), HeightOf("orivelleStoryButton"));
        Tap("orivelleStoryButton");
        Assert.True(went);
    }

    [Fact]
    public void The_steps_open_at_the_tab_that_is_asked_for_once_its_mode_is_open()
    {
        // The place below reads this variable each time it is asked, so setting it to 1 later
        // opens the league without a new registration.
        int rank = Late;
        Player.User.User!.loginDaysCount = 2;       // there are no tabs on the first day
        Places.Add(new("league", _ => { }) { Rank = () => rank });
        // Puts a simple page with a known word in place of the league's layout, so that Says can
        // tell whether the tab is shown.
        using var content = new MemoryContent { ["layouts/Stairs/League.xml"] = "<Object><Text name=\"boss\">Minato</Text></Object>" };

        Visit(new() { leagueArgument = new() });
        // While the league is closed, the visit ends at the chapters and the reason is given.
        Assert.Equal((OrivelleStairTopScene.RootViewMode.Chapter, true), (Tabs.CurrentTab, Says(Localize.I.Format("LeagueMatchYouthRankLimitFormat", Late))));

        rank = 1;
        Visit(new() { leagueArgument = new() });
        Assert.Equal((OrivelleStairTopScene.RootViewMode.League, true), (Tabs.CurrentTab, Says("Minato")));
        game.Tap("mainButton");
        game.Until(() => !Says("Minato"));
        game.Host.Seconds(0.6f);
        // Taps the unselected face of the tab, which must bring the league back after it was left.
        game.Host.World.Pointer.Tap(Tabs.Object.Find("leagueButton")!.Find("off")!);
        game.Until(() => Says("Minato"));
    }

    /// Also from rooms that belong to another one, and from those that begin with a guide.
    [Theory]
    [InlineData("league")]
    [InlineData("competition")]
    [InlineData("ranking")]
    [InlineData("match/1001101")]
    [InlineData("members")]
    [InlineData("participation")]
    [InlineData("announcement/1")]
    public void Whoever_comes_straight_from_home_is_led_back_there(string place)
    {
        // A high rank, so that none of the places is closed for lack of it.
        game.Become("user", new { youthRank = 60 });
        SceneUtility.ChangeSceneByPath(place);
        game.Until(() => !game.Shows<MyPageScene>());
        var passed = new HashSet<SceneBase?>();     // a dialog that has opened by itself closes first
        while (!game.Shows<MyPageScene>())
        {
            // Gives guides and dramas time to open; they are dealt with first, because Escape is
            // meant for the place itself.
            game.Host.Seconds(2);
            if (game.Shows<TutorialCommentaryDialog>()) game.Tap("nextbutton");
            else if (game.Shows<TutorialGuideFingerDialog>()) game.Tap("leagueMatchChallengeButton");
            else if (game.Shows<DirarorevMainScene>()) game.Tap("buttonFullSkip");
            else
            {
                passed.Add(SceneManager.I.CurrentScene);
                game.Host.Key(Engine.Key.Escape);
                game.Host.Seconds(2);
            }
        }
        // A scene left with several Escapes counts once, so a second entry means that the way home
        // led through another room.
        Assert.Single(passed);
    }

    RootTab Tabs => game.Host.World.Scenes.Find<RootTab>()!;

    /// <summary>
    /// Waits for a scene other than the one before, because the second visit starts from a stair
    /// scene and would otherwise be over before it began.
    /// </summary>
    void Visit(OrivelleStairTopScene.Argument argument)
    {
        var before = SceneManager.I.CurrentScene;
        OrivelleStairTopSceneProxy.ChangeScene(argument);
        game.Until(() => game.Shows<OrivelleStairTopScene>() && SceneManager.I.CurrentScene != before);
        game.Host.Seconds(0.6f);
    }
}
