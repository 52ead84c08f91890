namespace Quorvin.LocalServer;

/// The results of a school's journeys.
public sealed class AdventureState
{
    public long startAt; // when journeys were unlocked; 0 before
    public int shopPoint;
    public int lastArrival; // a day of the game
    public int townLevel; // the level of the helpers for one journey
    public HashSet<int> souvenirs = []; // those that were brought home
    public Dictionary<int, EndingState> endings = [];
    public long completedAt; // when the reward for all endings was received
}
