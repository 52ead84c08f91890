namespace Quorvin.Scene.OrivelleAdventure.UI;

/// A part of the journey's screens that takes all of one.
public interface IOrivelleAdventureView
{
    void Enter();
    void Exit();
}
