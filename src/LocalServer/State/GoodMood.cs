namespace Quorvin.LocalServer;

/// A girl whom an errand has cheered up.
sealed class GoodMood
{
    public ulong card;
    public int steps;
    public int endsOn; // a day of the game
}
