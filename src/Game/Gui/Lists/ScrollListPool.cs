using System.Numerics;
using R3;

namespace Quorvin.GUI;

/// A list of any length that only needs row objects for the visible rows. Its owner has to fill a row completely
/// whenever <see cref="OnShow"/> is raised, because the object has shown another row before.
public class ScrollListPool : Component
{
    public enum Direction { Horizontal, Vertical }

    const int None = -1;

    readonly List<SceneObject> items = [];
    readonly List<int> rows = [];       // the row that each object shows
    bool edgeAtViewportCenter;

    [Layout] readonly Direction direction = Direction.Vertical;

    /// The template of a row. All rows have its length.
    [Layout] readonly SceneObject itemSource = null!;
    [Layout] readonly float spacing;

    [Layout] ScrollView? scrollRect;

    /// Raised when a row becomes visible, with its index and its object.
    public event Action<int, SceneObject>? OnShow;

    public int ItemCount { get; private set; }
    public float UnitSizeHorizontal => itemSource.Rect.Width + spacing;
    public float UnitSizeVertical => itemSource.Rect.Height + spacing;
    public float UnitSize => IsVertical ? UnitSizeVertical : UnitSizeHorizontal;
    public int CurrentStartIndex { get; private set; }
    public int CurrentMaxStartIndex { get; private set; }

    /// Whether there are more rows than fit.
    public bool Scrollable => (IsVertical ? ScrollView.VerticalBar : ScrollView.HorizontalBar) is { Object.ActiveInTree: true };

    public float ScrollRectVerticalNormalizedPosition
    {
        get => ScrollView.NormalizedPosition.Y;
        set => ScrollView.NormalizedPosition = ScrollView.NormalizedPosition with { Y = value };
    }

    /// Scrolls until the row is completely visible. Without a row, scrolls to the top.
    public void BringIntoSight(int row) => ScrollRectVerticalNormalizedPosition = row <= 0 ? 1 : 1 - row / (ItemCount - 1f);

    protected ScrollView ScrollView => scrollRect ??= Get<ScrollView>()!;
    protected Rect Content => ScrollView.Content!;
    bool IsVertical => direction == Direction.Vertical;
    Vector2 Anchor => IsVertical ? new(0.5f, 1) : new(0, 0.5f);
    Vector2 View => (ScrollView.Viewport ?? ScrollView.Rect).Size;

    protected override void OnCreated()
    {
        SetAnchorTo(Content);
        Content.Position = Vector2.Zero;
        Own(ScrollView.Moves.Subscribe(_ => UpdateContent()));
    }

    /// Sets the number of rows and refills the visible ones, even if the number is the same.
    /// <param name="edgeAtViewportCenter">The first and last row can be scrolled to the middle.</param>
    public void SetItemCount(int count, bool resetPosition = true, bool edgeAtViewportCenter = false)
    {
        this.edgeAtViewportCenter = edgeAtViewportCenter;
        if (count != ItemCount)
        {
            ItemCount = Math.Max(0, count);
            InactiveAllItems();
        }
        Refresh(resetPosition);
    }

    public void Refresh(bool resetPosition)
    {
        if (resetPosition) Content.Position = Vector2.Zero;
        for (int i = 0; i < rows.Count; i++) rows[i] = None;
        UpdateContent();
    }

    public void InactiveAllItems() => items.ForEach(item => item.Active = false);

    /// The position of the content at which this row is the first visible one.
    public Vector2 GetItemPosition(int specifiedIndex)
    {
        float along = UnitSize * Math.Clamp(specifiedIndex, 0, CurrentMaxStartIndex);
        return IsVertical ? Content.Position with { Y = along } : Content.Position with { X = -along };
    }

    protected void SetAnchorTo(Rect rect) => rect.AnchorAt(Anchor);

    public void UpdateContent()
    {
        if (IsVertical) UpdateContentVertical();
        else UpdateContent(UnitSizeHorizontal, itemSource.Rect.Width, View.X, -Content.Position.X);
    }

    /// For lists with rows of different heights.
    protected virtual void UpdateContentVertical() => UpdateContent(UnitSizeVertical, itemSource.Rect.Height, View.Y, Content.Position.Y);

    void UpdateContent(float unit, float length, float view, float scrolled)
    {
        float edge = edgeAtViewportCenter ? (view - length) / 2 : 0;
        float whole = Math.Max(0, 2 * edge + unit * ItemCount - spacing);
        Content.Size = IsVertical ? new(View.X, whole) : new(whole, View.Y);

        // One more than fit, since the first may be half hidden. With the edges at the center, this applies at both ends.
        int needed = (int)MathF.Ceiling(view / unit) + (edgeAtViewportCenter ? 2 : 1);
        CurrentMaxStartIndex = Math.Max(0, ItemCount - (edgeAtViewportCenter ? 1 : needed));
        CurrentStartIndex = Math.Clamp((int)MathF.Floor(scrolled / unit), 0, CurrentMaxStartIndex);
        int first = CurrentStartIndex - (edgeAtViewportCenter ? (int)MathF.Ceiling(edge / unit) : 0);
        int last = Math.Min(first + needed, ItemCount) - 1;
        first = Math.Max(0, first);

        while (items.Count < needed) AddItem();
        for (int i = 0; i < rows.Count; i++)
            if (rows[i] < first || rows[i] > last) rows[i] = None;
        for (int row = first; row <= last; row++) ShowRow(row, edge + unit * row);
    }

    void AddItem()
    {
        var item = itemSource.Copy(Content.Object);
        item.Active = false;
        SetAnchorTo(item.Rect);
        items.Add(item);
        for (int i = 0; i < rows.Count; i++) rows[i] = None;        // the rows are assigned again below
        rows.Add(None);
    }

    void ShowRow(int row, float along)
    {
        int at = row % items.Count;
        if (rows[at] == row) return;
        rows[at] = row;
        var item = items[at];
        item.Active = true;
        item.Rect.Position = IsVertical ? new(0, -along) : new(along, 0);
        OnShow?.Invoke(row, item);
    }
}
