using Quorvin.Card;
using Quorvin.Scene.Stair;

namespace Quorvin.Seasons;

/// A picture of a place as it is now, under snow in winter, even if it is of summer: also what is seen through the windows of a room.
/// Unless it names its own, it has the sky that is seen from home.
public sealed class InSeason : Component
{
    /// It tells of another hour.
    [Layout] readonly bool keepsSky;

    /// The season that it tells of, with its own sky, whatever time of the year it is.
    [Layout] readonly Season? season;

    Picture? chosen, shown;

    protected override void OnCreated()
    {
        if (season != null) return;
        if (!keepsSky) Watch(() => CardPlace.Now, _ => Show());
    }

    // The season isn't known before a school is, and what has been on screen since the title comes back.
    protected override void OnEnabled() => Show();

    void Show()
    {
        var image = Get<Image>()!;
        if (season is { } told)
        {
            image.Picture = In(told, image.Picture);
            return;
        }
        if (image.Picture != shown) chosen = image.Picture;
        image.Picture = shown = keepsSky || chosen == null || HasSky(chosen) ? Of(chosen) : ByHour(chosen);
    }

    static bool HasSky(Picture place) => Path.GetFileNameWithoutExtension(place.Name).Contains('.', StringComparison.Ordinal);        // school-ground.evening

    static Picture ByHour(Picture place) =>
        BackgroundTransition.ByHour($"ui/backgrounds/{Path.GetFileNameWithoutExtension((Of(place) ?? place).Name)}") ?? place;

    public static Picture? Of(Picture? place) => In(TimeOfYear.Now, place);

    static Picture? In(Season season, Picture? place)
    {
        if (place == null) return place;
        string file = Path.GetFileNameWithoutExtension(place.Name).Replace("-summer", "", StringComparison.Ordinal);
        int sky = file.IndexOf('.');        // school-ground.evening
        return Picture.Find($"ui/backgrounds/{file.Insert(sky < 0 ? file.Length : sky, $"-{TimeOfYear.NameOf(season)}")}") ?? place;
    }
}
