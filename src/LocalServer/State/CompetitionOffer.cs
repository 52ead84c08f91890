namespace Quorvin.LocalServer;

/// Opponents to choose from. They stay until one of them was played.
public sealed class CompetitionOffer
{
    /// The points for beating a school of equal strength.
    public const int EvenWin = 60;

    public bool challenge;
    public bool first; // the first offer, which has a bonus
    public bool isFixed; // the remaining opponent was chosen
    public List<Rival> rivals = [];

    /// For the class's own school, the id is the number of its match, and there is no strength.
    public sealed class Rival
    {
        public int id;
        public int strength;
        public int points;
        public int weather;
        public int atWin = EvenWin;
    }
}
