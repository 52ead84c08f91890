namespace Quorvin.Model.Master;

public class CompetitionAreaMapping : MasterRecord
{
    public int groupId;
    public int competitionAreaId;
    public int localId;
}

public class CompetitionAreaMappingContainer : ArrayContainer<CompetitionAreaMapping>;
