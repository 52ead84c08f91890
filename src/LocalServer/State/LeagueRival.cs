namespace Quorvin.LocalServer;

/// Who waits in a match of a set, and how strong.
public sealed class LeagueRival
{
    public int school;
    public int strength;
    public int stadiumId;
    public int weather;
    public bool batFirst; // the player's team
    public bool isAgain; // neither has won yet
    public int[] lastScore = []; // of the last match that was decided, the player's first
}
