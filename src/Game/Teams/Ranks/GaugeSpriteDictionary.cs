namespace Quorvin.GUI;

/// What the lamps of a gauge look like for each grade of a team.
public sealed class GaugeSpriteDictionary : Component
{
    public sealed class GaugeSprites
    {
        /// The lowest that looks like this.
        [Layout] public TeamEvaluateEnum grade;

        /// The first two take turns; the third shines over them.
        [Layout] public Fill? mainSprite1, mainSprite2, litSprite;
    }

    [Layout] public List<GaugeSprites> data = [];
}
