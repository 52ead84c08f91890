namespace Quorvin.Model.Master;

public class CharacterVoiceCondition : MasterRecord
{
    public string condition = "";
    public int priority;
}

public class CharacterVoiceConditionContainer : ArrayContainer<CharacterVoiceCondition>;
