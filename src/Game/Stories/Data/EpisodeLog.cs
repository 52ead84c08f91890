namespace Quorvin.Dirarorev.Data;

/// The latest lines of a drama, or of all dramas in one training run.
public sealed class EpisodeLog
{
    const int EpisodeLogMax = 50;
    readonly Queue<Line> lines = [];

    /// A line with a voice can be played again.
    public sealed record Line(string Text, SpokenLine? Voice);

    public IEnumerable<Line> Lines => lines;

    public void Enqueue(string log, SpokenLine? voice = null)
    {
        lines.Enqueue(new(log, voice));
        while (lines.Count > EpisodeLogMax) lines.Dequeue();
    }

    /// All lines, each followed by a line break.
    public string GetAll() => string.Concat(lines.Select(line => line.Text + "\n"));
}
