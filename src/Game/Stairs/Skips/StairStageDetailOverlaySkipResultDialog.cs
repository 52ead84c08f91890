using System.Collections;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// What each skipped match has brought, one after the other, and then all together.
public sealed class StairStageDetailOverlaySkipResultDialog
    : DialogBase<StairStageDetailOverlaySkipResultDialog, StairStageDetailOverlaySkipResultDialog.Argument, bool>
{
    /// <param name="StairSceneArgument">Leads back to the stage.</param>
    public sealed record Argument(MatchSkipResult Result, OrivelleStairTopScene.Argument StairSceneArgument);

    Argument argument = null!;

    [Layout] readonly SkipResultAnimationController animationController = null!;
    [Layout] readonly ScrollListPool skipResultListPool = null!;
    [Layout] readonly Button skipAllButton = null!, closeButton = null!;

    public int MatchResultNumberOnDisplay { get; private set; }

    MatchSkipResult Result => argument.Result;
    uint ChapterId => argument.StairSceneArgument.ChapterId ?? 0;
    ChapterDetail? Chapter => argument.StairSceneArgument.apiCache?.chapterDetailCaches.GetValueOrDefault(ChapterId);

    protected override void OnCreated()
    {
        skipAllButton.OnOneClick(SkipAll);
        closeButton.OnOneClick(Finish);
        skipResultListPool.OnShow += ShowRow;
    }

    public override void Show(Argument argument)
    {
        (this.argument, MatchResultNumberOnDisplay) = (argument, 0);
        (skipAllButton.Object.Active, closeButton.Object.Active) = (true, false);
        animationController.SetBg(Result.stadiumId, rival: null, hasOwnSeason: true);
        ShowRows(0);
        Run(Play());
    }

    IEnumerator Play()
    {
        while (MatchResultNumberOnDisplay < Result.SkipCount)
        {
            MatchResultNumberOnDisplay++;
            yield return animationController.PlayOnce();
            ShowRows(MatchResultNumberOnDisplay);
        }
        ShowTotalResult();
    }

    // The match that is on comes to its end.
    void SkipAll() => MatchResultNumberOnDisplay = Result.SkipCount;

    void ShowTotalResult()
    {
        animationController.PlayComplete();
        (skipAllButton.Object.Active, closeButton.Object.Active) = (false, true);
        ShowRows(Result.SkipCount + (SkipResultItem.HasGains(Result) ? 2 : 1));
    }

    // The newest is in sight.
    void ShowRows(int count)
    {
        skipResultListPool.SetItemCount(count);
        skipResultListPool.ScrollRectVerticalNormalizedPosition = 0;
    }

    void ShowRow(int row, SceneObject shown)
    {
        var item = shown.Get<SkipResultItem>()!;
        if (row < Result.SkipCount) item.Show(row + 1, Result.DropRewards.ElementAt(row).rewards);
        else if (row == Result.SkipCount) item.ShowTotal(Result);
        else item.ShowGains(Result);
    }

    void Finish()
    {
        if (Chapter is { } chapter)
        {
            chapter.point += Result.gainYell;
            Player.ItemObtainingRoute.Current?.UpdateChapterTotalPoint(ChapterId, chapter.point);
        }
        if (Result.trustPointDetails is { characterProfileId: > 0 } trust) Player.CharacterProfiles.SetTrustPoint(trust.characterProfileId, trust.trustPoint);
        Close(true);
    }

    protected override void OnBackEvent()
    {
        if (closeButton.Object.Active) Finish();
        else SkipAll();
    }
}
