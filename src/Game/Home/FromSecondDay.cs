using System.Numerics;

namespace Quorvin.GUI;

/// Keeps parts of its screen out of the first day, which has enough to take in. Their own features switch them on and off.
/// What stands in their place until then is only there on that day.
public sealed class FromSecondDay : Component
{
    [Layout] readonly SceneObject[] later = [], firstDay = [];

    public static bool HasCome => Player.User.User is not { IsOnFirstDay: true };

    protected override void OnEnabled() => Show();

    /// Again, for screens that open before the player's data has come.
    public void Show()
    {
        foreach (var part in later) part.Rect.Scale = HasCome ? Vector2.One : Vector2.Zero;
        foreach (var part in firstDay) part.Active = !HasCome;
    }
}
