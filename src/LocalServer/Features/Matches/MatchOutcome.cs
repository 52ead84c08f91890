namespace Quorvin.LocalServer;

/// How a match has ended for the player's side.
readonly record struct MatchOutcome(int Runs, int RunsAllowed)
{
    public bool Won => Runs > RunsAllowed;
    public bool Drawn => Runs == RunsAllowed;
}
