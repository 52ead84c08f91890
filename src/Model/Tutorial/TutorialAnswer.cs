namespace Quorvin.Model;

/// The server's answer to all tutorial requests.
public sealed class TutorialAnswer
{
    public PlayerTutorialProgress? tutorial;
}
