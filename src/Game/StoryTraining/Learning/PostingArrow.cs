/*
 * Turns the comparison of two values into an arrow icon and its color: SetByValue picks the Gain
 * and Set draws it.
 */
namespace Quorvin.GUI;

/// An arrow that tells whether a value has risen, stayed or fallen.
public sealed class PostingArrow : Component
{
    public enum Gain { Increase, Hold, Decrease }

    [Layout] readonly Image arrowImage = null!;
    public void Set(Gain gain)
    {
        var (icon, color) = gain switch
        {
            Gain.Increase => ("arrow-up", "accent.700"),
            Gain.Decrease => ("arrow-down", "sky.700"),
            _ => ("arrow-right", "ink.textSoft"),
        };
        (arrowImage.Picture, arrowImage.Color) = (Picture.Find($"ui/icons/{icon}"), Theme.Color(color));
    }

    /// <summary>
    /// Only the sign of the comparison counts: 3 to 5 and 3 to 9 both give Increase.
    /// </summary>
    public void SetByValue<T>(T before, T after) where T : IComparable<T> =>
        Set(after.CompareTo(before) switch { > 0 => Gain.Increase, 0 => Gain.Hold, _ => Gain.Decrease });
}
