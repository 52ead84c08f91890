using System.Numerics;

namespace Quorvin.Scene;

/// The cursor follows the pointer over the strike zone. A press beside the zone, or a key that presses
/// buttons, swings at the last position of the cursor. The first swing starts the machine.
public sealed class BattingUiController : Component, IPointerPress
{
    [Layout] readonly Button preparationButton = null!;
    [Layout] readonly Rect stickZone = null!, meetCursor = null!;

    public Action<Vector2>? OnSwing { get; set; }
    public Action? OnPreparation { get; set; }

    /// As a fraction of the zone, from its middle.
    public Vector2 SwingPoint { get; private set; }

    public bool CanSwing { get; set; }

    protected override void OnCreated() => preparationButton.OnOneClick(Prepare);

    // Runs in the same frame in which the pointer has moved.
    protected override void OnFrame()
    {
        Follow();
        if (World.Keys.Pressed(Key.Space) || World.Keys.Pressed(Key.Enter)) Swing();
    }

    void Follow()
    {
        var place = stickZone.ShareAt(World.Pointer.Position) - new Vector2(0.5f);
        if (MathF.Abs(place.X) > 0.5f || MathF.Abs(place.Y) > 0.5f) return;
        SwingPoint = place;
        meetCursor.Position = place * stickZone.Size;
    }

    public void SetUp() => (preparationButton.Object.Active, CanSwing) = (true, false);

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
        (preparationButton.Object.Active, CanSwing) = (false, true);
        OnPreparation?.Invoke();
    }

    void Swing()
    {
        if (!CanSwing) return;
        AudioManager.I.PlaySe(Sound.MachineSwing);
        OnSwing?.Invoke(SwingPoint);
    }
}
