using R3;

namespace Quorvin.Engine;

/// One of several choices. The others are in a list that opens below, or above if there is no room.
public class DropDown : Selectable, IPointerClick
{
    const int InFront = 50;

    readonly Subject<int> changes = new();

    [Layout] public List<string> Options { get; set { field = value; Show(); } } = [];

    /// The index of the chosen option.
    [Layout] public int Value
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!Created) return;
            Show();
            changes.OnNext(value);
        }
    }

    [Layout] public Text? Chosen { get; set; }

    /// Contains the copies of <see cref="Item"/> in its object "items", and is only visible while it is open.
    [Layout] public SceneObject? List { get; set; }

    /// The template for an option: a button whose texts all show it, with an optional object "check" for the chosen one.
    [Layout] public Button? Item { get; set; }

    public Observable<int> Changes => changes;
    public bool IsOpen => List is { Active: true };
    SceneObject Items => List!.Find("items") ?? List;
    protected override bool ShowsFocus => IsOpen || base.ShowsFocus;

    protected override void OnCreated()
    {
        List?.Active = false;
        Show();
    }

    protected override void OnDisabled() => Close();

    void Show()
    {
        if (Created) Chosen?.Value = Options.ElementAtOrDefault(Value) ?? "";
    }

    // A press anywhere else closes the list, and so does a key that moves the focus.
    protected override void OnFrame()
    {
        if (!IsOpen) return;
        bool left = World.Focus.Current is { } focused && focused.Object.InParents<DropDown>() != this;
        if (left || World.Pointer.Down && World.Pointer.Over?.InParents<DropDown>() != this) Close();
    }

    public void OnClicked(PointerEvent e) => OnSubmit();

    public override void OnSubmit()
    {
        if (IsOpen) Close();
        else if (CanUse) Open();
    }

    public override bool Takes(Key key)
    {
        if (!IsOpen || key is not (Key.Escape or Key.Up or Key.Down)) return false;
        if (key == Key.Escape) LeaveList();
        else Go(key == Key.Up ? -1 : 1);
        return true;
    }

    public void Close() => List?.Active = false;

    // First to the chosen option, then up and down from there, including options out of sight.
    void Go(int step)
    {
        var items = Items.Children.ToList();
        int at = items.FindIndex(item => item == World.Focus.Current?.Object), to = at < 0 ? Value : at + step;
        if (items.ElementAtOrDefault(to) is { } next) World.Focus.Set(next.Get<Button>(), byKeyboard: true);
    }

    void LeaveList()
    {
        Close();
        World.Focus.Set(this, World.Focus.ByKeyboard);
    }

    void Open()
    {
        if (List == null || Item == null) return;
        var items = Items;
        items.DestroyChildren();
        for (int i = 0; i < Options.Count; i++)
        {
            var (index, item) = (i, Item.Object.Copy<Button>(items));
            foreach (var text in item.Object.AllInChildren<Text>(inactive: true)) text.Value = Options[i];
            item.Object.Find("check")?.Active = i == Value;
            item.Own(item.Clicks.Subscribe(_ => Choose(index)));
        }
        // Also in front of the dialog that contains it.
        if (List.Get<Canvas>() is { } canvas && Object.InParents<Canvas>() is { } around)
            (canvas.SortingLayer, canvas.Order) = (around.SortingLayer, around.Order + InFront);
        List.Active = true;
        World.Arranger.Rebuild(List);
        Unfold(List.Rect);
        if (items.Children.ElementAtOrDefault(Value) is { } chosen) List.InChildren<ScrollView>()?.BringIntoSight(chosen.Rect);
    }

    void Choose(int index)
    {
        LeaveList();
        Value = index;
    }

    // The layout places the list below; above, it has the same distance. A list that scrolls uses all the available height.
    void Unfold(Rect list)
    {
        bool isBelow = list.AnchorMin.Y > 0.5f;
        float gap = isBelow ? Math.Max(0, -list.OffsetMax.Y - Rect.Height) : Math.Max(0, list.OffsetMin.Y - Rect.Height);
        float under = Rect.ToScreen(-Rect.Size * Rect.Pivot).Y, over = Screen.Height - under - Rect.Height, height = list.Height;
        var view = list.Object.InChildren<ScrollView>();
        if (view?.Content is { } content) height += content.Height - (view.Viewport ?? view.Rect).Height;
        bool below = under < 0 || under >= height + gap || under >= over;
        if (view != null) height = Math.Min(height, Math.Max(under, over) - 2 * gap);
        else if (below == isBelow) return;
        float edge = below ? 1 : 0;
        (list.AnchorMin, list.AnchorMax) = (list.AnchorMin with { Y = edge }, list.AnchorMax with { Y = edge });
        list.Height = height;
        list.Position = list.Position with { Y = below ? -Rect.Height - gap - height * (1 - list.Pivot.Y) : Rect.Height + gap + height * list.Pivot.Y };
    }

    protected override void OnDestroyed() => changes.Dispose();
}
