/*
 * Gives the points that each kind of potential is worth at a rank. Pitchers and other players have
 * separate rows, so the table class needs both isPitcher and rank to find one.
 */
namespace Quorvin.Model.Master;

[MasterTable("team_grade_score_potential_conversions")]
public class TeamGradeScorePotentialConversion : MasterRecord
{
    public bool isPitcher;
    public int rank;
    public int willpower;
    public int durability;
    public int lucky;
    public int intelligence;
    public int throwing;
    public int baseRunning;
    public int baseStealing;
    public int leadership;
    public int resiliency;
    public int stretch;
    public int sharpness;
    public int quick;
}

public class MasterTeamGradeScorePotentialConversionController : Table<TeamGradeScorePotentialConversion>
{
    /// <summary>
    /// Tuples compare by value, so (true, 3) finds the pitchers' row for rank 3 and not the other
    /// row with that rank.
    /// </summary>
    RowIndex<(bool, int), TeamGradeScorePotentialConversion> Ranks => field ??= new(this, row => (row.isPitcher, row.rank));

    /// The points for a rank of each kind of potential.
    public TeamGradeScorePotentialConversion? Get(bool isPitcher, int rank) => Ranks.First((isPitcher, rank));
}
