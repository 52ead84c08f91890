namespace Quorvin.Workbench.Baseball;

/// The possible results of a step, by the numbers in the match scripts.
enum Play
{
    Single = 1, Double, Triple, HomeRun, Walk, Out, Strikeout, Steal, CaughtStealing, ForceOut,
    Error = 13, SacrificeFly, DoublePlay, SacrificeBunt, PickOff,
}
