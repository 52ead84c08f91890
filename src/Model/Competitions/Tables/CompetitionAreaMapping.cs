namespace Quorvin.Model.Master;

[MasterTable("competition_area_mappings")]
public class CompetitionAreaMapping : MasterRecord
{
    public int groupId;
    public int competitionAreaId;
    public int localId;
}
