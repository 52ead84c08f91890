using System.Numerics;

namespace Quorvin.Scene;

/// The cursor follows the pointer over the strike zone. A press there does what the button does: it calls for a ball, and swings.
public sealed class BattingUiController : Component, IPointerPress
{
    [Layout] readonly Button swingButton = null!, preparationButton = null!;
    [Layout] readonly Rect stickZone = null!, meetCursor = null!;

    public Action<Vector2>? OnSwing { get; set; }
    public Action? OnPreparation { get; set; }

    /// In parts of the zone, from its middle.
    public Vector2 SwingPoint { get; private set; }

    protected override void OnCreated()
    {
        swingButton.OnClick(Swing);
        preparationButton.OnOneClick(Prepare);
    }

    // In the frame in which the pointer has moved.
    protected override void OnFrame() => Follow();

    void Follow()
    {
        var place = stickZone.ShareAt(World.Pointer.Position) - new Vector2(0.5f);
        if (MathF.Abs(place.X) > 0.5f || MathF.Abs(place.Y) > 0.5f) return;
        SwingPoint = place;
        meetCursor.Position = place * stickZone.Size;
    }

    public void SetUp() => (preparationButton.Object.Active, swingButton.Object.Active) = (true, false);

    public bool CanSwing { set => swingButton.Object.Active = value; }

    public void OnPressed(PointerEvent e)
    {
        if (preparationButton.Object.Active) Prepare();
        else
        {
            Follow();
            Swing();
        }
    }

    public void OnReleased(PointerEvent e) { }

    void Prepare()
    {
        (preparationButton.Object.Active, swingButton.Object.Active) = (false, true);
        OnPreparation?.Invoke();
    }

    void Swing()
    {
        if (!swingButton.Object.Active) return;
        AudioManager.I.PlaySe(Sound.MachineSwing);
        OnSwing?.Invoke(SwingPoint);
    }
}
