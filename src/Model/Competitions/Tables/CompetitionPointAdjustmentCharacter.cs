namespace Quorvin.Model.Master;

public class CompetitionPointAdjustmentCharacter : MasterRecord
{
    public int competitionId;
    public int characterId;
    public int point;
}

public class CompetitionPointAdjustmentCharacterContainer : ArrayContainer<CompetitionPointAdjustmentCharacter>;
