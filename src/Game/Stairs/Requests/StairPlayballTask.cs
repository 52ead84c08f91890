namespace Quorvin.Network;

/// Starts the match of a stage. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class StairPlayballTask(int stageId, int chapterId) : ApiTask(Post, $"/orivelle_stairs/game_stages/{stageId}/playball")
{
    protected override bool Parse() => true;

    protected override void UpdateModel()
    {
        if (Master.OrivelleStairsChapter.Get(chapterId) is { IsFestival: true }) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayEventGameStage);
        if (stageId == SharedConstants.I.orivelleStairs.firstGameStageId) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayFirstGameStage);
        if (ChapterEvent is { } name) MarketingService.TrackEvent(name);
    }

    string? ChapterEvent => chapterId switch
    {
        MarketingDefine.Constant.ItemEventChapterId => MarketingDefine.TrackEvent.PlayItemStage,
        MarketingDefine.Constant.MondayEventChapterId => MarketingDefine.TrackEvent.PlayMondayStage,
        MarketingDefine.Constant.ExpEventChapterId => MarketingDefine.TrackEvent.PlayExpStage,
        _ => null,
    };
}
