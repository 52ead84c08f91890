/*
 * Shows a chapter's picture, limit, stars, bonus time and items, with a button that leads to a
 * shop, a scout page or the town map. Set stores the chapter and its layout, and the other methods
 * read these fields, so the click handler made once in OnCreated follows the latest Set.
 */
using Quorvin.Model.OrivelleStairs;
using static Quorvin.Scene.Stair.ChapterLayout;

namespace Quorvin.Scene.Stair;

/// The header on a chapter's map, with its most important information.
public sealed class ChapterInfoHeader : Component
{
    [Layout] readonly Image chapterImage = null!;
    [Layout] readonly ChapterLimitInformation limitInformation = null!;
    [Layout] readonly RemainingTimeComponent bonusLimit = null!;
    [Layout] readonly ClearStars clearStars = null!;
    [Layout] readonly Button transitionButton = null!;
    [Layout] readonly Text transitionText = null!;
    [Layout] readonly SceneObject sorvaneDayBalloon = null!;
    [Layout] readonly ChapterItemAmount item1 = null!, item2 = null!;

    Chapter? chapter;
    ChapterLayout layout = new();

    public ClearStars HeaderClearStars => clearStars;

    /// <summary>
    /// A layout bound to the bonus period shows its button and items during that period alone, and
    /// a missing chapter counts as outside it. Other layouts don't depend on the time.
    /// </summary>
    bool CanDisplayButtonAndItem => !layout.enableInBonusPeriod || chapter?.IsInBonusPeriod() == true;

    protected override void OnCreated() => transitionButton.OnOneClick(() =>
    {
        if (layout.transitionButtonType == TransitionButtonType.ItemExchange)
            ShopExchangeItemScene.ChangeSceneDirectlyWithExpiredCheck(layout.shopId, ShowItems);
        else SceneUtility.ChangeSceneByPath(layout.transitionButtonType == TransitionButtonType.Scout ? $"gacha/{layout.shopId}" : "townmap");
    });

    // Time also passes while the header is hidden.
    protected override void OnEnabled() => ShowBonusLimit();

    public void Set(Chapter chapter, ChapterLayout layout, bool isSorvaneDay)
    {
        (this.chapter, this.layout) = (chapter, layout);
        chapterImage.Picture = Master.OrivelleStairsChapter.Get((int)chapter.chapterId)?.Sign;
        limitInformation.Set(chapter.limit);
        clearStars.Set(chapter);
        sorvaneDayBalloon.Active = isSorvaneDay;
        ShowBonusLimit();
        transitionText.Value = Localize.I.Get(layout.transitionButtonType switch
        {
            TransitionButtonType.Scout => "Scout",
            TransitionButtonType.TownMap => "TownMap",
            _ => "StairStalls",
        });
        // An exchange also needs a shop: ItemExchange with shopId 0 hides the button, while
        // TownMap doesn't look at shopId.
        transitionButton.Object.Active = CanDisplayButtonAndItem && (layout.transitionButtonType != TransitionButtonType.ItemExchange || layout.shopId != 0);
        ShowItems();
    }

    void ShowItems()
    {
        // Id 0 makes ChapterItemAmount hide itself.
        item1.Set(CanDisplayButtonAndItem ? layout.item1Id : 0, layout.item1Category);
        item2.Set(CanDisplayButtonAndItem ? layout.item2Id : 0, layout.item2Category);
    }

    /// <summary>
    /// OnEnabled can come before the first Set, when chapter is still null; the end is then 0.
    /// </summary>
    void ShowBonusLimit() => bonusLimit.ShowUntil(chapter?.BonusEndAt ?? 0);
}
