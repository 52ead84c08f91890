namespace Quorvin.Model;

public partial class Match
{
    public User? user;
    public MatchContent? match;
}
