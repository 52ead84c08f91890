using Quorvin.Model;

namespace Quorvin.Network;

/// What the endpoints of the tutorial answer.
public sealed class TutorialAnswer
{
    public PlayerTutorialProgress? tutorial;
}
