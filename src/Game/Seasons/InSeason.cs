using Quorvin.Card;
using Quorvin.Scene.Stair;

namespace Quorvin.Seasons;

/// A picture of a place, under snow in winter, even if it is of summer: also what is seen through the windows of a room.
public sealed class InSeason : Component
{
    /// Under the sky that is seen from home, too.
    [Layout] readonly bool followsHour;

    Picture? chosen, shown;

    protected override void OnCreated()
    {
        if (followsHour) Watch(() => CardPlace.Now, _ => Show());
    }

    // The season isn't known before a school is, and what has been on screen since the title comes back.
    protected override void OnEnabled() => Show();

    void Show()
    {
        var image = Get<Image>()!;
        if (image.Picture != shown) chosen = image.Picture;
        image.Picture = shown = followsHour && chosen != null ? ByHour(chosen) : Of(chosen);
    }

    Picture ByHour(Picture place) =>
        BackgroundTransition.ByHour($"ui/backgrounds/{PlacePictures.Of(Path.GetFileNameWithoutExtension(place.Name))}", CardPlace.Now) ?? place;

    public static Picture? Of(Picture? place)
    {
        if (!TimeOfYear.IsWinter || place == null) return place;
        string file = Path.GetFileNameWithoutExtension(place.Name).Replace("-summer", "", StringComparison.Ordinal);
        int sky = file.IndexOf('.');        // school-ground.evening
        return Picture.Find($"ui/backgrounds/{file.Insert(sky < 0 ? file.Length : sky, "-winter")}") ?? place;
    }
}
