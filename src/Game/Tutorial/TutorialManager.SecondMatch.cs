/*
 * Shows the prepared result of the second tutorial match. ShowSecondResult is a coroutine: it
 * loads the stage and the stair data over the network and then fills a single result argument in
 * several steps, which the match context and the result scene both receive. GetSecondEnding
 * supplies the prepared ending, into which TakeNames has written the player's own names.
 */
using System.Collections;
using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Tutorial;

// The second match ends as it is known beforehand. Whoever is thrown out at its result sees that again.
public sealed partial class TutorialManager
{
    /// With the names that the player has given herself.
    public static MatchGameSetContent? GetSecondEnding()
    {
        if (TutorialDedicatedData.Get<Model.Match>(TutorialDedicatedData.Type.MatchGameSetB) is not { user: { } user, match: { } match } ending) return null;
        TakeNames(user);
        return new() { User = user, Result = match.result, RankingResult = ending.rankingResult };
    }

    /// <summary>
    /// Empty entries keep the names of the record, but the suffix and the initial capacity are
    /// overwritten in either case. The user passed in is changed directly.
    /// </summary>
    static void TakeNames(User user)
    {
        if (TutorialData.GetSchoolName() is { Length: > 0 } school) user.schoolName = school;
        if (TutorialData.GetUserName() is { Length: > 0 } name) user.fullName = name;
        user.schoolSuffix = TutorialData.GetSchoolSuffixIndex();
        user.characterCapacity = SharedConstants.I.user.characterCapacity.initial;
    }

    IEnumerator ShowSecondResult()
    {
        int stageId = SharedConstants.I.orivelleStairs.tutorialStageId;
        var stage = new StairGameStageTask((uint)stageId);
        yield return NetworkManager.I.RequestSerialAsync(new(stage));
        var steps = new OrivelleStairTopScene.Argument();
        yield return OrivelleStairTopSceneProxy.Fetch(steps);
        // Checked before the team is lent or the match context is replaced, so both are still as
        // they were if the coroutine ends here.
        if (stage.StairGameStage is not { } detail || steps.apiCache == null || GetSecondEnding() is not { } ending)
        {
            Log.Error("The tutorial's match has no stage");
            yield break;
        }
        detail.batFirst = false;
        // With null for the girls, only the line-up is replaced. If its record is missing, the
        // present team stays.
        LendTeam(null, TutorialDedicatedData.Type.PlayerOrderBComposed);
        var (rival, player, result) = (detail.GetOpponentMatchConfirmationUser(), new MatchConfirmationUser(), new MatchResultScene.Argument());
        player.SetMyOrivelleMatchData(rival.batFirst);
        MatchConfirmationScene.ResultSetPrevious(new()
        {
            opponent = rival,
            stadiumId = detail.stadiumId,
            weather = detail.weather,
            matchType = MatchCommon.MatchType.Main,
            argMain = new() { chapterId = (uint)Master.OrivelleStairsGameStage.Get(stageId)!.chapterId, stairSceneArgument = steps },
        }, leftBat1St: false, result);
        GameSet.ResultSetAfter(ending, result);
        // GetSecondEnding has already found a match in this record, so it is read here without
        // another check.
        result.InningScores = TutorialDedicatedData.Get<Model.Match>(TutorialDedicatedData.Type.MatchGameSetB)!.match!.inningScores;

        var match = Context.GameData = new Game { isPvp = detail.order!.isPvp, stadiumId = detail.stadiumId, weather = detail.weather, resultArg = result };
        match.SetRivalTeam(rival);
        match.SetPlayerTeam(player);
        GameSet.UserSet(ending.User, result, orivelleStairsGameStageRequireResourceId: 0, resourceAmount: 0);
        MatchResultScene.ChangeScene(result);
    }
}
