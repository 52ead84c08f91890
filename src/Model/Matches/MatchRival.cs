namespace Quorvin.Model;

/// The other school of a match that is on, in the language that the player reads now.
public sealed class MatchRival
{
    public string schoolName = "";
}
