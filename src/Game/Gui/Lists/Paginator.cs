/*
 * Keeps one dot per page under this object and turns on the dot whose index equals the swiper's
 * page. AddNode replaces the whole row, while a watch on Page passes later changes to SetPage.
 */
namespace Quorvin.GUI;

/// A row of dots that shows the current page of a swiper.
public sealed class Paginator : Component
{
    readonly List<SimplePaginatorDot> marks = [];

    [Layout] readonly SceneObject paginatorTemplate = null!;

    /// Grows with the number of dots.
    [Layout] readonly Rect? background;
    [Layout] readonly int backgroundPadding;
    [Layout] SwipePageBase? swipePageViewController;

    protected override void OnCreated()
    {
        swipePageViewController ??= Object.InParents<SwipePageBase>();
        if (swipePageViewController is { } swiper) Watch(() => swiper.Page, SetPage);
    }

    public void AddNode(int num)
    {
        DeleteAllNode();
        for (int i = 0; i < num; i++) marks.Add(paginatorTemplate.Copy<SimplePaginatorDot>(Object));
        marks.ForEach(mark => mark.Object.Active = true);
        SetPage(swipePageViewController?.Page ?? 0);
        if (background == null) return;
        background.Object.Active = num > 0;
        // The new dots have to be active and arranged before Rect.Width is read. With a padding of
        // 10, a row 90 wide gets a background of 110.
        World.Arranger.Rebuild(Object);
        background.Width = Rect.Width + 2 * backgroundPadding;
    }

    public void DeleteAllNode()
    {
        marks.ForEach(mark => mark.Object.DestroyNow());
        marks.Clear();
    }

    public void SetPage(int page)
    {
        for (int i = 0; i < marks.Count; i++) marks[i].Set(i == page);
    }
}
