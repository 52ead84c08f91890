namespace Quorvin.Model.Master;

public class CharacterPitcherSuitability : MasterRecord
{
    public int starter;
    public int relief;
    public int stopper;
}

public class CharacterPitcherSuitabilityContainer : ArrayContainer<CharacterPitcherSuitability>;
