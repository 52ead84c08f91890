namespace Quorvin.Model;

/// The end of a map: an ending, or the next one.
public sealed class AdventureArrival
{
    public AdventureEndingResultInfo? ending;
    public AdventureNextMap? next;
}
