namespace Quorvin.Model;

/// The contest that is on, if there is one.
public sealed class CurrentTeamContest
{
    public TeamContest? contest;
}
