namespace Quorvin.Model;

/// The opponent of a scarecrow event.
public sealed class ScarecrowMatch
{
    public MatchDetailOrder? order;
    public string schoolName = "";
    public int schoolSuffix;
    public bool batFirst; // the player's team bats first
    public int stadiumId;
    public int weather;
}
