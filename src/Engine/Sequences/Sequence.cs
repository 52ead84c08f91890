using System.Collections;

namespace Quorvin.Engine;

/// A running sequence of steps. It ends by itself, by <see cref="Stop"/>, or with its object. Then its open "using" and "finally"
/// blocks run.
public sealed class Sequence : IWait
{
    readonly Stack<IEnumerator> steps = new();
    readonly SceneObject? owner;
    object? waitingFor;
    long waitingSince;
    bool advancing, stopped;

    internal Sequence(IEnumerator first, SceneObject? owner)
    {
        this.owner = owner;
        steps.Push(first);
    }

    public bool Done => steps.Count == 0;

    public void Stop()
    {
        stopped = true;
        if (advancing) return;      // An iterator can't be disposed while it runs. Advance does it afterwards.
        while (steps.TryPop(out var step))
            try { (step as IDisposable)?.Dispose(); }
            catch (Exception e) { World.Current.Report(e, owner); }
        owner?.Sequences?.Remove(this);
    }

    internal void Ask(bool endOfFrame)
    {
        if (Done || ReferenceEquals(waitingFor, Wait.EndOfFrame) != endOfFrame) return;
        if (!endOfFrame && waitingSince == World.Current.Frame) return;
        try { if (waitingFor is Wait { Done: false } or IWait { Done: false }) return; }
        catch (Exception e)
        {
            World.Current.Report(e, owner);
            Stop();
            return;
        }
        Advance();
    }

    /// Runs up to the next wait.
    internal void Advance()
    {
        advancing = true;
        waitingFor = null;
        try { while (!stopped && steps.TryPeek(out var step) && !Reaches(step)) { } }
        catch (Exception e)
        {
            World.Current.Report(e, owner);
            stopped = true;
        }
        advancing = false;
        if (stopped || Done) Stop();
    }

    // True if the steps have reached a wait that takes time.
    bool Reaches(IEnumerator step)
    {
        if (!step.MoveNext())
        {
            (steps.Pop() as IDisposable)?.Dispose();
            return false;
        }
        switch (step.Current)
        {
            case IEnumerator inner:
                steps.Push(inner);
                return false;
            case IWait { Done: true }:
                return false;
            case null or Wait or IWait:
                (waitingFor, waitingSince) = (step.Current, World.Current.Frame);
                return true;
            default:
                throw new InvalidOperationException($"A sequence cannot wait for {step.Current}");
        }
    }
}
