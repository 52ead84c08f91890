namespace Quorvin.LocalServer;

/// What has come of a school's journeys.
public sealed class AdventureState
{
    public long startAt; // when the school first could travel; 0 before
    public int shopPoint;
    public int lastArrival; // a day of the game
    public int townLevel; // of those who help out, for one journey
    public HashSet<int> souvenirs = []; // those that came home
    public Dictionary<int, EndingState> endings = [];
    public long completedAt; // the reward for all of them was received
}
