namespace Quorvin.Model.Master;

[MasterTable("competition_challenge_tags")]
public class CompetitionChallengeTag : MasterRecord
{
    public string title = "";
    public string description = "";
    public string type = "";
    public int effectValue;
    public int additionalChangePointAtWin;
    public int lowerLimitCompetitionClassId;
    public int upperLimitCompetitionClassId;
    public string ngCombinationBinaryNumber = "";
    public int imageId;

    public ChallengeTagType GetTagType() =>
        System.Enum.TryParse(type.AsSpan(type.LastIndexOf(':') + 1), out ChallengeTagType known) ? known : ChallengeTagType.None;
}
