using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// A statistic that <see cref="Choices"/> collects in its matches and prints at the end.
abstract class Measure
{
    /// The number of finished matches.
    protected int Matches { get; private set; }

    /// Called before each at-bat.
    /// <param name="school">The school's stage, by its day.</param>
    public virtual void Look(AtBatNow atBat, string school) { }

    /// Called at a question, with all options.
    public virtual void Weigh(AtBatNow atBat, string school, OrderMenu menu) { }

    /// Called when the choice has been played.
    public virtual void Follow(AtBatNow atBat, SkippersMatch match) { }

    public virtual void End() => Matches++;

    public abstract void Report();

    /// Prints every single entry.
    public virtual void Tell() { }

    protected string PerMatch(double times) => $"{times / Matches:0.0}";
}
