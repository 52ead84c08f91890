namespace Quorvin.GUI;

/// The lamps of a gauge for each grade of a team.
public sealed class GaugeSpriteDictionary : Component
{
    public sealed class GaugeSprites
    {
        /// The lowest grade with this look.
        [Layout] public TeamEvaluateEnum grade;

        /// The first two alternate; the third glows on top of them.
        [Layout] public Fill? mainSprite1, mainSprite2, litSprite;
    }

    [Layout] public List<GaugeSprites> data = [];
}
