namespace Quorvin.GUI;

/// A row of dots. The page is the index of the dot that is on.
public sealed class SimplePaginator : Component
{
    [Layout] readonly List<SimplePaginatorDot> dots = [];

    IEnumerable<SimplePaginatorDot> Shown => dots.Where(dot => dot.Object.ActiveInTree);

    /// The first page when no dot is on.
    public int PageIndex
    {
        get
        {
            int page = dots.FindIndex(dot => dot.State);
            if (page >= 0) return page;
            dots[0].On();
            return 0;
        }
    }

    public void Init(int count)
    {
        for (int i = 0; i < dots.Count; i++)
        {
            dots[i].Object.Active = i < count;
            dots[i].Set(i == 0);
        }
    }

    public void SetPage(int pageIndex)
    {
        foreach (var dot in Shown) dot.Set(dots.IndexOf(dot) == pageIndex);
    }

    public bool IsEnd() => Shown.Count() == PageIndex + 1;
    public bool IsFirst() => PageIndex == 0;

    public bool DoNext() => !IsEnd() && Turn(1);
    public bool DoPrevious() => !IsFirst() && Turn(-1);

    bool Turn(int step)
    {
        SetPage(PageIndex + step);
        return true;
    }
}
