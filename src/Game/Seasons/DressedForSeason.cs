using Quorvin.Characters;

namespace Quorvin.Seasons;

/// A small figure who is dressed for summer in her layout.
public sealed class DressedForSeason : Component
{
    protected override void OnCreated()
    {
        var figure = Get<SmallFigure>()!;
        figure.Outfit = Wardrobe.InSeason(figure.Outfit);
    }
}
