using System.Numerics;

namespace Quorvin.Scene;

/// The cursor follows the pointer over the strike zone. A press there does what the button does: it calls for a ball, and swings.
public sealed class BattingUiController : Component, IPointerPress
{
    [Layout] readonly Button _swingButton = null!, _preparationButton = null!;
    [Layout] readonly Rect _stickZone = null!, _meetCursor = null!;

    public Action<Vector2>? OnSwing { get; set; }
    public Action? OnPreparation { get; set; }

    /// In parts of the zone, from its middle.
    public Vector2 SwingPoint { get; private set; }

    protected override void OnCreated()
    {
        _swingButton.OnClick(Swing);
        _preparationButton.OnOneClick(Prepare);
    }

    // In the frame in which the pointer has moved.
    protected override void OnFrame() => Follow();

    void Follow()
    {
        var place = _stickZone.ShareAt(World.Pointer.Position) - new Vector2(0.5f);
        if (MathF.Abs(place.X) > 0.5f || MathF.Abs(place.Y) > 0.5f) return;
        SwingPoint = place;
        _meetCursor.Position = place * _stickZone.Size;
    }

    public void SetUp() => (_preparationButton.Object.Active, _swingButton.Object.Active) = (true, false);

    public bool CanSwing { set => _swingButton.Object.Active = value; }

    public void OnPressed(PointerEvent e)
    {
        if (_preparationButton.Object.Active) Prepare();
        else
        {
            Follow();
            Swing();
        }
    }

    public void OnReleased(PointerEvent e) { }

    void Prepare()
    {
        (_preparationButton.Object.Active, _swingButton.Object.Active) = (false, true);
        OnPreparation?.Invoke();
    }

    void Swing()
    {
        if (!_swingButton.Object.Active) return;
        AudioManager.I.PlaySe(Sound.MachineSwing);
        OnSwing?.Invoke(SwingPoint);
    }
}
