namespace Quorvin.Engine;

/// The room something needs at least, the room it would like, and its share of what is left over.
/// Below zero it has no wish.
public readonly record struct SizeWish(float Min, float Preferred, float Flexible = -1)
{
    public static readonly SizeWish None = new(-1, -1);

    /// The larger of two wishes for the same object.
    internal SizeWish And(SizeWish other) =>
        new(Math.Max(Min, other.Min), Math.Max(Preferred, other.Preferred), Math.Max(Flexible, other.Flexible));

    /// What this one leaves open is taken from the other.
    internal SizeWish Else(SizeWish other) =>
        new(Min < 0 ? other.Min : Min, Preferred < 0 ? other.Preferred : Preferred, Flexible < 0 ? other.Flexible : Flexible);
}
