namespace Quorvin.Characters;

/// How a face differs from the kit's drawings. Sizes are factors, tilts are degrees with the outer ends up, and the rest is in the kit's units. Width
/// applies to the whole head. A wry mouth has its right corner raised by this many degrees, together with the brow above it.
public sealed record Features(
    float EyeWidth = 1, float EyeHeight = 1, float EyeTilt = 0, float Apart = 0, float Lower = 0,
    float MouthWidth = 1, float MouthHeight = 1, float MouthLower = 0, float BrowTilt = 0, float BrowRise = 0, float Width = 1, float Wry = 0)
{
    const float OfSmall = 0.65f;

    /// The same features on the head of a small figure.
    public Features Small => this with
    {
        Apart = Apart * OfSmall, Lower = Lower * OfSmall, MouthLower = MouthLower * OfSmall, BrowRise = BrowRise * OfSmall, Wry = 0,
    };
}
