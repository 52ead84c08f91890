namespace Quorvin.Match.AtBatDrama;

/// Receives every press that no other element takes, and the keys that press a button.
public sealed class AnyPress : Component, IPointerPress
{
    public bool HasCome { get; set; }

    public void OnPressed(PointerEvent e) => HasCome = true;
    public void OnReleased(PointerEvent e) { }

    protected override void OnFrame() => HasCome |= World.Keys.Pressed(Key.Space) || World.Keys.Pressed(Key.Enter);
}
