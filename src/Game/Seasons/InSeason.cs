using Quorvin.Card;
using Quorvin.Scene.Stair;

namespace Quorvin.Seasons;

/// A picture of a place, under snow in winter, even if it is of summer: also what is seen through the windows of a room.
/// Unless it names its own, it has the sky that is seen from home.
public sealed class InSeason : Component
{
    /// It tells of another hour.
    [Layout] readonly bool keepsSky;

    Picture? chosen, shown;

    protected override void OnCreated()
    {
        if (!keepsSky) Watch(() => CardPlace.Now, _ => Show());
    }

    // The season isn't known before a school is, and what has been on screen since the title comes back.
    protected override void OnEnabled() => Show();

    void Show()
    {
        var image = Get<Image>()!;
        if (image.Picture != shown) chosen = image.Picture;
        image.Picture = shown = keepsSky || chosen == null || HasSky(chosen) ? Of(chosen) : ByHour(chosen);
    }

    static bool HasSky(Picture place) => Path.GetFileNameWithoutExtension(place.Name).Contains('.', StringComparison.Ordinal);        // school-ground.evening

    static Picture ByHour(Picture place) =>
        BackgroundTransition.ByHour($"ui/backgrounds/{Path.GetFileNameWithoutExtension((Of(place) ?? place).Name)}") ?? place;

    public static Picture? Of(Picture? place)
    {
        if (!TimeOfYear.IsWinter || place == null) return place;
        string file = Path.GetFileNameWithoutExtension(place.Name).Replace("-summer", "", StringComparison.Ordinal);
        int sky = file.IndexOf('.');        // school-ground.evening
        return Picture.Find($"ui/backgrounds/{file.Insert(sky < 0 ? file.Length : sky, "-winter")}") ?? place;
    }
}
