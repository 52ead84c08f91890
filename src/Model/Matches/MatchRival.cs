namespace Quorvin.Model;

/// The opposing school of the current match, in the player's current language.
public sealed class MatchRival
{
    public string schoolName = "";
}
