namespace Quorvin.Model;

/// What the endpoints of the tutorial answer.
public sealed class TutorialAnswer
{
    public PlayerTutorialProgress? tutorial;
}
