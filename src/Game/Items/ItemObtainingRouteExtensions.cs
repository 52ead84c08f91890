using Quorvin.Match;

namespace Quorvin;

public static class ItemObtainingRouteExtensions
{
    extension(ItemObtainingRouteController controller)
    {
        /// Asks the server when what is known is too old.
        public void CheckUpdateModel(Action callBack)
        {
            if (controller.IsValid()) callBack();
            else NetworkManager.I.Connect(new TaskListInfo(new ItemObtainingRouteTask()) { OnSuccess = callBack, OnError = error => Log.Error($"error code:{error.error?.code}") });
        }

        /// A match is over.
        public void Gameset(MatchResultScene.Argument arg)
        {
            if (controller is not { Current: { } routes } || arg.Result is not { } result) return;
            if (arg.MatchType == MatchCommon.MatchType.RankingMatch)
                routes.UpdateRankingTotalPoint(arg.RankingMatchParam.RankingId, arg.RankingMatchParam.PreRankingTotalPoint + result.gainYell);
            if (arg.MatchType != MatchCommon.MatchType.Main || arg.MainMatchParam.StairSceneArgument is not { } place) return;
            if (result.firstWinRewards.Count > 0 && place.StageId is { } stageId) routes.ClearGameStage(place.stairArgument != null, stageId);
            if (place.ChapterId is { } chapterId) routes.UpdateChapterTotalPoint(chapterId, arg.MainMatchParam.PreMainTotalEvaluationPoint + result.gainYell);
        }
    }
}
