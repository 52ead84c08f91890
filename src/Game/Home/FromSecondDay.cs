using System.Numerics;

namespace Quorvin.GUI;

/// Hides parts of a screen on the first day, so that there is less to learn. Their features
/// still activate them. Replacements for them are shown only on that day.
public sealed class FromSecondDay : Component
{
    [Layout] readonly SceneObject[] later = [], firstDay = [];

    public static bool HasCome => Player.User.User is not { IsOnFirstDay: true };

    protected override void OnEnabled() => Show();

    /// Called again by screens that open before the player's data has arrived.
    public void Show()
    {
        foreach (var part in later) part.Rect.Scale = HasCome ? Vector2.One : Vector2.Zero;
        foreach (var part in firstDay) part.Active = !HasCome;
    }
}
