namespace Quorvin.Scene;

/// The root of a mini game's layout.
public abstract class MiniGameViewBase : Component
{
    /// Takes the score and closes the screen. The score is null before the game has begun.
    public Action<int?>? AfterGame { get; set; }

    public abstract void StartGame(int characterProfileId);

    /// Called for the back key.
    public abstract void Leave();
}
