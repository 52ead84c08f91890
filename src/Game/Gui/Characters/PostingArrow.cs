/*
 * Picks one of three arrow pictures, either for a given Gain or by comparing two values.
 */
namespace Quorvin.GUI;

/// Whether a value has risen, stayed or fallen.
public sealed class PostingArrow : Component
{
    public enum Gain { Increase, Hold, Decrease }

    [Layout] readonly Image arrowImage = null!;
    [Layout] readonly Picture increaseSprite = null!, holdSprite = null!, decreaseSprite = null!;

    public void Set(Gain gain) => arrowImage.Picture = gain switch
    {
        Gain.Increase => increaseSprite,
        Gain.Decrease => decreaseSprite,
        _ => holdSprite,
    };

    /// <summary>
    /// Compares after with before, so the sign follows the change: from 3 to 5 is positive and
    /// gives Increase.
    /// </summary>
    public void SetByValue<T>(T before, T after) where T : IComparable<T> =>
        Set(after.CompareTo(before) switch { > 0 => Gain.Increase, 0 => Gain.Hold, _ => Gain.Decrease });
}
