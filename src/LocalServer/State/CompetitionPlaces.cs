namespace Quorvin.LocalServer;

/// Where the school ended; 0 where it didn't come so far.
public sealed class CompetitionPlaces
{
    public int region, area, country;
}
