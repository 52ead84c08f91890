namespace Quorvin.LocalServer;

public sealed class ChapterRecord
{
    public long openedAt;
    public int cheers;
}
