/*
 * Plays the league through its screens: a test writes a state with Become, opens the tab with
 * Enter, taps through scenes and dialogs, and compares what the client then holds in Player or
 * shows as text. The constructor gives the school its strong players before that, and xUnit builds
 * the class anew for each test case, so no case inherits another's set or clock. Skip, Wait and
 * Back take the steps that recur, and they pause after an animation so that the next tap finds its
 * button. A state has to be written before the scene that is to show it is entered.
 */
using Quorvin.Characters;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;
using static Quorvin.MatchRoadTests;

namespace Quorvin;

/// From the league's tab through its sets, with the real server.
public sealed class LeagueRoadTests : IDisposable
{
    /// <summary>
    /// OpensAt is a rank of the school, Boss and FirstOfTop are ids of match sets, and Lucky is the
    /// dice value that goes into the league's state.
    /// </summary>
    const int OpensAt = 12, Boss = 3, FirstOfTop = 29, Lucky = 7; // almost any other value wins, too

    /// The players of a new school. They are so much stronger than their opponents that little is left to chance.
    static readonly (int Card, int Kind)[] Champions =
        [(1, 1010024), (2, 1020023), (3, 1030024), (4, 1040023), (6, 1060024), (7, 1070023), (8, 1080024), (9, 1090024), (10, 1100012), (12, 1180024)];

    /// <summary>
    /// Field initializers run before the constructor's body, so the game is up when the cards are
    /// written.
    /// </summary>
    readonly TestGame game = AtHome();

    /// <summary>
    /// Read anew at each use, so an assertion after an answer sees the new data. Before the
    /// league's status has been loaded there is none, and reading a member of it throws.
    /// </summary>
    static Model.LeagueMatchStatus Status => Player.LeagueMatchStatusController.Data!;

    public LeagueRoadTests()
    {
        // The key holds the card number with ten digits: card 1 becomes "card/0000000001".
        foreach (var (card, kind) in Champions) game.Become($"card/{card:D10}", new { characterId = kind, level = 80 });
        game.Become("user", new { youthRank = OpensAt });
        // Sent last, so that the answer can already contain the ten cards at level 80.
        game.Send(new CharactersTask());
    }

    public void Dispose() => game.Dispose();

    /// Sets the school to the middle of a set, or before its first match.
    void Become(int set, int wins = 0, int losses = 0, int challenge = 0, object? platinum = null) => game.Become("league", new
    {
        set = new { leagueMatchSetId = set, matchCount = wins + losses, winCount = wins, drawCount = 1 }, setNumber = 1, dice = Lucky, challenge,
        platinum = platinum ?? new { month = int.MaxValue, rate = 2500 },
        results = Enumerable.Repeat(new { friendlyScore = 2, opponentScore = 1 }, wins)
            .Concat(Enumerable.Repeat(new { friendlyScore = 0, opponentScore = 1 }, losses)),
        rivals = Enumerable.Repeat(new { strength = 1, stadiumId = 1, weather = 1 }, set == Boss ? 0 : Master.LeagueMatchSet.Get(set)!.LevelMaster!.matchCount),
    });

    /// <summary>
    /// Ends with the league's scene in front, whether or not a dialog had to be confirmed on the
    /// way. A dialog that belongs to the league itself may be open by then, and the caller waits
    /// for it with Wait.
    /// </summary>
    void Enter()
    {
        SceneUtility.ChangeSceneByPath("league");
        game.Until(() => game.Shows<LeagueMatchScene>() || game.Shows<OkCancelDialog>());       // a season has begun
        game.Host.Seconds(1);
        // Looked at again after the pause, so a dialog that came up during that second is
        // confirmed too.
        if (game.Shows<OkCancelDialog>()) game.Tap("okButton");
        game.Until(() => game.Shows<LeagueMatchScene>());
        game.Host.Seconds(1);
    }

    void Back()
    {
        BackActionManager.I.BackAction();
        game.Host.Seconds(0.7f);
    }

    /// <summary>
    /// Returns with the dialog still open. The extra 1.5 seconds let it finish opening, as most
    /// callers tap or read it at once.
    /// </summary>
    void Wait<T>() where T : DialogBase
    {
        game.Until(() => game.Shows<T>());
        game.Host.Seconds(1.5f);
    }

    /// <summary>
    /// The medal's id comes from the shared constants, not from a number here. The amount is the
    /// client's copy, so it changes when an answer has updated the items.
    /// </summary>
    static int Medals => Player.Item.Data!.GetItemAmount(Model.ItemType.Medal, SharedConstants.I.leagueMatch.medalId);

    /// <returns>What the result says about its prizes.</returns>
    string Skip()
    {
        game.Tap("skipButton");
        game.Until(() => game.Shows<LeagueMatchSkipResultDialog>());
        // Pressed too early on purpose: closeButton, awaited next, belongs to the dialog that this
        // must leave open.
        Back();     // the result can't be left before its end
        game.Until(() => game.Host.Shows("closeButton"));
        game.Host.Seconds(1);
        // Read before the tap, as the dialog is the front one just until it is closed.
        string occasion = DialogManager.FrontDialog!.Object.Find("occasion")!.Get<Text>()!.Value;
        game.Tap("closeButton");
        return occasion;
    }

    [Fact]
    public void A_beginner_is_led_to_her_first_opponents()
    {
        // Enter can't be used here: without any league state the finger of the tutorial comes
        // first, and the scene is reached through the button it points at.
        SceneUtility.ChangeSceneByPath("league");
        game.Until(() => game.Shows<TutorialGuideFingerDialog>());
        game.Host.Seconds(0.7f);
        game.Tap("leagueMatchChallengeButton");
        Wait<TutorialCommentaryDialog>();
        // The number of pages isn't fixed here; it turns them until the dialog is gone.
        while (game.Shows<TutorialCommentaryDialog>())
        {
            game.Tap("nextbutton");
            game.Host.Seconds(0.7f);
        }
        Assert.True(Status.NeedDraw);
        game.Tap("drawButton");
        game.Until(() => game.Shows<LeagueMatchSetStartDialog>());
        // Follows the first opponent's captain from her card to her profile and then to the
        // person, and looks for that person among the small figures of the dialog.
        Assert.Contains(PersonIds.Of(Master.Character.Get(Player.LeagueMatchOpponentListController.Data!.opponents[0].captainMasterId)!.characterProfileId),
            DialogManager.FrontDialog!.Object.AllInChildren<SmallFigure>().Select(figure => figure.Shot.Person));
        game.Until(() => game.Sees("opponentListPart"));
        // The list can be seen before it can be used. A root without the list, or a list without a
        // blocker, counts as free, since the pattern is false for null.
        game.Until(() => !game.Roots.Any(root => root.Find("opponentListPart")?.Find("raycastBlocker") is { ActiveInTree: true }));
        Assert.True(game.Host.Find("matchButton").Get<Button>()!.Interactable);
        game.Host.Seconds(1);
        game.Become("league", new { dice = Lucky });      // one defeat would end the set
        Assert.Equal(Localize.I.Get("LeagueMatchRewardWordsParticipation"), Skip());
        // Both conditions are needed: the dialog has to be gone, and the status has to include the
        // match.
        game.Until(() => DialogManager.FrontDialog == null && Status.set!.matchCount > 0);
        Assert.Equal((1, 1), (Status.set!.matchCount, Player.LeagueMatchOpponentListController.Data!.results!.Count));
        Assert.Equal([1, 2, 3, 4], game.Host.Find("way").AllInChildren<MatchCountButton>().Select(button => button.Number));
        // The first match of the day brings the daily reward by itself, without a visit to another
        // screen.
        Assert.True(Player.Mypage.Data!.mypage!.icon.isReceivedLeagueMatchDailyReward);
    }

    [Fact]
    public void The_draw_lets_go_of_whoever_has_to_log_in_again()
    {
        // A set without rivals leaves the draw open, which is the state in which the scene is to
        // be left.
        game.Become("league", new { set = new { leagueMatchSetId = 2 } });
        SceneUtility.ChangeSceneByPath("league");
        game.Until(() => game.Shows<LeagueMatchScene>());
        // Makes sure that the scene is really waiting for the draw; otherwise leaving it would
        // prove nothing.
        Assert.True(Status.NeedDraw);
        TitleScene.ChangeTitleWithClearPlayerModel();
        game.Until(() => game.Shows<TitleScene>());
    }

    /// The day's reward is due, too, and is shown together with it.
    [Fact]
    public void A_set_that_ends_with_a_skipped_match_lists_its_rewards_once()
    {
        // One match is left: of four, three would be won, and the skip plays the fourth.
        Become(set: 1, wins: Master.LeagueMatchLevel.First().matchCount - 1);
        Enter();
        Assert.Equal(Localize.I.Get("LeagueMatchRewardWordsSetAndDay"), Skip());
        // Time for a second list of rewards to appear; without the pause the next line would pass
        // too early.
        game.Host.Seconds(1.5f);
        Assert.False(game.Shows<LeagueMatchRewardDialog>());
    }

    [Fact]
    public void A_new_rank_of_the_school_is_celebrated_after_a_skipped_match_too()
    {
        // One point short of what the row for rank 12 asks. If that were 500, the school would
        // have 499, and the points of a single match lift it to 13.
        game.Become("user", new { youthPoint = Master.ActGrowthCurve.First(row => row.youthRank == OpensAt).youthPoint - 1 });
        // The client has to know the old rank and points before the match, or there is no rise for
        // it to notice.
        game.Send(new UserTask());
        Become(set: 2);
        Enter();
        Skip();
        Wait<MatchEventActDialog>();
        Assert.Equal(OpensAt + 1, Player.User.User!.youthRank);
    }

    [Fact]
    public void A_beaten_boss_opens_the_next_level_and_nothing_of_it_is_lost()
    {
        // For this set Become writes an empty list of rivals, unlike for the others, where there
        // is one for each match of the level.
        Become(Boss);
        Enter();
        Wait<LeagueMatchBossTriggerDialog>();
        game.Tap("closeButton");
        game.Host.Seconds(1);
        game.Tap("matchButton");
        game.Until(() => game.Shows<MatchConfirmationScene>());
        game.Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        PlayOn(game, () => Ended(game));

        // The match is over on the server, but the client starts again without having shown it.
        // The reward has to be waiting at the next visit.
        ComeBack(game);     // before the result was shown
        game.Until(() => game.Shows<MyPageScene>());
        Enter();
        Wait<LeagueMatchRewardDialog>();
        game.Send(new GiftsTask());
        // Counted while the rewards still lie among the gifts, for the comparison at the end.
        int presents = Player.GiftUnReceived.Data!.gifts.Count;

        // Having seen the dialog isn't receiving it: after another start it has to come again.
        ComeBack(game);     // before they were received
        game.Until(() => game.Shows<MyPageScene>());
        Enter();
        Wait<LeagueMatchRewardDialog>();
        // Taken while the dialog is open and nothing has been received, so the difference later is
        // the reward alone.
        int medals = Medals;
        game.Until(() => game.Host.Shows("okButton"));
        game.Host.Key(Engine.Key.Escape);       // however it is closed
        Wait<ScoutWelcomeAnimationDialog>();        // the beaten captain joins the club
        game.Tap("fullScreenButton");
        game.Host.Seconds(1);
        game.Tap("fullScreenButton");
        game.Host.Seconds(2);
        Assert.True(game.Host.Shows("newStories"));     // they are available there
        // Level 2 is reached, and no further dialog is left in front.
        Assert.Equal((2, null), (Status.LevelMaster!.level, DialogManager.FrontDialog));
        var rewards = Status.LevelMaster.LevelClearRewards;
        // With 50 medals before and a reward of 100, there have to be 150. The next line expects
        // the same number on the screen, so the display has been renewed as well.
        Assert.Equal(medals + rewards.Find(reward => reward.giftableType == "Item::Medal")!.amount, Medals);
        Assert.Equal($"{Medals}", game.Host.Find("medalCount").Get<Text>()!.Value);
        game.Send(new GiftsTask());
        // Each reward was a gift of its own: with five gifts and three rewards, two remain.
        Assert.Equal(presents - rewards.Count, Player.GiftUnReceived.Data!.gifts.Count);
    }

    [Fact]
    public void A_skip_that_was_broken_off_is_the_same_match()
    {
        Become(set: 2);
        Enter();
        game.Tap("skipButton");
        // The answer is stored before the result is shown, and this is the moment at which the
        // skip is broken off.
        game.Until(() => MatchRestoreManager.LoadPlayBallResponseData() != null);
        string match = MatchRestoreManager.LoadPlayBallResponseData()!;
        ComeBack(game);
        GoOn(game);
        // The same stored text means that the match was continued and not decided a second time.
        Assert.Equal(match, MatchRestoreManager.LoadPlayBallResponseData());
        PlayOn(game, () => Ended(game));
        // Asks the server itself, so that the count doesn't rest on what the client kept. The
        // match counts once, and nothing is left to restore.
        game.Send(new LeagueMatchStatusTask());
        Assert.Equal((1, false), (Status.set!.matchCount, MatchRestoreManager.MatchRestorable));
    }

    [Fact]
    public void The_last_game_before_the_promotion_is_skipped_only_by_who_means_it()
    {
        // One win is enough for the question to appear. With no win in the same set, as in the
        // test of the new rank, a skip starts at once.
        Become(set: 2, wins: 1);
        Enter();
        game.Tap("skipButton");
        Wait<OkCancelDialog>();
        BackActionManager.I.BackAction();
        game.Until(() => DialogManager.FrontDialog == null);
        game.Tap("skipButton");     // the press was meant for the dialog
        game.Host.Seconds(1);
        // The early tap has neither opened the question again nor started the skip, while the same
        // tap a second later opens it.
        Assert.Null(DialogManager.FrontDialog);
        game.Tap("skipButton");
        Wait<OkCancelDialog>();
        game.Tap("okButton");
        game.Until(() => game.Shows<LeagueMatchSkipResultDialog>());
    }

    [Fact]
    public void At_the_top_a_skip_costs_the_challenge_and_the_last_match_moves_the_rate()
    {
        Become(FirstOfTop, wins: 3, challenge: 1);
        Enter();
        game.Tap("skipButton");
        Wait<OkCancelDialog>();
        game.Tap("cancelButton");
        game.Host.Seconds(1);
        // Cancelling has to leave the challenge as it was.
        Assert.NotNull(Player.LeagueMatchOpponentListController.Data!.LeagueMatchVipTopChallenge);
        game.Tap("matchButton");
        game.Until(() => game.Shows<MatchConfirmationScene>());
        game.Host.Seconds(2);
        Assert.Equal(Master.LeagueMatchVipTopChallenge.Get(1)!.title, game.Host.Find("challengeText").Get<Text>()!.Value);
        // The second half starts from a new state: four matches are played and the last is open.
        // The challenge is 0 now, so Skip meets no question.
        Become(FirstOfTop, wins: 3, losses: 1);
        // Drops the opponents the client still holds from the first half, which include the
        // challenge, so that they are loaded anew.
        Player.LeagueMatchOpponentListController.Set(null);
        Enter();
        Assert.True(game.Host.Find("retireSetButton").Active);
        Skip();
        Wait<LeagueMatchRateGainedDialog>();
        game.Until(() => DialogManager.FrontDialog!.Object.Find("closeButton")!.Active);
        // Become starts the rate at 2500, so the finished set has brought 45.
        Assert.Equal("2,545", DialogManager.FrontDialog!.Object.Find("rate")!.Get<Text>()!.Value);
        game.Tap("closeButton");
        Wait<LeagueMatchHonoraryEpithetDialog>();
    }

    /// At the highest level, two minutes before the month ends.
    void EnterLate(int wins, int losses = 0)
    {
        // The logical day begins later than midnight by the start time. In the first hours of the
        // 1st it is still the last day of the month before, and that month is the one that counts.
        var today = TimeManager.BeginningOfLogicalDay(TimeManager.Now);
        // On 15 March this is 1 April at the start time of the logical day; AddMonths also carries
        // December into the next year.
        var end = new DateTime(today.Year, today.Month, 1).AddMonths(1) + TimeManager.StartTimeOfLogicalDay;
        game.Pass(end - TimeManager.Now - TimeSpan.FromMinutes(2));
        // The month is named by the day number of its first day: on the 15th, 14 is taken off the
        // number of today. Elsewhere Become writes int.MaxValue.
        Become(FirstOfTop, wins, losses, platinum: new { month = DateOnly.FromDateTime(today).DayNumber - today.Day + 1, rate = 2500 });
        Enter();
    }

    [Theory]
    [InlineData("opponentOrderButton")]
    [InlineData("retireSetButton")]
    [InlineData("recoverButton")]
    public void Whoever_stays_in_the_league_beyond_the_month_comes_back_to_the_tab(string button)
    {
        EnterLate(wins: 1, losses: 1);
        // Two minutes were left, so the month has been over for one when the button is tapped.
        game.Pass(TimeSpan.FromMinutes(3));
        game.Tap(button);
        Wait<OkCancelDialog>();
        game.Tap("okButton");
        game.Until(() => game.Shows<OrivelleStairTopScene>());
    }

    /// It has a result, but no longer counts.
    [Fact]
    public void A_month_that_ends_during_a_match_leads_back_to_the_tab()
    {
        // Four wins leave just the last match, the one that would move the rate.
        EnterLate(wins: 4);
        game.Tap("skipButton");
        // The month may end only after the server has decided the match; earlier there would be no
        // result to show.
        game.Until(() => MatchRestoreManager.LoadPlayBallResponseData() != null);
        game.Pass(TimeSpan.FromMinutes(3));
        game.Until(() => game.Host.Shows("closeButton"));
        game.Host.Seconds(1);
        game.Tap("closeButton");
        Wait<OkCancelDialog>();
        game.Tap("okButton");
        game.Until(() => game.Shows<OrivelleStairTopScene>() || game.Shows<OkCancelDialog>());
        // The rate is half of 2500, without a gain from the fifth match, and the new set has no
        // match yet.
        Assert.Equal((1250, 0), (Status.vipRate, Status.set!.matchCount));
    }

    [Fact]
    public void League_medals_are_spent_next_door()
    {
        Become(set: 1, wins: 1);
        Enter();
        game.Tap("itemExchangeButton");
        game.Until(() => game.Shows<ShopExchangeItemScene>());
        game.Host.Seconds(1);
        Back();
        game.Until(() => game.Shows<LeagueMatchScene>());
    }

    /// Also from the screen where the player made her team stronger after a match.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Back_leads_to_the_steps_and_then_home(bool fromPlayers)
    {
        // Both ways into the league have to give the same way back: first to the steps, then home.
        Become(set: 1, wins: 1);
        if (fromPlayers)
        {
            CharacterMenuScene.ChangeScene();
            game.Until(() => game.Shows<CharacterMenuScene>());
            game.Host.Seconds(1);
            // The steps have not been visited on this path, and Back still has to lead there.
            LeagueMatchScene.Return(afterMatch: false);
            game.Until(() => game.Shows<LeagueMatchScene>());
            game.Host.Seconds(1);
        }
        else
        {
            OrivelleStairTopSceneProxy.ChangeScene();
            game.Until(() => game.Shows<OrivelleStairTopScene>());
            game.Host.Seconds(1);
            Enter();
        }
        Back();
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        game.Host.Seconds(1);
        Back();
        game.Until(() => game.Shows<MyPageScene>());
    }
}
