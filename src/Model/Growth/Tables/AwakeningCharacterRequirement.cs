namespace Quorvin.Model.Master;

public class AwakeningCharacterRequirement : MasterRecord
{
    public int awakeningId;
    public int characterId;
}

public class AwakeningCharacterRequirementContainer : ArrayContainer<AwakeningCharacterRequirement>;
