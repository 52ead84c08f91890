namespace Quorvin.GUI;

/// A position that a member plays, with its name where there is room for it.
public sealed class PlayedPosition : Component
{
    // In English the names have different lengths. Beside two others, each would shrink to a different size.
    const float Narrow = 120, SmallLetters = 14;

    [Layout] readonly PositionMark mark = null!;
    [Layout] readonly Text? words;

    public void Show(Position.Index place, float width)
    {
        mark.Position = place;
        if (words == null) return;
        words.Value = Position.GetPositionName(place);
        if (width < Narrow) words.FontSize = SmallLetters;
        Rect.Width = width;
    }
}
