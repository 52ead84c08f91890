namespace Quorvin.Engine;

/// Shows which part of a <see cref="ScrollView"/> is visible. The view hides it if everything is.
public sealed class ScrollBar : Selectable, IPointerDrag
{
    const float ShortestThumb = 0.08f;
    float grip;

    [Layout] public bool Upright { get; set; } = true;
    [Layout] public Rect? Thumb { get; set; }

    /// From 0 at the left or the bottom to 1 at the right or the top.
    public float Value { get; private set; }

    /// The length of the thumb as a share of the bar.
    public float Length { get; private set; } = 1;

    /// Called when the player has moved the thumb.
    internal Action<float>? Moved { get; set; }

    internal void Show(float value, float length)
    {
        (Value, Length) = (Math.Clamp(value, 0, 1), Math.Clamp(length, ShortestThumb, 1));
        if (Thumb == null) return;
        float from = Value * (1 - Length), to = from + Length;
        Thumb.AnchorMin = Upright ? new(0, from) : new(from, 0);
        Thumb.AnchorMax = Upright ? new(1, to) : new(to, 1);
    }

    /// The keyboard moves through the content of the list instead.
    public override bool CanFocus => false;

    float PlaceOf(PointerEvent e) => Rect.ShareAt(e.Position) is var share && Upright ? share.Y : share.X;

    // A press beside the thumb grabs its center.
    public override void OnPressed(PointerEvent e)
    {
        base.OnPressed(e);
        float within = PlaceOf(e) - Value * (1 - Length);
        grip = within >= 0 && within <= Length ? within : Length / 2;
        OnDragged(e);
    }

    public void OnDragStarted(PointerEvent e) { }

    public void OnDragged(PointerEvent e)
    {
        if (Length < 1) Moved?.Invoke(Math.Clamp((PlaceOf(e) - grip) / (1 - Length), 0, 1));
    }

    public void OnDragEnded(PointerEvent e) { }
}
