namespace Quorvin.LocalServer;

/// The player's progress, and the card that she received during the tutorial.
public sealed class TutorialState
{
    public PlayerTutorialProgress tutorial = new();
    public int giftCharacterId;
    public bool matchWon; // the first match counts in the records
}
