using System.Collections;
using Quorvin.Model.OrivelleStairs;
using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// The chapter that the player has selected on the map or among the festivals.
/// <param name="list">The list to which the back button leads.</param>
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

    /// The first press shows the details, the second one opens the chapter.
    /// <param name="onShown">Runs when the details are visible.</param>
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

    /// Opens the chapter without showing its details first.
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
        // A bonus may have changed the stages since the map was last shown.
        Context.forceRefreshChapters.Add(internalSelected);
        Context.rootViewMode = Context.lastSelectedRootViewMode = list;
        Context.currentChapterDetail = chapterDetail;
        (Context.currentSelectedChapter, Context.currentSelectedStage) = (internalSelected, 0);
        Context.ownerScene.ChangeViewModeWithTransition(RootViewMode.Stage, LoadingScreen.ScreenType.MapTransition);
    }
}
