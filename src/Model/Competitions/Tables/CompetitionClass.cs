namespace Quorvin.Model.Master;

/// The classes of a group are ordered by the points at which they begin. Those of different groups can't be compared.
[MasterTable("competition_classes")]
public class CompetitionClass : MasterRecord
{
    public string title = "";
    public string description = "";
    public int groupId;
    public int borderPoint;
    public string type = "";
    public int extraBorderParam;
    public int matchingOpponentUserNum;
    public int changePointAtWin;
    public int changePointAtLose;
    public int requireAct;
    public int matchId;
    public int changePointAtWinEnemyMatch;
    public int stadiumId;
    public int iconRank;
    public int iconLevel;

    public CompetitionRankingType RankingType => EnumNames.Read<CompetitionRankingType>(type[(type.LastIndexOf(':') + 1)..]);

    public static CompareForCompetitionClass Compare => new();

    public static bool operator >=(CompetitionClass x, CompetitionClass y) => Difference(x, y) >= 0;
    public static bool operator <=(CompetitionClass x, CompetitionClass y) => Difference(x, y) <= 0;
    public static bool operator >(CompetitionClass x, CompetitionClass y) => Difference(x, y) > 0;
    public static bool operator <(CompetitionClass x, CompetitionClass y) => Difference(x, y) < 0;

    static int Difference(CompetitionClass x, CompetitionClass y) => x.groupId == y.groupId
        ? x.borderPoint.CompareTo(y.borderPoint)
        : throw new NotImplementedException("[CompetitionClass]違うgroupのクラスは比較できない");

    public sealed class CompareForCompetitionClass : IComparer<CompetitionClass>
    {
        public int Compare(CompetitionClass? x, CompetitionClass? y) => Difference(x!, y!);
    }
}
