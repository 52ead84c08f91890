using Quorvin.Dirarorev.Data;

namespace Quorvin.Dirarorev;

/// Plays dramas to their ends without a window, once for every answer that a player may give.
public sealed class DramaRehearsal(TestHost host)
{
    const int MostFrames = 20_000;

    /// The scripts of the content, by the names under which the game finds them.
    public static IEnumerable<string> Scripts => ContentFiles.List("story/dramas").Where(file => file.EndsWith(".txt"))
        .Select(file => $"EpisodeScript/{file["story/dramas/".Length..^".txt".Length]}");

    /// The number of ways through it. Without an end it throws.
    public int Play(string script)
    {
        var answers = new List<(int Given, int Of)>();
        int ways = 0;
        do
        {
            ways++;
            PlayOnce(script, answers);
            while (answers.Count > 0 && answers[^1].Given == answers[^1].Of) answers.RemoveAt(answers.Count - 1);
            if (answers.Count > 0) answers[^1] = answers[^1] with { Given = answers[^1].Given + 1 };
        }
        while (answers.Count > 0);
        return ways;
    }

    /// Gives the answers in the list, and the first one from there on, which it adds.
    void PlayOnce(string script, List<(int Given, int Of)> answers)
    {
        bool ended = false;
        int asked = 0;
        DirarorevMainScene.ChangeScene(new()
        {
            File = script,
            FastForward = new() { IsInProcess = true, Speed = FastForwardStatus.SpeedMax },
            FinishCallback = () => ended = true,
        }, SceneOption.Additive);
        for (int frame = 0; !ended; frame++)
        {
            if (frame == MostFrames) throw new TimeoutException($"{script} does not end");
            if (DirarorevManager.I?.MainScene?.ComponentDirarorevSelectorDefault is { Object.Active: true, Answers: var count })
            {
                if (asked == answers.Count) answers.Add((1, count));
                host.Key(Key.Digit1 + answers[asked++].Given - 1);
            }
            host.Step();
        }
        host.Until(() => !SceneManager.I.Requesting && DirarorevManager.I == null);
    }
}
