/*
 * Looks at what the game tells about another school and at the dialogs that set up a practice
 * match. Neighbor fetches a school from the server, which the tests hand to the line-up screen or
 * to the practice dialog. They then tap their way through by object name, with pauses for dialogs
 * to open and close. The results are read from the screen, from ArgumentForRematch after the
 * confirmation screen has opened and, once a match runs, from its data and the restore
 * information.
 */
using Quorvin.Match.VictoryCondition;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.Competition;
using Quorvin.Scene.MatchConfirmation;
using R3;
using BatFirst = Quorvin.Dialog.PracticeMatchConfigDialog.BatFirst;
using CalledGame = Quorvin.Dialog.PracticeMatchConfigDialog.CalledGame;
using Weathers = Quorvin.Dialog.PracticeMatchConfigDialog.Weathers;

namespace Quorvin;

/// The information about the other school, and the choice of a school for a practice match.
public sealed class RivalTests() : GameFixture(whole: true)
{
    string Words(string name) => game.Host.Find(name).Get<Text>()!.Value;

    /// <summary>
    /// Asks the server anew at each call, so a test can change what it gets without touching
    /// another's copy.
    /// </summary>
    Friendship Neighbor()
    {
        var search = new UserSearchTask(1001);
        game.Send(search);
        return search.Result!;
    }

    [Fact]
    public void The_way_back_from_both_line_ups_leads_to_the_same_match()
    {
        game.EnterFirstMatch();
        var match = MatchConfirmationScene.ArgumentForRematch;
        game.Tap("opponentTeamButton");
        game.Until(() => game.Shows<EnemyOrderFormationScene>());
        Assert.Equal($"{match!.opponent!.teamGradeScore:N0}", Words("valueText"));
        Tap("battingOrderButton");
        Tap("detailInformationButton");
        Assert.True(game.Shows<OrderDetailedInformationDialog>());
        Tap("closeButton");
        GoBack();
        game.Tap("orderButton");
        game.Until(() => game.Shows<OrderFormationScene>());
        game.Host.Seconds(0.6f);
        GoBack();

        // Same compares the object itself, so a rebuilt argument with equal content would fail.
        // This matters as the screen has to return to the very match it was left with.
        void GoBack()
        {
            BackActionManager.I.BackAction();
            game.Until(() => game.Shows<MatchConfirmationScene>());
            Assert.Same(match, MatchConfirmationScene.ArgumentForRematch);
        }
    }

    /// Only teams that don't belong to a player have secrets, and they have no team skills.
    [Theory]
    [InlineData(false, false, false)]
    [InlineData(false, true, true)]
    [InlineData(true, true, false)]
    public void Another_team_tells_what_it_may(bool isPvp, bool secret, bool hidden)
    {
        var task = new FriendOrderTask(new() { Friend = Neighbor() });
        game.Send(task);
        var order = task.FriendOrder!.order!;
        // Checked before the order is altered below, on the data as they came from the server.
        Assert.All(order.characters, girl => Assert.True(girl.Character.ProfileMaster is { constancy: false, category: 0 }));
        order.isPvp = isPvp;
        // Without a closer her icon has to stay dark, which the last assert expects next to the
        // two that are lit.
        order.characters.RemoveAll(member => member.PitcherPosition == Position.Index.Closer);
        EnemyOrderFormationScene.ChangeScene(new(order, secret));
        game.Step();
        game.Until(() => game.Shows<EnemyOrderFormationScene>());
        // The strength counts as hidden when the text differs from the real score. For a player's
        // team it is shown even if the screen was asked to keep it secret.
        Assert.Equal(hidden, Words("valueText") != $"{order.teamGradeScore:N0}");
        Assert.Equal((isPvp, !isPvp), (game.Sees("teamSkillSideBar"), game.Sees("captainImage")));
        if (isPvp) Assert.Equal(order.GetCaptain()!.Character.ProfileMaster!.CardName, Words("captainName"));
        Tap("pitcherReliefButton");
        Assert.Equal([true, true, false], new[] { "starter", "reliever", "closer" }.Select(turn => game.Host.Find(turn).Find("icon")!.Active));
    }

    [Fact]
    public void The_scout_answers_how_to_play()
    {
        // One win out of a streak of two, which the dialog has to show as "1" and "/2".
        var data = new Match.VictoryCondition.Data { conditionType = Common.Type.WinningStreak, captain = new() { characterId = 1010021 },
            conditionState = new() { winningStreakConditionCount = 2, winningStreakCurrentCount = 1 } };
        Assert.Equal(MatchVictoryConditionDialog.Result.ChallengeAsSimple,
            Ask(MatchVictoryConditionDialog.FunctionType.WithChallenge, TeamEvaluateEnum.none, () => Tap("challengeSimpleEnabled")));
        // The highest rank as recommendation brings up the mask for teams below it. The texts are
        // checked inside the answer because the dialog is gone once Ask returns.
        Assert.Equal(MatchVictoryConditionDialog.Result.Cancelled, Ask(MatchVictoryConditionDialog.FunctionType.OnlyDisplay, TeamEvaluation.MaxRank(), () =>
        {
            Assert.Equal(("1", "/2", false, true), (Words("current"), Words("condition"), game.Sees("challenge"), game.Sees("underRecommendationMask")));
            BackActionManager.I.BackAction();
        }));

        // Opens the dialog, lets the caller answer and waits until it has closed. The result
        // arrives through the subscription and stays null if none was given.
        MatchVictoryConditionDialog.Result? Ask(MatchVictoryConditionDialog.FunctionType function, TeamEvaluateEnum recommended, Action answer)
        {
            MatchVictoryConditionDialog.Result? result = null;
            MatchVictoryConditionDialog.OpenAsObservable(new(data, function, recommended, 6000, simplePresentationEnabled: true))
                .Subscribe(given => result = given);
            game.Host.Seconds(0.8f);
            answer();
            game.Until(() => DialogManager.FrontDialog == null);
            return result;
        }
    }

    [Fact]
    public void A_practice_match_is_played_as_asked_for()
    {
        // Weather and batting order come in with the argument, while the called game and the
        // skills are tapped, so both ways must end up in the match.
        PracticeMatchConfigDialog.Open(new() { Friend = Neighbor(), Weather = Weathers.Rainy, BatFirst = BatFirst.Random });
        game.Host.Seconds(0.6f);
        Tap("called2");
        Tap("skill1");
        Tap("submitButton");
        game.Until(() => game.Shows<MatchConfirmationScene>());
        var practice = MatchConfirmationScene.ArgumentForRematch!.argPractice!;
        var match = practice.FriendOrderDetail!;
        // "called2" stands for a game that isn't called early: it gives 9 innings here and
        // NoCalled in the argument below.
        Assert.Equal((SharedConstants.I.match.weathers.rainy, 9, true), (match.weather, match.calledInning, match.order!.teamSkill != null));
        // The choice is kept as it was made: Random stays Random and isn't replaced by the side
        // that was drawn.
        var chosen = practice.LastArgument!;
        Assert.Equal((Weathers.Rainy, BatFirst.Random, CalledGame.NoCalled, true),
            (chosen.Weather, chosen.BatFirst, chosen.CalledGame, chosen.TeamSkillAvailability));
    }

    [Fact]
    public void Tags_of_a_tournament_make_a_practice_match_harder()
    {
        PracticeMatchConfigDialog.Open(new() { Friend = Neighbor() });
        game.Host.Seconds(0.6f);
        Tap("tagSelectButton");     // a class has to be chosen first
        Tap("okButton");
        Tap("tagInformationSelectButton");
        Await<PracticeChallengeTagInformationDialog>();
        Tap("tournament");
        // Searched inside the front dialog, because the practice dialog beneath has a submitButton
        // of its own, which is tapped at the end.
        game.Host.World.Pointer.Tap(DialogManager.FrontDialog!.Object.Find("submitButton")!);
        game.Host.Seconds(0.8f);
        Tap("tagSelectButton");
        Tap("allAtOnceButton");
        // Finds the squares by the id of their tag, so the test doesn't depend on where they
        // stand.
        var tags = game.Roots.SelectMany(root => root.AllInChildren<ChallengeTagItemSquare>()).ToDictionary(square => square.Tag.id);
        foreach (int tag in new[] { 2, 6 })
        {
            game.Host.World.Pointer.Tap(tags[tag].Object.Find("button")!);
            game.Host.Seconds(0.8f);
        }
        Tap("okButton");
        Tap("nextButton");
        Tap("submitButton");
        game.Until(() => game.Shows<MatchConfirmationScene>());
        // The points of both chosen tags together.
        Assert.Equal("+40 pt", Words("ptText"));
        Tap("targetButton");
        game.Until(() => game.Shows<MatchAnimationScene>());
        Assert.All(Match.Context.GameData!.playerTeam.members, member => Assert.Equal(2, member.condition));
        // The tags have to be in the restore information too, in the order they were tapped, or a
        // resumed match would lose them.
        Assert.Equal([2, 6], MatchRestoreManager.LoadRestoreInformation()!.Argument!.argPractice!.LastArgument!.TagIdList);
    }
}
