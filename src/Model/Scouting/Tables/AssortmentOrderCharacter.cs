namespace Quorvin.Model.Master;

public class AssortmentOrderCharacter : MasterRecord
{
    public int assortmentOrderId;
    public int characterId;
}

public class AssortmentOrderCharacterContainer : ArrayContainer<AssortmentOrderCharacter>;
