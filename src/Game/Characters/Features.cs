namespace Quorvin.Characters;

/// How a face differs from the drawings of the kit. Sizes are beside those, tilts in degrees with the outer ends up,
/// the rest in the kit's units. Width is that of the whole head.
public sealed record Features(
    float EyeWidth = 1, float EyeHeight = 1, float EyeTilt = 0, float Apart = 0, float Lower = 0,
    float MouthWidth = 1, float MouthHeight = 1, float MouthLower = 0, float BrowTilt = 0, float BrowRise = 0, float Width = 1)
{
    const float OfSmall = 0.65f;

    /// The same on the head of a small figure.
    public Features Small => this with
    {
        Apart = Apart * OfSmall, Lower = Lower * OfSmall, MouthLower = MouthLower * OfSmall, BrowRise = BrowRise * OfSmall,
    };
}
