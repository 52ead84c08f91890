using System.Numerics;
using R3;

namespace Quorvin.Engine;

/// Selects a number by a knob on a line.
public class Slider : Selectable, IPointerDrag
{
    // The number of arrow presses from one end to the other.
    const int KeySteps = 20;

    readonly Subject<float> changes = new();

    [Layout] public float Min { get; set => Move(ref field, value); }
    [Layout] public float Max { get; set => Move(ref field, value); } = 1;

    /// Only whole numbers.
    [Layout] public bool Whole { get; set; }
    [Layout] public bool Upright { get; set; }

    [Layout] public float Value
    {
        get;
        set
        {
            float next = Created ? Allowed(value) : value;      // a layout may set the ends later
            if (field == next) return;
            field = next;
            if (!Created) return;
            Show();
            changes.OnNext(next);
        }
    }

    /// Extends from the start of the line to the knob.
    [Layout] public Rect? Bar { get; set; }
    [Layout] public Rect? Knob { get; set; }

    public Observable<float> Changes => changes;

    /// The position of the knob, from 0 to 1.
    public float Share
    {
        get => Max > Min ? Math.Clamp((Value - Min) / (Max - Min), 0, 1) : 0;
        set => Value = float.Lerp(Min, Max, value);
    }

    float Allowed(float value) => Math.Clamp(Whole ? MathF.Round(value) : value, Min, Math.Max(Min, Max));

    protected override void OnCreated()
    {
        Value = Allowed(Value);
        Show();
    }

    public override void OnPressed(PointerEvent e)
    {
        base.OnPressed(e);
        Follow(e);
    }

    public void OnDragStarted(PointerEvent e) { }
    public void OnDragged(PointerEvent e) => Follow(e);
    public void OnDragEnded(PointerEvent e) { }

    void Follow(PointerEvent e)
    {
        if (!CanUse) return;
        var share = Rect.ShareAt(e.Position);
        Share = Upright ? share.Y : share.X;
    }

    public override bool Takes(Key key)
    {
        int way = (key, Upright) switch
        {
            (Key.Left, false) or (Key.Down, true) => -1,
            (Key.Right, false) or (Key.Up, true) => 1,
            _ => 0,
        };
        float step = (Max - Min) / KeySteps;
        if (way != 0 && CanUse) Value += way * (Whole ? Math.Max(1, MathF.Round(step)) : step);
        return way != 0;
    }

    // With other ends, the knob has another position.
    void Move(ref float end, float value)
    {
        end = value;
        if (Created) Show();
    }

    void Show()
    {
        if (Bar != null) (Bar.AnchorMin, Bar.AnchorMax) = (Vector2.Zero, Upright ? new(1, Share) : new(Share, 1));
        if (Knob != null) Knob.AnchorMin = Knob.AnchorMax = Upright ? new(0.5f, Share) : new(Share, 0.5f);
    }

    protected override void OnDestroyed() => changes.Dispose();
}
