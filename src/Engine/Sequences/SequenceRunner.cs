/*
 * Advances a new sequence at once, unless its owner is inactive, and lists the unfinished ones for
 * Ask to go through.
 */
using System.Collections;

namespace Quorvin.Engine;

public sealed class SequenceRunner
{
    readonly List<Sequence> running = [];

    /// Runs steps that don't belong to an object.
    public Sequence Run(IEnumerator steps) => Run(steps, null);

    internal Sequence Run(IEnumerator steps, SceneObject? owner)
    {
        var sequence = new Sequence(steps, owner);
        if (owner is { ActiveInTree: false })
        {
            sequence.Stop();
            return sequence;
        }
        // The owner lists the sequence before its first steps run.
        if (owner != null) (owner.Sequences ??= []).Add(sequence);
        sequence.Advance();
        // A sequence that is done after its first Advance never enters the list.
        if (!sequence.Done) running.Add(sequence);
        return sequence;
    }

    internal void Ask(bool endOfFrame) => running.RunEach(endOfFrame, static (sequence, endOfFrame) =>
    {
        sequence.Ask(endOfFrame);
        return !sequence.Done;
    });
}
