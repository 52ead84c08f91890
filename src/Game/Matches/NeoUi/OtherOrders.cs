namespace Quorvin.Match.Game.NeoUi;

using System.Numerics;

/// The orders that a menu doesn't advise, unfolded above those that it does. A press beside the cards folds them away, and so does Escape;
/// one between them does nothing.
public sealed class OtherOrders : Component, IFrontPanel
{
    const float Gap = 24;      // what a card lacks hangs below it, and the next one's price stands out above

    /// What stands over the cards, and makes room.
    [Layout] readonly Rect[] above = [];

    /// Over the match, which stays where it is behind them.
    [Layout] readonly SceneObject shade = null!;

    float raised;

    public Action? OnClose { get; set; }

    protected override void OnEnabled()
    {
        var grid = Get<Grid>()!;
        int cards = Object.Children.Count, fit = (int)((Rect.Width + grid.Gap.X) / (grid.Cell.X + grid.Gap.X)), lines = (cards + fit - 1) / fit;
        grid.Columns = (cards + lines - 1) / lines;     // no line has one card alone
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

    /// In a gap between two cards, or between them and those that the menu advises.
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
