namespace Quorvin.Engine;

/// The minimum and the preferred size of an object, and its share of the remaining room. A value below zero means that it has no
/// wish.
public readonly record struct SizeWish(float Min, float Preferred, float Flexible = -1)
{
    public static readonly SizeWish None = new(-1, -1);

    /// The larger of two wishes for the same object.
    internal SizeWish And(SizeWish other) =>
        new(Math.Max(Min, other.Min), Math.Max(Preferred, other.Preferred), Math.Max(Flexible, other.Flexible));

    /// Fills the missing values from the other wish.
    internal SizeWish Else(SizeWish other) =>
        new(Min < 0 ? other.Min : Min, Preferred < 0 ? other.Preferred : Preferred, Flexible < 0 ? other.Flexible : Flexible);
}
