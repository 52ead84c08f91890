namespace Quorvin.Model.Master;

public class CompetitionArea : MasterRecord
{
    public string title = "";
    public int nationalRankingUserNum;
}

public class CompetitionAreaContainer : ArrayContainer<CompetitionArea>;
