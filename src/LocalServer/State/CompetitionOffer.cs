namespace Quorvin.LocalServer;

/// Opponents who wait for the player's choice. They stay until one of them has been played.
public sealed class CompetitionOffer
{
    /// What it brings to beat a school as strong as the player's.
    public const int EvenWin = 60;

    public bool challenge;
    public bool first; // none were sent away for them
    public bool isFixed; // the one that is left has been chosen
    public List<Rival> rivals = [];

    /// The class's own school has the number of its match, and no strength.
    public sealed class Rival
    {
        public int id;
        public int strength;
        public int points;
        public int weather;
        public int atWin = EvenWin;
    }
}
