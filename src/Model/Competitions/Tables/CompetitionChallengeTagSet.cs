namespace Quorvin.Model.Master;

public class CompetitionChallengeTagSet : MasterRecord
{
    public int groupId;
    public int competitionChallengeTagId;
    public bool forPractice;
}

public class CompetitionChallengeTagSetContainer : ArrayContainer<CompetitionChallengeTagSet>;
