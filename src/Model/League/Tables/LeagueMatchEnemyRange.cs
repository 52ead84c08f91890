namespace Quorvin.Model.Master;

public class LeagueMatchEnemyRange : MasterRecord
{
    public int minTeamGradeScore;
    public int maxTeamGradeScore;
}

public class LeagueMatchEnemyRangeContainer : ArrayContainer<LeagueMatchEnemyRange>;
