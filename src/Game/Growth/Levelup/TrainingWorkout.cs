using Quorvin.Characters;
using Quorvin.Seasons;

namespace Quorvin.GUI;

/// A girl practicing in the training room: pitchers pitch, all others bat.
public sealed class TrainingWorkout : Component
{
    [Layout] readonly SceneObject pitching = null!, batting = null!;

    public void Show(Character girl)
    {
        foreach (var figure in Object.AllInChildren<SmallFigure>(inactive: true))
            (figure.Person, figure.Outfit) = (PersonIds.Of(girl), Wardrobe.InSeason(figure.Outfit));
        pitching.Active = girl.IsPitcherForThumbnail;
        batting.Active = !pitching.Active;
    }
}
