namespace Quorvin.Scene;

/// The root of a mini game's layout.
public abstract class MiniGameViewBase : Component
{
    /// Takes the score and closes the screen. There is none before the game has begun.
    public Action<int?>? AfterGame { get; set; }

    public abstract void StartGame(int characterProfileId);

    /// What the back key does.
    public abstract void Leave();
}
