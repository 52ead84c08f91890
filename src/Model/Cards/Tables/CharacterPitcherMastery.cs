namespace Quorvin.Model.Master;

public class CharacterPitcherMastery : MasterRecord
{
    public int characterId;
    public int skillId;
}

public class CharacterPitcherMasteryContainer : ArrayContainer<CharacterPitcherMastery>;
