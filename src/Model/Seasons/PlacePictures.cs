namespace Quorvin.Seasons;

/// Places show the season of the year, outside or behind their windows, if they have a picture of it: snow in winter, blossoms in spring.
public static class PlacePictures
{
    /// A place that names its season keeps it, with or without a picture of its own: "riverside-summer".
    /// <param name="cleared">Somebody plays ball there: the ground is cleared of snow.</param>
    /// <param name="told">A story tells of this season, whatever the place names.</param>
    public static string Of(string place, bool cleared = false, Season? told = null)
    {
        if (told is { } season)
        {
            string plain = Enum.GetValues<Season>()
                .Aggregate(place, (name, other) => name.Replace($"-{TimeOfYear.NameOf(other)}", "", StringComparison.Ordinal));
            return Exists($"{plain}-{TimeOfYear.NameOf(season)}") ? $"{plain}-{TimeOfYear.NameOf(season)}" : plain;
        }
        if (TimeOfYear.IsWinter && cleared && Exists($"{place}-cleared")) return $"{place}-cleared";
        string now = $"{place}-{TimeOfYear.NameOf(TimeOfYear.Now)}";
        if (Exists(now)) return now;
        return Exists(place) || !place.Contains('-') ? place : place[..place.LastIndexOf('-')];
    }

    /// Places that are seen from above have a picture for each season.
    public static Picture MapOf(string place) => Picture.Parse($"ui/backgrounds/{place}-{TimeOfYear.NameOf(TimeOfYear.Now)}");

    static bool Exists(string place) => Picture.Find($"ui/backgrounds/{place}") != null;
}
