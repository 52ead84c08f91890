using Quorvin.Characters;

namespace Quorvin.Match;

/// Dresses the small figure of a layout as whoever is wanted.
public sealed class SDCharaMotion : Component
{
    [Layout] readonly SmallFigure figure = null!;

    /// Mirrored for those who throw or bat with the other hand.
    public void SetImage(int profileId, bool mirrored)
    {
        figure.Shot = figure.Shot with { Person = PersonIds.Of(profileId), Mirrored = mirrored };
        Object.Active = true;
    }
}
