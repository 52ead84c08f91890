namespace Quorvin.LocalServer;

/// A girl whose form was improved by an errand.
sealed class GoodMood
{
    public ulong card;
    public int steps;
    public int endsOn; // a day of the game
}
