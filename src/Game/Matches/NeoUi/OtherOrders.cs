namespace Quorvin.Match.Game.NeoUi;

using System.Numerics;

/// The orders that the menu doesn't recommend, shown above its cards. Escape or a press beside the cards hides them; a press
/// between the cards does nothing.
public sealed class OtherOrders : Component, IFrontPanel
{
    const float Gap = 24;      // leaves room for the missing energy below a card and the price above the next one

    /// Elements above the cards that have to move up.
    [Layout] readonly Rect[] above = [];

    /// Darkens the match behind the cards.
    [Layout] readonly SceneObject shade = null!;

    float raised;

    public Action? OnClose { get; set; }

    protected override void OnEnabled()
    {
        var grid = Get<Grid>()!;
        int cards = Object.Children.Count, fit = (int)((Rect.Width + grid.Gap.X) / (grid.Cell.X + grid.Gap.X)), lines = (cards + fit - 1) / fit;
        grid.Columns = (cards + lines - 1) / lines;     // avoids a line with a single card
        World.Arranger.Rebuild(Object);
        Raise(Rect.Height + Gap);
        shade.Active = true;
    }

    protected override void OnDisabled()
    {
        Raise(-raised);
        shade.Active = false;
    }

    void Raise(float height)
    {
        raised += height;
        foreach (var part in above) part.Position += new Vector2(0, height);
    }

    protected override void OnFrame()
    {
        if (World.Pointer.Down && IsBeside(World.Pointer.Over) && !IsBetween(World.Pointer.Position)) Close();
    }

    /// Between two cards, or between these and the recommended cards.
    bool IsBetween(Vector2 place) => Object.Children.Any(card => IsAround(card.Rect, place)) || IsAround(Object.Parent!.Rect, place);

    static bool IsAround(Rect card, Vector2 place)
    {
        var fromMiddle = Vector2.Abs((card.ShareAt(place) - new Vector2(0.5f)) * card.Size);
        return fromMiddle.X < card.Size.X / 2 + Gap && fromMiddle.Y < card.Size.Y / 2 + Gap;
    }

    static bool IsBeside(SceneObject? pressed) =>
        pressed?.InParents<OrderRow>() == null && pressed?.InParents<TideSwitch>() == null && pressed?.InParents<IFrontPanel>() == null;

    public void Close() => OnClose?.Invoke();
}
