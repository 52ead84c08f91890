namespace Quorvin.Seasons;

/// Selects pictures of places for the current season, if available: snow in winter, blossoms in spring. This includes the view through windows.
public static class PlacePictures
{
    /// A place whose name contains a season always shows that one: "riverside-summer".
    /// <param name="cleared">The ground is cleared of snow for baseball.</param>
    /// <param name="told">The season of a story, which has priority over the name of the place.</param>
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

    /// Places that are shown from above have a picture for each season.
    public static Picture MapOf(string place) => Picture.Parse($"ui/backgrounds/{place}-{TimeOfYear.NameOf(TimeOfYear.Now)}");

    static bool Exists(string place) => Picture.Find($"ui/backgrounds/{place}") != null;
}
