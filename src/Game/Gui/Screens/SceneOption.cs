namespace Quorvin.GUI;

/// How a screen is added to the existing ones.
[Flags]
public enum SceneOption
{
    None = 0,
    ForceClearHistory = 1,
    ForceIgnoreHistory = 2,

    /// On top of the current screen, which stays loaded and reappears afterwards.
    Additive = 4,

    /// Beside the current screen, outside of the history.
    SubAdditive = 8,
}
