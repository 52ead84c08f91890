using Quorvin.Dirarorev.Data;

namespace Quorvin.Dirarorev;

/// Plays dramas to their end without a window, once for each combination of answers.
public sealed class DramaRehearsal(TestHost host)
{
    const int MostFrames = 20_000;
    const float TimeToStepAside = 0.5f;

    /// The scripts in the content, by the names under which the game loads them.
    public static IEnumerable<string> Scripts => ContentFiles.List("story/dramas").Where(file => file.EndsWith(".txt"))
        .Select(file => $"EpisodeScript/{file["story/dramas/".Length..^".txt".Length]}");

    /// Returns the number of possible paths. Throws when one never ends.
    public int Play(string script)
    {
        var ways = new Ways();
        do PlayOnce(script, ways);
        while (ways.Next());
        return ways.Count;
    }

    void PlayOnce(string script, Ways ways)
    {
        bool ended = false;
        DirarorevMainScene.ChangeScene(new()
        {
            File = script,
            FastForward = new() { IsInProcess = true, Speed = FastForwardStatus.SpeedMax },
            FinishCallback = () => ended = true,
        }, SceneOption.Additive);
        for (int frame = 0; !ended; frame++)
        {
            if (frame == MostFrames) throw new TimeoutException($"{script} does not end");
            if (DirarorevManager.I?.MainScene?.ComponentDirarorevSelectorDefault is { Object.Active: true } choice)
            {
                host.Seconds(TimeToStepAside);
                if (StageFigure.OnStage.Find(girl => choice.Hides(girl.Eyes)) is { } hidden) Log.Error($"{script}: the answers hide {hidden.Person}");
                host.Key(Key.Digit1 + ways.Answer(choice.Answers) - 1);
            }
            host.Step();
        }
        host.Until(() => !SceneManager.I.Requesting && DirarorevManager.I == null);
    }
}
