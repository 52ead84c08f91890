namespace Quorvin.Scene.OrivelleAdventure.UI;

/// A full-screen view of the journey.
public interface IOrivelleAdventureView
{
    void Enter();
    void Exit();
}
