namespace Quorvin.Model.Master;

[MasterTable("competition_challenge_tag_sets")]
public class CompetitionChallengeTagSet : MasterRecord
{
    public int groupId;
    public int competitionChallengeTagId;
    public bool forPractice;
}
