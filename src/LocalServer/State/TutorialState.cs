namespace Quorvin.LocalServer;

/// How far the player has come, and the card that she was given on the way.
public sealed class TutorialState
{
    public PlayerTutorialProgress tutorial = new();
    public int giftCharacterId;
    public bool matchWon; // the first one is in the records
}
