using Quorvin.Card;
using Quorvin.Scene.Stair;

namespace Quorvin.Seasons;

/// A picture of a place in the current season, made from the summer picture if necessary, including the view
/// through windows. Unless the picture names its own sky, it has the same one as the home screen.
public sealed class InSeason : Component
{
    /// The picture belongs to another time of day.
    [Layout] readonly bool keepsSky;

    /// The season that a story needs, with its own sky, regardless of the current one.
    [Layout] readonly Season? season;

    Picture? chosen, shown;

    protected override void OnCreated()
    {
        if (season != null) return;
        if (!keepsSky) Watch(() => CardPlace.Now, _ => Show());
    }

    // The season is unknown before a school is loaded, and objects from the title may be shown again later.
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
