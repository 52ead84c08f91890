namespace Quorvin.Model.Master;

[MasterTable("assortment_order_characters")]
public class AssortmentOrderCharacter : MasterRecord
{
    public int assortmentOrderId;
    public int characterId;
}
