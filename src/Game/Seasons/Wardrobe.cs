namespace Quorvin.Seasons;

/// Outdoor clothes for the current season.
static class Wardrobe
{
    const string Practice = "practice", Track = "track", Summer = "summer", School = "school";

    /// Replaces clothes with bare arms in winter.
    public static string? InSeason(string? outfit) => !TimeOfYear.IsWinter ? outfit : outfit switch
    {
        Practice => Track,
        Summer => School,
        _ => outfit,
    };
}
