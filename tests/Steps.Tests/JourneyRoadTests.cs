/*
 * Travels through the adventure as a player would: EnterFromHome opens its cover, SetOut invites
 * three companions and reaches the map, and Pass or Step moves from square to square. Matches are
 * started by PlayBall and finished, broken off or resumed with the helpers of MatchRoadTests.
 * Whoever leaves on the way comes back by GoOnFromHome. The tests compare the screen with the
 * state in AdventureManager, and some prepare the school or the journey with game.Become first.
 */
using Quorvin.Adventure;
using Quorvin.Dialog.AdventureMatchEventDialog;
using Quorvin.Dialog.AdventureScoutEventDialog;
using Quorvin.Dialog.AdventureSkitEventDialog;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;
using Quorvin.Scene.MyPage;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrivelleAdventure.Map;
using Quorvin.Scene.OrivelleAdventure.UI;
using static Quorvin.MatchRoadTests;

namespace Quorvin;

/// A complete journey from the home screen to an ending.
public sealed class JourneyRoadTests : IDisposable
{
    /// <summary>
    /// MostSteps bounds the loops that walk or read on, so that a journey which gets stuck ends in
    /// a failed assertion and not in an endless test.
    /// </summary>
    const int Rank = 26, MostSteps = 40;

    readonly TestGame game = AtHome();

    public JourneyRoadTests()
    {
        game.Become("user", new { youthRank = Rank });
    }

    public void Dispose() => game.Dispose();

    void Wait(float seconds = 1) => game.Host.Seconds(seconds);

    void Tap(string name)
    {
        // Adds a pause to game.Tap. The tests call game.Tap directly where they wait for a certain
        // scene anyway.
        game.Tap(name);
        Wait();
    }

    void Escape()
    {
        game.Host.Key(Engine.Key.Escape);
        Wait();
    }

    /// <summary>
    /// Gives null if there is no such component. It may also find one that is hidden, so tests that
    /// care check ActiveInTree as well.
    /// </summary>
    T? Look<T>() where T : Component => game.Host.World.Scenes.Find<T>();

    void ReadGuide()
    {
        // The pause comes first, because a guide may appear a moment after its scene, and the loop
        // would otherwise end before it.
        Wait();
        while (game.Shows<TutorialCommentaryDialog>()) Tap("nextbutton");
    }

    void EnterFromHome()
    {
        MyPageScene.ChangeScene();
        // The home scene alone isn't enough, since the button to the adventure belongs to a
        // display that must be active too.
        game.Until(() => game.Shows<MyPageScene>() && Look<AdventureMyPageDisplay>() is { Object.ActiveInTree: true });
        Wait(2);
        ReadGuide();
        game.Tap("adventure");
        game.Until(() => game.Shows<OrivelleAdventureScene>());
        Wait();
        ReadGuide();
    }

    /// Starts with the first girl who fits the first draw.
    void SetOut()
    {
        game.Tap("startButton");
        // A company has three companions at the start, and later tests rely on that number.
        for (int n = 0; n < 3; n++) Invite();
        Leave();
    }

    void Invite()
    {
        // Three invitations follow one another, so each waits for its own dialog and for a guide
        // that may lie over it.
        game.Until(() => game.Shows<AdventureScoutEventDialog>());
        ReadGuide();
        Tap("slip1");
        Tap("submitButton"); // an affordable girl is already suggested
    }

    void Leave()
    {
        game.Until(() => game.Shows<AdventureSkitEventDialog>());
        Wait();
        game.Tap("skipTalkButton");
        game.Until(() => game.Shows<OrivelleAdventureMapScene>());
        Wait(2);
    }

    /// The lowest roads are the shortest way home, and avoid everybody who could be invited.
    void Step(bool up = false)
    {
        // Only squares with an active mark can be reached next. Of rows 1 and 3, the default takes
        // 1; with up, the keys are -1 and -3, and so 3 is taken.
        var next = Look<OrivelleAdventureMapScene>()!.Object.AllInChildren<Square>().Where(square => square.Object.Find("nextMark")!.Active)
            .MinBy(square => up ? -square.Row : square.Row);
        // Without a reachable square nothing is pressed, and only time passes.
        next?.ButtonAction!();
        Wait(2);
    }

    /// Does as little as possible on the current square, and continues.
    void Pass()
    {
        if (game.Shows<AdventureSkitEventDialog>())
        {
            Tap("skipTalkButton");
            // A skit that is still open after skipping waits for an answer. The first one is
            // given, and the rest may then need to be skipped as well.
            if (game.Shows<AdventureSkitEventDialog>()) game.Host.Key(Engine.Key.Digit1);
            Wait(2);
            if (game.Shows<AdventureSkitEventDialog>()) Tap("skipTalkButton");
        }
        else if (game.Shows<RewardWithDetailDialog>()) Tap("close");
        else if (game.Shows<AdventureScoutEventDialog>())
        {
            Tap("skipButton");
            Tap("okButton");
        }
        else Step();
    }

    void PlayBall()
    {
        game.Tap("matchStartButton");
        game.Until(() => game.Shows<OrivelleAdventureMatchConfirmationScene>());
        Wait();
        game.Tap("targetButton");
        // Stops as soon as the match is shown, so that the caller can play it or break it off.
        game.Until(() => game.Shows<MatchAnimationScene>());
    }

    void GoOnFromHome()
    {
        game.Until(() => game.Shows<MyPageScene>());
        EnterFromHome();
        // Doesn't wait for what follows, because the journey may resume on the map, in a match
        // dialog or with a question.
        game.Tap("restartButton");
    }

    [Fact]
    public void A_company_whose_line_up_is_left_can_save_it_and_the_school_keeps_its_own()
    {
        EnterFromHome();
        SetOut();
        // The school's captain is noted before the company's line-up is touched, to prove
        // afterwards that the two orders are separate.
        ulong schoolCaptain = Player.Team.Data!.order!.CaptainId;
        OrivelleAdventureOrderScene.ChangeScene(new(), SceneOption.Additive);
        game.Until(() => game.Shows<OrivelleAdventureOrderScene>());
        Wait();
        var draft = Look<OrivelleAdventureOrderScene>()!.Draft;
        // Takes the first girl who isn't captain yet; cells with id 0 are empty. Without this
        // change there would be nothing to save.
        ulong leader = draft.EditingCaptainId = draft.EditingOrder.Find(cell => cell.id != 0 && cell.id != draft.EditingCaptainId)!.id;
        // Leaving with a changed line-up brings up a question, and OK saves the draft.
        Escape();
        Tap("okButton");
        game.Until(() => game.Shows<OrivelleAdventureMapScene>());
        Assert.Equal((leader, schoolCaptain), (AdventureManager.I.AdventureOrder.CaptainId, Player.Team.Data!.order!.CaptainId));
    }

    [Fact]
    public void A_journey_leads_from_home_to_an_ending_even_if_the_program_ends_in_a_match()
    {
        EnterFromHome();
        SetOut();
        bool cameBack = false;
        for (int step = 0; step < MostSteps && !HasArrived(); step++)
        {
            if (game.Shows<AdventureMatchEventDialog>())
            {
                PlayBall();
                // Only the first match is interrupted; the later ones are played straight through.
                if (!cameBack)
                {
                    ComeBack(game);
                    GoOn(game);
                }
                PlayOn(game, () => Ended(game));
                TapThrough(game);
                GoOnBy(game, "nextButton");
                if (!cameBack)
                {
                    // A resumed match ends on the home screen, so the journey has to be picked up
                    // from there. After other matches the map comes by itself.
                    GoOnFromHome();
                    cameBack = true;
                }
                game.Until(() => game.Shows<OrivelleAdventureMapScene>());
                Wait(2);
            }
            else Pass();
        }
        // Without a match on the way, the journey would end without having tested the
        // interruption.
        Assert.True(cameBack);
        Assert.True(HasArrived());
        ReadGuide();
        Wait(2);
        game.Tap("confirmResultButton");
        game.Until(() => game.Shows<OrivelleAdventureScene>());
        Assert.Equal((11, false), (AdventureManager.I.EndingAchievementRate, Player.Adventure.Current!.isPlaying));

        // A last skit can still lie over the clear view, and it has to be passed before the
        // journey counts as finished.
        bool HasArrived() => Look<GameClearView>() is { Object.ActiveInTree: true } && !game.Shows<AdventureSkitEventDialog>();
    }

    [Fact]
    public void Whoever_gives_a_broken_off_match_up_meets_the_same_school_again()
    {
        EnterFromHome();
        SetOut();
        for (int step = 0; step < MostSteps && !game.Shows<AdventureMatchEventDialog>(); step++) Pass();
        // Rival and trust are noted before the match, so that giving up is shown to cost no trust
        // and to draw no other school.
        var before = (Rival(), AdventureManager.I.TrustPoint);
        PlayBall();
        ComeBack(game);
        game.Until(() => game.Shows<OkCancelDialog>());
        Wait();
        // Declines the offer to continue the match that was broken off.
        Tap("cancelButton");
        GoOnFromHome();
        game.Until(() => game.Shows<AdventureMatchEventDialog>());
        Assert.Equal(before, (Rival(), AdventureManager.I.TrustPoint));

        string Rival() => game.Host.Find("rivalName").Get<Text>()!.Value;
    }

    [Fact]
    public void At_the_end_of_a_map_the_company_hears_that_there_is_another()
    {
        EnterFromHome();
        SetOut();
        // Puts the company straight onto a square of the category "Clear", so that the map needn't
        // be walked to its end.
        game.Become("journey", new
        {
            square = 154,
            squares = new[] { new { adventureSquareId = 154, category = "Clear", adventureSquareContentIds = new[] { 400 } } },
        });
        MyPageScene.ChangeScene();
        GoOnFromHome();
        game.Until(() => game.Shows<OkCancelDialog>());
        Wait(2);
        Assert.Equal(Localize.I.Get("JourneyNextMap"), game.Host.Find("titleText").Get<Text>()!.Value);
        Tap("okButton");
        Wait(2);
        Assert.Equal(2, AdventureManager.I.CurrentAdventureMap.MapId);
        // The new map must also offer a way on, and not merely be loaded.
        Assert.Contains(Look<OrivelleAdventureMapScene>()!.Object.AllInChildren<Square>(), square => square.Object.Find("nextMark")!.Active);
    }

    [Fact]
    public void Whoever_rests_while_she_chooses_companions_goes_on_with_the_next()
    {
        EnterFromHome();
        game.Tap("startButton");
        Invite();
        game.Until(() => game.Shows<AdventureScoutEventDialog>());
        // Rests after the first of three invitations. After the restart just two more are made, so
        // the total of three shows that the first was kept.
        Escape();
        Wait(2);
        game.Tap("restartButton");
        Invite();
        Invite();
        Leave();
        Assert.Equal(3, AdventureManager.I.AdventureOrder.OrderCharacters.Count);
    }

    [Fact]
    public void What_no_longer_fits_into_the_bag_can_be_read_all_the_same()
    {
        // One tool more than the bag holds: with room for three, four would be taken.
        var tools = Master.ItemAdventureSupport.ObjectList.Take(SharedConstants.I.adventure.bringSupportItemCount + 1).ToList();
        game.Become("items", new { items = tools.Select(tool => new { itemType = "AdventureSupport", itemId = tool.id, amount = 1 }) });
        // Fetches the items before the adventure opens, so that the client knows of the tools.
        game.Send(new Network.ItemsTask());
        EnterFromHome();
        game.Tap("startButton");
        game.Until(() => game.Shows<AdventureSupportItemToBringDialog>());
        Wait();
        var icons = Look<RewardWithDetailView>()!.ActiveIconButtons.ToList();
        foreach (var icon in icons)
        {
            // Checked before each tap, so the note may only come with the last one, which no
            // longer fits.
            Assert.Null(Look<PassingNote>());
            game.Host.World.Pointer.Tap(icon.Object);
            Wait();
        }
        Assert.NotNull(Look<PassingNote>());
        // All but the last icon are selected: with four tools true, true, true, false.
        Assert.Equal([.. tools.SkipLast(1).Select(_ => true), false], icons.Select(icon => icon.Object.Find("selectedFrame")!.Active));
        // The last icon tapped is expected to be the tool with the highest id. Its title is shown
        // although it wasn't taken.
        Assert.Equal(tools.MaxBy(tool => tool.id)!.title, game.Host.Find("rewardTitleText").Get<Text>()!.Value);
    }

    [Fact]
    public void Whoever_starts_over_may_still_stay_at_home()
    {
        int tool = Master.ItemAdventureSupport.ObjectList[0].id;
        // With a tool in store, the start asks first what to bring. That dialog is where the
        // second start is to be left again.
        game.Become("items", new { items = new[] { new { itemType = "AdventureSupport", itemId = tool, amount = 1 } } });
        game.Send(new Network.ItemsTask());
        EnterFromHome();
        game.Tap("startButton");
        game.Until(() => game.Shows<AdventureSupportItemToBringDialog>());
        Wait();
        Tap("submitButton");
        ReadGuide();
        Escape();
        Wait(2);
        Tap("startOverButton");
        Tap("okButton");
        game.Until(() => game.Shows<AdventureSupportItemToBringDialog>());
        Wait();
        // Leaves the dialog after starting over. The start button shows that no new journey has
        // begun.
        Escape();
        Assert.True(game.Host.Find("startButton").ActiveInTree);
    }

    [Fact]
    public void At_an_event_somebody_who_was_invited_speaks_and_the_answers_say_what_they_bring()
    {
        EnterFromHome();
        SetOut();
        for (int step = 0; step < MostSteps && !game.Shows<AdventureSkitEventDialog>(); step++) Pass();
        var skit = Look<Skit.SkitController>()!;
        // Reads line by line until the skit offers answers, as skipping would leave no lines to
        // check.
        for (int line = 0; line < MostSteps && skit.Answers == 0; line++)
        {
            game.Host.Key(Engine.Key.Space);
            Wait(0.5f);
        }
        // At least one line heard must come from somebody in the company.
        Assert.Contains(skit.Heard, line => AdventureManager.I.Companions.Contains(line.profileId));
        Assert.StartsWith("+", game.Host.Find("gainText").Get<Text>()!.Value);
    }

    [Fact]
    public void Whoever_wants_to_travel_on_sees_only_the_result_of_a_match()
    {
        EnterFromHome();
        SetOut();
        for (int step = 0; step < MostSteps && !game.Shows<AdventureMatchEventDialog>(); step++) Pass();
        int points = AdventureManager.I.Point;
        game.Tap("matchStartButton");
        game.Until(() => game.Shows<OrivelleAdventureMatchConfirmationScene>());
        Wait();
        game.Tap("quickButton");
        // The quick way goes directly to the result, without the match being shown.
        game.Until(() => game.Shows<MatchResultScene>());
        TapThrough(game);
        GoOnBy(game, "nextButton");
        game.Until(() => game.Shows<OrivelleAdventureMapScene>());
        Wait(2);
        Assert.True(AdventureManager.I.Point > points);
        // The header must name the gain itself: from 120 to 150 points it reads "+30". Inactive
        // texts are included, because the label may be hidden again by now.
        Assert.Equal($"+{AdventureManager.I.Point - points}", Look<HeaderView>()!.Object.Find("pointChange")!.InChildren<Text>(inactive: true)!.Value);
        Assert.True(AdventureManager.I.CurrentAdventureSquare!.IsFinished);
    }

    [Fact]
    public void A_match_stops_only_for_those_who_are_along()
    {
        EnterFromHome();
        SetOut();
        for (int step = 0; step < MostSteps && !game.Shows<AdventureMatchEventDialog>(); step++) Pass();
        game.Tap("matchStartButton");
        game.Until(() => game.Shows<OrivelleAdventureMatchConfirmationScene>());
        Wait();
        foreach (string button in new[] { "rootButton", "customize", "customizeSetting" }) Tap(button);
        // Counts the visible places from 1 to 9. They must match the companions on the field,
        // without those on the bench.
        int faces = Enumerable.Range(1, 9).Count(n => Look<MatchSettingMenu>()!.Object.Find($"place{n}")!.Active);
        Assert.Equal(AdventureManager.I.AdventureOrder.OrderCharacters.Count(girl => !girl.IsBenchMember), faces);
    }

    /// Opening the line-up doesn't cost a companion.
    [Fact]
    public void A_scouting_begins_again_after_a_look_at_the_line_up()
    {
        EnterFromHome();
        SetOut();
        game.Tap("orderButton");
        game.Until(() => game.Shows<OrivelleAdventureOrderScene>());
        Wait();
        // Opens the choice of a captain and leaves it unchanged, before the line-up is confirmed
        // and left.
        Tap("captainButton");
        Escape();
        Tap("orderConfirmButton");
        Wait(2);
        Escape();
        game.Until(() => game.Shows<OrivelleAdventureMapScene>());
        // The upper road is taken because it leads to somebody who can be invited.
        Step(up: true);
        game.Until(() => game.Shows<AdventureScoutEventDialog>());
        Wait();
        game.Tap("orderButton");
        game.Until(() => game.Shows<OrivelleAdventureOrderScene>());
        Wait();
        Escape();
        game.Until(() => game.Shows<AdventureScoutEventDialog>());
        Wait();
        Tap("skipButton");
        Tap("okButton");
        Assert.True(game.Shows<OrivelleAdventureMapScene>());
        // The invitation was declined, so the company still has the three it set out with.
        Assert.Equal(3, AdventureManager.I.AdventureOrder.OrderCharacters.Count);
    }

    /// Townspeople replace her.
    [Fact]
    public void A_companion_can_sit_down_and_come_back()
    {
        EnterFromHome();
        SetOut();
        game.Tap("orderButton");
        game.Until(() => game.Shows<OrivelleAdventureOrderScene>());
        Wait();
        var draft = Look<OrivelleAdventureOrderScene>()!.Draft;
        // A copy, because the swap changes the cells of the draft, and the old position is needed
        // for the way back.
        var starter = draft.EditingOrder.Find(cell => cell is { id: not 0, IsBenchMember: false })!.Clone();
        Assert.True(draft.SwapPositionAndBattingOrder(starter, draft.EditingOrder.Find(cell => cell is { id: 0, IsBenchMember: true })!));
        Save();
        Assert.True(Stored().IsBenchMember);
        // One of three companions sits on the bench, yet nine places on the field have somebody.
        Assert.Equal(9, AdventureManager.I.MakeTeam().Characters.Count(cell => !cell.IsBenchMember && cell.Character != null));

        // Both cells are looked up again after saving: hers by id, and the other by the position
        // that she held before.
        Assert.True(draft.SwapPositionAndBattingOrder(draft.EditingOrder.Find(cell => cell.id == starter.id)!,
            draft.EditingOrder.Find(cell => cell.position == starter.position)!));
        Save();
        Assert.Equal(starter.position, Stored().position);

        // Reads the stored order and not the draft, and so proves that the change was really
        // saved.
        Model.TeamCharacter Stored() => AdventureManager.I.AdventureOrder.OrderCharacters.Find(cell => cell.id == starter.id)!;

        void Save()
        {
            Tap("orderConfirmButton");
            Wait(2);
            // The draft stays open after saving and must no longer differ from what is stored.
            Assert.True(draft.EqualOrders);
        }
    }

    [Fact]
    public void Album_chart_and_stall_open_from_the_cover()
    {
        // Ending 5 is needed for the album's button "b5", and the 20 points for the purchase at
        // the stall.
        game.Become("adventures", new
        {
            shopPoint = 20,
            endings = new Dictionary<string, object> { ["5"] =
                new { count = 2, records = new[] { new { recordType = "FirstTime", clearedAt = 1743900000, gradeScore = 710, teamGradeScore = 9000 } } } },
        });
        EnterFromHome();
        Tap("albumButton");
        Tap("b5");
        Assert.True(Look<AlbumDetailView>() is { Object.ActiveInTree: true });
        // The first Escape closes the detail, the second the album.
        Escape();
        Escape();
        Tap("mapButton");
        var chart = Look<ChartCheckView>()!.Object;
        Assert.True(chart.ActiveInTree);
        Assert.Equal(6, chart.Find("roadRoot")!.Children.Count(road => road.Active));     // between four stories, to a secret and to the next page
        Escape();
        Tap("shopButton");
        var goods = Look<AdventureShopDialog>()!.Object.AllInChildren<AdventureShopItemButton>()[0].Object;
        // The button gets a unique name, since game.Tap searches by name and each item has a
        // "button".
        goods.Find("button")!.Name = "firstTool";
        Tap("firstTool");
        Tap("purchaseButton");
        Tap("okButton");
        // The first item costs 6 of the 20 points, which leaves 14.
        Assert.Equal(14, AdventureManager.I.ShopPoint);
        Tap("close");
        game.Tap("startButton");
        // The start asks what to bring only if there is a tool, so this shows that the purchase
        // has arrived.
        game.Until(() => game.Shows<AdventureSupportItemToBringDialog>());
    }
}
