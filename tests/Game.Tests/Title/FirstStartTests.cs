/*
 * Leads a new player from the title to the first stage and checks that the way can be broken off
 * and taken up again. `Newcomer` does the walking: `GoTo` plays on until a given screen is
 * reached, so the stations must be named in the order in which they come. `TestGame.Restart`
 * closes the game in between while the account and the stored data remain, and a new `Newcomer`
 * then continues from wherever the game starts.
 */
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.Stair;
using Quorvin.Tutorial;

namespace Quorvin.Title;

public class FirstStartTests
{
    /// <summary>
    /// The names alone are passed to the test, which looks the station up again, so that the cases
    /// can be told apart by name.
    /// </summary>
    public static TheoryData<string> Stations => [.. Newcomer.Stations.Select(station => station.Name)];

    [Theory]
    [MemberData(nameof(Stations))]
    public void Whoever_is_thrown_out_on_the_way_goes_on_with_the_same_school(string killedAt)
    {
        using var game = TestGame.New();
        new Newcomer(game).GoTo(Newcomer.Stations.Single(station => station.Name == killedAt));
        string first = AuthUtil.GetUserId();
        game.Restart();
        var newcomer = new Newcomer(game);
        // At these two screens the first match is already over. From the other stations it may
        // still lie ahead, and it is skipped to save the time.
        if (killedAt is not (nameof(DirarorevMainScene) or nameof(ScoutTopScene))) newcomer.LeaveOutMatch();
        newcomer.GoTo(typeof(StairStageDetailOverlayDialog));
        game.Send(new UserTask(), new CharactersTask(), new MypageTask());
        // The same id as before the restart means that no second account was made on the way.
        Assert.Equal(first, $"{Player.User.Data!.user!.id}");
        // Exactly one of the girls on offer may be there: none would mean a lost gift, and two
        // that it was given again after the restart.
        var chosen = Assert.Single(Player.Character.Characters, girl => SharedConstants.I.tutorial.distributionCharacterIds.Contains(girl.characterId));
        Assert.Equal(chosen.id, Player.Mypage.Data!.mypage!.playerHomeCharacterId);
        Assert.True(TutorialData.GetTutorialFinished());
    }

    [Fact]
    public void A_click_beside_what_has_to_be_answered_does_nothing()
    {
        using var game = TestGame.New();
        new Newcomer(game).GoTo(typeof(TermsOfServiceDialog));
        game.Host.Seconds(1);
        var input = game.Host.World.Input;
        // Near the left edge, beside the dialog. The step between press and lift lets the game see
        // them as two events.
        input.Move(new(20, 360));
        input.Press();
        game.Step();
        input.Lift();
        game.Host.Seconds(1);
        Assert.IsType<TermsOfServiceDialog>(DialogManager.FrontDialog);
    }

    /// Where each checkpoint leads after the game was closed.
    [Theory]
    [InlineData(30, typeof(MatchConfirmationScene))]
    [InlineData(40, typeof(DirarorevMainScene))]
    [InlineData(50, typeof(DirarorevMainScene))]
    [InlineData(70, typeof(TutorialCharacterGiftScene))]
    [InlineData(100, typeof(TutorialCharacterGiftScene))]
    [InlineData(110, typeof(TutorialCharacterGiftScene))]
    public void A_tutorial_goes_on_where_it_makes_sense(int step, Type screen)
    {
        using var game = TestGame.New();
        new Newcomer(game).GoTo(typeof(MatchConfirmationScene));
        // Puts the checkpoint on the server without playing up to it. The walk before was needed
        // to have an account, and the restart makes the game ask where to go on.
        game.Send(new UpdateTutorialTask(new(step, false)));
        game.Restart();
        new Newcomer(game).GoTo(screen);
    }

    [Fact]
    public void Whoever_is_thrown_out_while_she_names_herself_finds_what_she_has_typed()
    {
        using var game = TestGame.New();
        var newcomer = new Newcomer(game);
        newcomer.GoTo(typeof(DirarorevMainScene));
        newcomer.GoTo(typeof(TutorialScene));
        // One name is emptied and the other changed, so that the text found later can't be a
        // default of the screen.
        Fields().First().Name = "";
        Fields().Last().Name = "みどり丘";
        game.Step();
        game.Restart();
        new Newcomer(game).GoTo(typeof(TutorialScene));
        game.Host.Seconds(2);       // the first story would have begun by now
        Assert.IsType<TutorialScene>(SceneManager.I.CurrentScene);
        Assert.Equal("みどり丘", Fields().Last().Name);

        // Searches the current scene at each call, since the fields from before the restart belong
        // to a scene that is gone.
        static List<NameField> Fields() => SceneManager.I.CurrentScene!.Object.Scene!.Roots.SelectMany(root => root.AllInChildren<NameField>()).ToList();
    }

    /// Only the first match and the choice of her teammates come before it.
    [Fact]
    public void From_the_first_match_the_way_leads_to_the_next_one_and_everything_is_open()
    {
        using var game = TestGame.New();
        var newcomer = new Newcomer(game);
        foreach (var station in new[] { typeof(MatchAnimationScene), typeof(DirarorevMainScene), typeof(ScoutTopScene),
            typeof(TutorialCharacterGiftScene), typeof(StairStageDetailOverlayDialog) })
            newcomer.GoTo(station);
        // The aims come with an answer of the server, so they may arrive later than the screen.
        game.Until(() => Player.Mypage.Data?.mypage?.aims.Count > 0);
        Assert.True(Player.Mypage.IsNewcomer);
        Assert.StartsWith("match/", Player.Mypage.Data!.mypage!.aims[0].place);
        Assert.All(["match", "team", "order", "gacha", "townmap", "gift"], place => Assert.NotNull(Places.FindOpen(place)));
    }

    [Theory]
    [InlineData(1280022)]
    [InlineData(1420012)]
    [InlineData(1250012)]
    [InlineData(1530012)]
    public void She_who_is_chosen_replaces_the_girl_in_her_position_and_no_advice_moves_anybody(int chosen)
    {
        using var game = TestGame.New();
        new Newcomer(game).GoTo(typeof(MatchConfirmationScene));
        // The two checkpoints are sent in their order, and the second carries the choice, so no
        // screen has to be played for it.
        game.Send(new UpdateTutorialTask(new((int)TutorialProgress.TeamJoined, false)),
            new UpdateTutorialTask(new((int)TutorialProgress.CharacterGiftDone, false, chosen)));
        game.Restart();
        new Newcomer(game).GoTo(typeof(StairStageDetailOverlayDialog));
        var card = Master.Character.Get(chosen)!;
        // The line-up after the choice, to be compared with `first`, the one from before it.
        var nine = Starters(Player.Team.GetTeamCharacters());
        Assert.Equal(card.thumbnailPrimaryPosition, nine.Find(cell => cell.Character!.characterId == chosen)?.position);
        var first = TutorialDedicatedData.Get<PlayerTeam>(TutorialDedicatedData.Type.PlayerOrderA)!.order!.Characters;
        // `Single` throws unless exactly one girl of the first line-up is missing from the nine.
        // That is the proof that the choice has replaced one girl and no more.
        var relieved = Player.Character.GetCharacterById(first.Single(cell => !nine.Exists(other => other.id == cell.id)).id)!;
        // The relieved girl had the position that the chosen one has now.
        Assert.Equal(card.thumbnailPrimaryPosition, first.Find(cell => cell.id == relieved.id)!.position);
        bool isCompared = false;
        // The search answers later through the callback. Null means that no stronger line-up was
        // found, and then the nine from above are checked once more.
        SceneManager.I.CurrentScene!.Run(StrongerLineUpTag.Find(found =>
        {
            isCompared = true;
            if (found != null) nine = Starters(found.Cells);
        }));
        game.Until(() => isCompared);
        Assert.Equal(card.thumbnailPrimaryPosition, nine.Find(cell => cell.Character!.characterId == chosen)?.position);
        // Girls who were in the first line-up and still start must have kept their positions, even
        // if the advice was followed.
        Assert.DoesNotContain(nine, cell => first.Exists(other => other.id == cell.id && other.position != cell.position));

        static List<TeamCharacter> Starters(List<TeamCharacter> cells) => cells.FindAll(cell => cell.IsStartingMember);
    }

    [Fact]
    public void Without_its_girls_the_tutorial_leaves_out_its_match()
    {
        using var game = TestGame.New();
        // The files exist but hold a JSON null, so the tutorial gets no girls for either team. The
        // content counts until it is disposed at the end of the test.
        using var lost =
            new MemoryContent { ["data/Tutorial/tutorialPlayerCharactersA.json"] = "null", ["data/Tutorial/tutorialPlayerCharactersB.json"] = "null" };
        var newcomer = new Newcomer(game);
        newcomer.GoTo(typeof(TutorialCharacterGiftScene));
        newcomer.GoTo(typeof(StairStageDetailOverlayDialog));
        Assert.True(TutorialData.GetTutorialFinished());
    }

    [Fact]
    public void Who_declines_the_school_of_before_begins_anew()
    {
        using var game = TestGame.Ready();
        string before = AuthUtil.GetUserId();
        // Takes the registration from the device while the other files in the folder stay, so that
        // the game offers the earlier school in a dialog.
        foreach (string file in Directory.GetFiles(DataFolder.Root, "preferences*")) File.Delete(file);
        game.Restart();
        var newcomer = new Newcomer(game);
        newcomer.GoTo(typeof(AccountRestorationDialog));
        game.Tap("cancelButton");
        newcomer.GoTo(typeof(MatchConfirmationScene));
        Assert.NotEqual(before, AuthUtil.GetUserId());
    }

    /// <summary>
    /// Passes requests on to the server and spoils the first answer from the given path, and only
    /// that one.
    /// </summary>
    sealed class GarbledOnce(string path) : DelegatingHandler(new SocketsHttpHandler { UseProxy = false })
    {
        bool done;

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            // The request is really carried out before its answer is replaced. The server has thus
            // done its part, and only the client doesn't know the result.
            var answer = await base.SendAsync(request, end);
            if (done || request.RequestUri!.AbsolutePath != path) return answer;
            done = true;
            answer.Content = new StringContent("<html>");
            return answer;
        }
    }

    [Fact]
    public void A_key_that_got_lost_on_the_way_is_fetched_again()
    {
        using var game = TestGame.New();
        WebRequestHelper.Client = new(new GarbledOnce("/auth/registers"));
        // Getting this far takes a second registration request, because the first was answered
        // with a text that isn't the expected one.
        new Newcomer(game).GoTo(typeof(TermsOfServiceDialog));
        Assert.True(AuthUtil.IsRegistered());
    }
}
