using Quorvin.Model;

namespace Quorvin.GUI;

/// What the units of a gauge look like for each grade of a team.
public sealed class GaugeSpriteDictionary : Component
{
    public sealed class GaugeSprites
    {
        [Layout] public TeamEvaluateEnum grade;

        /// The first two take turns; the third is for units that are lit.
        [Layout] public Picture? mainSprite1, mainSprite2, litSprite;
    }

    [Layout] public List<GaugeSprites> data = [];
}
