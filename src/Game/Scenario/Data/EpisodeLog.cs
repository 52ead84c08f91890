namespace Quorvin.Dirarorev.Data;

/// The last lines of a drama, or of all dramas of one training run.
public sealed class EpisodeLog
{
    const int EpisodeLogMax = 50;
    readonly Queue<string> logs = [];

    public void Enqueue(string log)
    {
        logs.Enqueue(log);
        while (logs.Count > EpisodeLogMax) logs.Dequeue();
    }

    public void Clear()
    {
        logs.Clear();
        logs.TrimExcess();
    }

    /// All lines, each with a line break behind it.
    public string GetAll() => string.Concat(logs.Select(log => log + "\n"));
}
