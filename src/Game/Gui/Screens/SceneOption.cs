namespace Quorvin.GUI;

/// How a screen takes its place beside the others.
[Flags]
public enum SceneOption
{
    None = 0,
    ForceClearHistory = 1,
    ForceIgnoreHistory = 2,

    /// On top of the current screen, which stays loaded and comes back when this one leaves.
    Additive = 4,

    /// Beside the current screen and outside of the history.
    SubAdditive = 8,
}
