namespace Quorvin;

/// Enumerates all paths through a story, one for each combination of answers.
sealed class Ways
{
    readonly List<(int Given, int Of)> answers = [];
    int asked;

    public int Count { get; private set; } = 1;

    /// The answer to the next question, starting at 1.
    public int Answer(int of)
    {
        if (asked == answers.Count) answers.Add((1, of));
        return answers[asked++].Given;
    }

    /// Restarts with the next combination. False when all were used.
    public bool Next()
    {
        while (answers.Count > 0 && answers[^1].Given == answers[^1].Of) answers.RemoveAt(answers.Count - 1);
        if (answers.Count == 0) return false;
        answers[^1] = answers[^1] with { Given = answers[^1].Given + 1 };
        asked = 0;
        Count++;
        return true;
    }
}
