namespace Quorvin.GUI;

/// A position that a member plays, with its name where there is room for it.
public sealed class PlayedPosition : Component
{
    [Layout] readonly PositionMark mark = null!;
    [Layout] readonly Text? words;

    public void Show(Position.Index place, float width)
    {
        mark.Position = place;
        if (words == null) return;
        words.Value = Position.GetPositionName(place);
        Rect.Width = width;
    }
}
