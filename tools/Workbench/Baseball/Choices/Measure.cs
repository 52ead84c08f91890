using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// Something that <see cref="Choices"/> counts in its matches, and prints at the end.
abstract class Measure
{
    /// Matches that are over.
    protected int Matches { get; private set; }

    /// Before each at-bat.
    /// <param name="school">By the day that it has reached.</param>
    public virtual void Look(AtBatNow atBat, string school) { }

    /// At a question, with all that she can do.
    public virtual void Weigh(AtBatNow atBat, string school, OrderMenu menu) { }

    /// When it has been played.
    public virtual void Follow(AtBatNow atBat, SkippersMatch match) { }

    public virtual void End() => Matches++;

    public abstract void Report();

    /// Everything by itself.
    public virtual void Tell() { }

    protected string PerMatch(double times) => $"{times / Matches:0.0}";
}
