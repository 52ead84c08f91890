namespace Quorvin.Dirarorev.Data;

/// The last lines of a drama, or of all dramas of one training run.
public sealed class EpisodeLog
{
    const int EpisodeLogMax = 50;
    readonly Queue<Line> lines = [];

    /// A line can be heard again when somebody has said it.
    public sealed record Line(string Text, SpokenLine? Voice);

    public IEnumerable<Line> Lines => lines;

    public void Enqueue(string log, SpokenLine? voice = null)
    {
        lines.Enqueue(new(log, voice));
        while (lines.Count > EpisodeLogMax) lines.Dequeue();
    }

    /// All lines, each with a line break behind it.
    public string GetAll() => string.Concat(lines.Select(line => line.Text + "\n"));
}
