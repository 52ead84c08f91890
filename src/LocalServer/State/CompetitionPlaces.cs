namespace Quorvin.LocalServer;

/// The final places of the school; 0 for stages that it didn't reach.
public sealed class CompetitionPlaces
{
    public int region, area, country;
}
