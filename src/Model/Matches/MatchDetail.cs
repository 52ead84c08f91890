namespace Quorvin.Model;

/// An opponent, with the data that the player can see before a match.
public class MatchDetail : PlayerExtension.IWithSchoolName
{
    public string schoolName = "";
    public int schoolSuffix;
    public bool batFirst; // the player's team bats first
    public int stadiumId;
    public int weather;
    public uint matchGradeEvaluateGroupId;
    public int calledInning; // from this inning on, a big lead ends the match
    public int resourceAmount;
    public int orivelleStairsGameStageRequireResourceId;
    public MatchDetailOrder? order;

    public string SchoolName => schoolName;
    public int SchoolSuffix => schoolSuffix;
}
