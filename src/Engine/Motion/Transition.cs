namespace Quorvin.Engine;

/// A transition from one state, or from all, to another. Without a value it opens when a trigger is set, otherwise while the
/// parameter has that value, or a greater one.
sealed record Transition(string Parameter, int? Value, string? From, string To, bool Above = false)
{
    public bool IsOpen(int parameter) => Above ? parameter > Value : parameter == Value;
}
