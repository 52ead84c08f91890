using Quorvin.Characters;

namespace Quorvin.Seasons;

/// A small figure whose layout shows her in summer clothes.
public sealed class DressedForSeason : Component
{
    protected override void OnCreated()
    {
        var figure = Get<SmallFigure>()!;
        figure.Outfit = Wardrobe.InSeason(figure.Outfit);
    }
}
