namespace Quorvin.Match.VictoryCondition;

/// A condition as it is shown before the match.
public sealed class Data
{
    public Common.Type conditionType { get; set; }
    public Common.DisplayType displayType { get; set; }
    public string teamName { get; set; } = "";
    public Character? captain { get; set; } // the opponents' captain
    public string description { get; set; } = "";
    public string reconnaissanceReport { get; set; } = "";
    public int tacticGroupId { get; set; } // the order that the notes recommend
    public StateContentData conditionState { get; set; } = new();
    public bool isVictoryPerMatch { get; set; }
}
