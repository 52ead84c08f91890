using System.Collections;

namespace Quorvin.Engine;

public sealed class SequenceRunner
{
    readonly List<Sequence> running = [];

    /// Runs steps that no object ends.
    public Sequence Run(IEnumerator steps) => Run(steps, null);

    internal Sequence Run(IEnumerator steps, SceneObject? owner)
    {
        var sequence = new Sequence(steps, owner);
        if (owner is { ActiveInTree: false })
        {
            sequence.Stop();
            return sequence;
        }
        if (owner != null) (owner.Sequences ??= []).Add(sequence);
        sequence.Advance();
        if (!sequence.Done) running.Add(sequence);
        return sequence;
    }

    internal void Ask(bool endOfFrame)
    {
        int count = running.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var sequence = running[i];
            sequence.Ask(endOfFrame);
            if (!sequence.Done) running[kept++] = sequence;
        }
        running.RemoveRange(kept, count - kept);
    }
}
