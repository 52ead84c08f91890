/*
 * Shows the festivals as banners, filtered by EventTab. ResetUI collects them at the first visit,
 * and CreateEventList rebuilds the banners then and at each change of tab. ChapterSelection
 * handles a press on a banner, and the detail overlay leads on to the stages.
 */
using System.Numerics;
using Quorvin.Model.OrivelleStairs;
using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// The current festivals, side by side.
public sealed class LimitedEventView : Component
{
    ChapterSelection selection = null!;
    /// <summary>
    /// Null until the first visit. Later visits keep this list and its banners.
    /// </summary>
    List<Chapter>? festivals;

    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly SceneObject eventBannerTemplate = null!, objectEmptyText = null!;
    [Layout] readonly Text emptyText = null!;
    [Layout] readonly EventTab eventTab = null!;
    [Layout] readonly ChapterDetailOverlay chapterDetailOverlay = null!;

    public Context CurrentContext { get; set; } = null!;

    ApiCache Cache => CurrentContext.apiCache;

    protected override void OnCreated()
    {
        // The context is passed as a function, because CurrentContext may be set after this view
        // is created.
        selection = new(this, () => CurrentContext, RootViewMode.Limited, chapterDetailOverlay);
        chapterDetailOverlay.OnChapterStartClicked = selection.ShowStageView;
        eventTab.OnEventTabChange = () =>
        {
            // The context holds the kind for this visit and the static field keeps it for the next
            // one.
            Context.lastSelectedEventTabMode = CurrentContext.eventTabMode = eventTab.CurrentTab;
            CreateEventList();
        };
    }

    /// Called at each visit.
    public void ResetUI()
    {
        selection.Reset();
        if (festivals != null) return;
        festivals =
        [
            .. from chapter in Cache.chapters?.chapters ?? []
                let master = Master.OrivelleStairsChapter.Get((int)chapter.chapterId)
                where master is { IsFestival: true }
                orderby master.priority descending
                select chapter,
        ];
        // The tab must be set before the list is built, since Includes filters by it.
        eventTab.ShowTab(CurrentContext.eventTabMode);
        eventTab.SetBalloon(festivals);
        CreateEventList();
    }

    void CreateEventList()
    {
        // The banners are about to be destroyed, so a selection that belongs to one of them is
        // reset first.
        selection.Reset();
        var banners = scrollRect.Content!.Object;
        banners.DestroyChildren();
        foreach (var chapter in festivals!.Where(eventTab.Includes))
            eventBannerTemplate.Copy(banners).InChildren<ChapterSymbol>()!.Set(chapter, Master.OrivelleStairsChapter.Get((int)chapter.chapterId)!,
                (id, symbol) => selection.Choose(id, symbol));
        scrollRect.NormalizedPosition = Vector2.UnitY;
        objectEmptyText.Active = banners.Children.Count == 0;
        emptyText.Value = Localize.I.Get("StairNoFestival");
    }
}
