using System.Collections;
using Quorvin.Model.OrivelleStairs;
using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// The chapter that the player has chosen on the map or among the festivals.
/// <param name="list">To which one comes back from there.</param>
sealed class ChapterSelection(Component view, Func<Context> context, RootViewMode list, ChapterDetailOverlay overlay)
{
    uint internalSelected;
    ISymbol? currentSelectedSymbol;

    Context Context => context();
    ApiCache Cache => Context.apiCache;

    public void Reset()
    {
        currentSelectedSymbol?.Focus(false);
        (currentSelectedSymbol, internalSelected) = (null, 0);
        overlay.Reset();
    }

    /// Tells of it first; the second time it enters.
    /// <param name="onShown">What the chapter holds is beside it now.</param>
    public void Choose(uint chapterId, ISymbol? symbol, Action? onShown = null)
    {
        if (chapterId == internalSelected && Cache.chapterDetailCaches.TryGetValue(chapterId, out var known))
        {
            if (overlay.IsShown) ShowStageView(known);
            else overlay.Show();
            return;
        }
        if (chapterId != internalSelected) currentSelectedSymbol?.Focus(false);
        symbol?.Focus(true);
        (currentSelectedSymbol, internalSelected) = (symbol, chapterId);
        view.Run(WithDetail(chapterId, detail =>
        {
            if (chapterId != internalSelected || Cache.GetChapterResponse(chapterId) is not { } chapter
                || Master.OrivelleStairsChapter.Get((int)chapterId) is not { } master) return;
            overlay.Show();
            overlay.Set(chapter, detail, master);
            onShown?.Invoke();
        }));
    }

    /// Without a look at it before.
    public void Enter(uint chapterId)
    {
        Reset();
        if (chapterId != 0) view.Run(WithDetail(chapterId, detail =>
        {
            internalSelected = chapterId;
            ShowStageView(detail);
        }));
    }

    IEnumerator WithDetail(uint chapterId, Action<ChapterDetail> found)
    {
        if (Cache.HasAvailableChapterDetailCache(chapterId)) found(Cache.chapterDetailCaches[chapterId]);
        else yield return StairChapterDetailTaskComponent.Execute(Cache, chapterId, found, NetworkManager.TellRefusal);
    }

    public void ShowStageView(ChapterDetail chapterDetail)
    {
        if (Cache.GetChapterStatus(internalSelected) == ApiCache.ChapterStatus.Closed)
        {
            AudioManager.I.PlaySe(Sound.Refusal);
            OkCancelDialog.Ask(new()
            {
                title = Localize.I.Get("StairChapterExpired"),
                description = Localize.I.Get("StairChapterExpiredBody"),
                okButton = new() { text = Localize.I.Get("Ok") },
                cancelButton = null,
            }, _ => OrivelleStairTopSceneProxy.ChangeScene());
            return;
        }
        // Since it was last shown, a bonus may have changed what stands there.
        Context.forceRefreshChapters.Add(internalSelected);
        Context.rootViewMode = Context.lastSelectedRootViewMode = list;
        Context.currentChapterDetail = chapterDetail;
        (Context.currentSelectedChapter, Context.currentSelectedStage) = (internalSelected, 0);
        Context.ownerScene.ChangeViewModeWithTransition(RootViewMode.Stage, LoadingScreen.ScreenType.MapTransition);
    }
}
