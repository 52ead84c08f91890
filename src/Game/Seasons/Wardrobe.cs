namespace Quorvin.Seasons;

/// What one wears outdoors at this time of the year.
static class Wardrobe
{
    const string Practice = "practice", Track = "track", Summer = "summer", School = "school";

    /// Nobody has bare arms in the snow.
    public static string? InSeason(string? outfit) => !TimeOfYear.IsWinter ? outfit : outfit switch
    {
        Practice => Track,
        Summer => School,
        _ => outfit,
    };
}
