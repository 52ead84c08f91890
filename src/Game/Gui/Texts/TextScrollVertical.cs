namespace Quorvin.GUI;

/// Scrolls the text beside it when that is taller than its box, and rests at both ends. A mask around it hides the rest.
public sealed class TextScrollVertical : Component
{
    const float DefaultWait = 3;

    Text text = null!;
    float offset, wait;
    bool atEnd;

    /// Between the end of the text and its next beginning.
    [Layout] readonly float space;

    /// Units in a second.
    [Layout] readonly float speed = 20;

    /// Lines that have left at the top come in again from below.
    [Layout] readonly bool loop;

    float Whole => text.Measure(Axis.Y).Preferred + space;

    protected override void OnCreated()
    {
        text = Get<Text>()!;
        text.Vertical = Down.Top;
        text.Mover = Move;
    }

    protected override void OnEnabled() => Rest();

    void Rest()
    {
        (offset, wait, atEnd) = (0, DefaultWait, false);
        text.MoveAgain();
    }

    protected override void OnFrame()
    {
        if (wait > 0)
        {
            wait -= World.Delta;
            if (wait <= 0 && atEnd) Rest();
            return;
        }
        float whole = Whole;
        if (whole <= Rect.Height) return;
        offset += World.Delta * speed;
        text.MoveAgain();
        if (offset > space + whole - Rect.Height) (atEnd, wait) = (true, DefaultWait);
    }

    void Move(Span<GlyphPlace> letters)
    {
        float whole = Whole;
        foreach (ref var letter in letters)
        {
            var box = letter.Box;
            box.Offset(0, loop && box.Bottom < offset ? whole - offset : -offset);
            letter.Box = box;
        }
    }
}
