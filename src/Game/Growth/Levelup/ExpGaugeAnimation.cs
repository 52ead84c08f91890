using System.Collections;

namespace Quorvin.Scene;

/// Animates a girl's experience gauge between two of her states, with one full run per level.
public sealed class ExpGaugeAnimation : Component
{
    /// Fractions of a level, from 0 to 1.
    public readonly record struct StartEnd(float Start, float End);

    const float SecondsPerLevel = 0.6f, LongestRun = 1.8f;

    [Layout] readonly Gauge expBar = null!;
    [Layout] readonly float interval = 0.2f;

    Sequence? sequence;
    Action? finish;

    /// <param name="onLevel">Runs for each level that she reaches.</param>
    public void Play(Character before, Character after, Action onLevel, Action onComplete)
    {
        var runs = ExpStartEnds(before, after);
        finish = () =>
        {
            finish = null;
            expBar.Value = runs.Count > 0 ? runs[^1].End : 1;
            onComplete();
        };
        sequence = Run(Fill(runs, onLevel));
    }

    /// Skips to the end.
    public void Complete()
    {
        sequence?.Stop();
        Object.KillTweens();
        finish?.Invoke();
    }

    IEnumerator Fill(List<StartEnd> runs, Action onLevel)
    {
        // A gain of many levels runs faster, not longer.
        float pace = Math.Min(1, LongestRun / ((SecondsPerLevel + interval) * Math.Max(1, runs.Count)));
        foreach (var (i, run) in runs.Index())
        {
            expBar.Value = run.Start;
            yield return Wait.Seconds(interval * pace);
            yield return Tweens.Number(run.Start, run.End, SecondsPerLevel * pace, value => expBar.Value = value, this);
            if (run.End >= 1 && i < runs.Count - 1) onLevel();
        }
        finish?.Invoke();
    }

    public static List<StartEnd> ExpStartEnds(Character before, Character after)
    {
        if (before.IsMaxLevel()) return [];
        int levels = after.level - before.level;
        float last = after.IsMaxLevel() ? 1 : new LevelProgress(after, 0).Share;
        List<StartEnd> runs = [new(new LevelProgress(before, 0).Share, levels > 0 ? 1 : last)];
        for (int i = 1; i < levels; i++) runs.Add(new(0, 1));
        if (levels > 0 && !after.IsMaxLevel()) runs.Add(new(0, last));
        return runs;
    }
}
