namespace Quorvin.LocalServer;

/// The opponent of a match in a set, with her strength.
public sealed class LeagueRival
{
    public int school;
    public int strength;
    public int stadiumId;
    public int weather;
    public bool batFirst; // the player's team
    public bool isAgain; // after a draw
    public int[] lastScore = []; // of the last match that wasn't a draw, the player's runs first
}
