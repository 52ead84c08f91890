namespace Quorvin.Model;

/// The current contest, if any.
public sealed class CurrentTeamContest
{
    public TeamContest? contest;
}
