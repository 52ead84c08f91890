namespace Quorvin.Workbench.Baseball;

/// How a step can end, by the numbers of the match scripts.
enum Play
{
    Single = 1, Double, Triple, HomeRun, Walk, Out, Strikeout, Steal, CaughtStealing, ForceOut,
    Error = 13, SacrificeFly, DoublePlay, SacrificeBunt, PickOff,
}
