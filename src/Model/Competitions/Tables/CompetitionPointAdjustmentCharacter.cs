namespace Quorvin.Model.Master;

[MasterTable("competition_point_adjustment_characters")]
public class CompetitionPointAdjustmentCharacter : MasterRecord
{
    public int competitionId;
    public int characterId;
    public int point;
}
