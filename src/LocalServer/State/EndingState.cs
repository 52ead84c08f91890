namespace Quorvin.LocalServer;

public sealed class EndingState
{
    public int count;
    public List<AdventureEndingRecord> records = []; // one of each type
}
