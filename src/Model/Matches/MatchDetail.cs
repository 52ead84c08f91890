namespace Quorvin.Model;

/// An opponent as the player sees it before a match.
public class MatchDetail : PlayerExtension.IWithSchoolName
{
    public string schoolName = "";
    public int schoolSuffix;
    public bool batFirst; // the player's team bats first
    public int stadiumId;
    public int weather;
    public uint matchGradeEvaluateGroupId;
    public int calledInning; // a big lead ends the match from here on
    public int resourceAmount;
    public int orivelleStairsGameStageRequireResourceId;
    public MatchDetailOrder? order;

    public string SchoolName => schoolName;
    public int SchoolSuffix => schoolSuffix;
}
