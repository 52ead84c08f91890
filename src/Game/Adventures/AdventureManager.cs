namespace Quorvin.Adventure;

/// The journey that is on.
public sealed class AdventureManager : PersistentSingleton<AdventureManager>
{
    public AdventureDetail AdventureDetail { get; private set; } = new();

    /// How the match has ended that was played last; the map goes on from it.
    public (bool IsLose, AdventureInfo? Resource)? MatchResultInfo { get; set; }

    public int Point => AdventureDetail.resource?.point ?? 0;
    public int TrustPoint => AdventureDetail.resource?.trustPoint ?? 0;

    /// The map counted from 1, and the square's turn on it; 0 before there is one.
    public int OrderNumber { get; set; }
    public int Turn { get; set; }

    public void SetAdventureDetail(AdventureDetail detail) => AdventureDetail = detail;
}
