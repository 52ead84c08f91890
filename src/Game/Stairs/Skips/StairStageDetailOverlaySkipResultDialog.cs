/*
 * Plays an animation for each skipped match and fills a pooled list with the rewards. Show resets
 * the state and starts Play, which raises MatchResultNumberOnDisplay, waits for the animation and
 * rebuilds the rows until Result.SkipCount is reached; then the total and the close button appear.
 * SkipAll shortens this by setting the same counter to the end. Finish writes the gains to the
 * cached chapter and the player's data, then closes with true.
 */
using System.Collections;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// The results of each skipped match, one after another, then the total.
public sealed class StairStageDetailOverlaySkipResultDialog
    : DialogBase<StairStageDetailOverlaySkipResultDialog, StairStageDetailOverlaySkipResultDialog.Argument, bool>
{
    /// <param name="StairSceneArgument">Leads back to the stage.</param>
    public sealed record Argument(MatchSkipResult Result, OrivelleStairTopScene.Argument StairSceneArgument);

    /// The contents of each row. The last one is for the school's other gains.
    readonly List<SkipResultItem.Line> lines = [];

    Argument argument = null!;

    [Layout] readonly SkipResultAnimationController animationController = null!;
    [Layout] readonly ScrollListPool skipResultListPool = null!;
    [Layout] readonly Button skipAllButton = null!, closeButton = null!;

    /// <summary>
    /// It is 0 before the first match and then counts from 1. Both Play and SkipAll write it, and
    /// ShowMatches lists that many matches.
    /// </summary>
    public int MatchResultNumberOnDisplay { get; private set; }

    MatchSkipResult Result => argument.Result;
    uint ChapterId => argument.StairSceneArgument.ChapterId ?? 0;
    /// <summary>
    /// Null when the cache or the chapter's entry is missing; Finish then adds no points.
    /// </summary>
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
        animationController.SetBg(Result.stadiumId, rival: null, ChapterId);
        lines.Clear();
        skipResultListPool.SetItemCount(0);
        Run(Play());
    }

    IEnumerator Play()
    {
        // With three skips the counter runs 1, 2, 3. If SkipAll sets it to 3 during the first
        // animation, that one is still awaited, then all three matches are listed together and the
        // loop ends.
        while (MatchResultNumberOnDisplay < Result.SkipCount)
        {
            MatchResultNumberOnDisplay++;
            yield return animationController.PlayOnce();
            ShowMatches();
        }
        ShowTotalResult();
    }

    // Completes the animation of the current match.
    void SkipAll() => MatchResultNumberOnDisplay = Result.SkipCount;

    void ShowTotalResult()
    {
        animationController.PlayComplete();
        (skipAllButton.Object.Active, closeButton.Object.Active) = (false, true);
        lines.AddRange(SkipResultItem.LinesOf(Localize.I.Get("MatchSkipResultTotal"), Result.TotalRewards, isTotal: true));
        // The row for the gains has no entry in lines. With 5 lines the count becomes 6, and
        // ShowRow sends row 5 to ShowGains.
        ShowRows(lines.Count + (SkipResultItem.HasGains(Result) ? 1 : 0));
    }

    void ShowMatches()
    {
        // The list is rebuilt from the first match each time, so a jump of the counter neither
        // leaves out nor repeats a match.
        lines.Clear();
        foreach (var (i, match) in Result.DropRewards.Take(MatchResultNumberOnDisplay).Index())
            lines.AddRange(SkipResultItem.LinesOf(Localize.I.Format("MatchSkipCountFormat", i + 1), match.rewards, isTotal: false));
        ShowRows(lines.Count);
    }

    // Scrolls to the newest row.
    void ShowRows(int count)
    {
        skipResultListPool.SetItemCount(count);
        skipResultListPool.ScrollRectVerticalNormalizedPosition = 0;
    }

    void ShowRow(int row, SceneObject shown)
    {
        var item = shown.Get<SkipResultItem>()!;
        if (row < lines.Count) item.Show(lines[row]);
        else item.ShowGains(Result);
    }

    void Finish()
    {
        if (Chapter is { } chapter)
        {
            // This adds to the cached object itself, so Finish must run once for each result.
            chapter.point += Result.gainYell;
            Player.ItemObtainingRoute.Current?.UpdateChapterTotalPoint(ChapterId, chapter.point);
        }
        // The trust points are set to the new total, not added. A profile ID of 0 means there is
        // nothing to set.
        if (Result.trustPointDetails is { characterProfileId: > 0 } trust) Player.CharacterProfiles.SetTrustPoint(trust.characterProfileId, trust.trustPoint);
        Close(true);
    }

    protected override void OnBackEvent()
    {
        // During the animations, going back only jumps to the end, so the gains are still booked
        // by Finish.
        if (closeButton.Object.Active) Finish();
        else SkipAll();
    }
}
