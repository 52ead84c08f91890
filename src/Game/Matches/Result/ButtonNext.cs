using Quorvin.Adventure;
using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// Leads back to where the match came from.
public sealed class ButtonNext : ButtonCommon
{
    [Layout] readonly Text buttonNextText = null!;
    [Layout] readonly ButtonFace face = null!;

    public void Set(MatchResultScene.Argument argument)
    {
        button.OnOneClick(() => NextMatch(argument));
        buttonNextText.Value = Localize.I.Get(argument.MatchType is MatchCommon.MatchType.RankingMatch or MatchCommon.MatchType.Scarecrow
            ? "MatchResultDropRewardButtonNextRanking" : "MatchResultDropRewardButtonNextMatch");
        // There is something better to do first.
        if (ButtonTeamImprove.IsOffered(argument)) (button.OnEnter, face.Kind) = (false, "secondary");
    }

    /// A match that was broken off has forgotten where it came from.
    public void NextMatch(MatchResultScene.Argument argument)
    {
        // The match has changed what the tournament knows of the school.
        if (argument.MatchType == MatchCommon.MatchType.Competition) Player.Competition.CacheReset();
        if (argument.RestoreGame) MyPageScene.ChangeScene();
        else if (argument.MatchType == MatchCommon.MatchType.Main) OrivelleStairTopSceneProxy.ChangeScene(WayBack(argument.MainMatchParam.StairSceneArgument));
        else if (argument.MatchType == MatchCommon.MatchType.RankingMatch) RankingTopScene.ChangeScene(argument.RankingMatchParam.RankingId);
        else if (argument.MatchType == MatchCommon.MatchType.Practice) SisterSchoolListScene.ChangeScene();
        else if (argument.MatchType == MatchCommon.MatchType.Scarecrow) ScarecrowTopScene.ChangeScene(argument.ScarecrowMatchParam.ScarecrowId);
        else
        {
            if (argument.MatchType == MatchCommon.MatchType.Adventure) AdventureManager.I.MatchResultInfo = (argument.IsDefeat, argument.AdventureMatchParam.resource);
            MyPageScene.ChangeScene();
        }
    }

    static OrivelleStairTopScene.Argument WayBack(OrivelleStairTopScene.Argument? way) => new()
    {
        rootViewMode = way?.rootViewMode ?? default,
        stairArgument = way?.stairArgument is { } stair ? new() { chapterId = stair.chapterId, stageId = stair.stageId, fromMatchResult = true } : null,
        eventArgument = way?.eventArgument is { } limited ? new() { chapterId = limited.chapterId, stageId = limited.stageId, fromMatchResult = true } : null,
        apiCache = way?.apiCache,
    };
}
