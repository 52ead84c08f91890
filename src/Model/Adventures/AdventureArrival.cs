namespace Quorvin.Model;

/// The end of a map: either an ending or the next map.
public sealed class AdventureArrival
{
    public AdventureEndingResultInfo? ending;
    public AdventureNextMap? next;
}
