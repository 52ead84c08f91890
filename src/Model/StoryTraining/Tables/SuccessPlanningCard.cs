/*
 * Holds one row of the success_planning_cards table: a card's texts, rarity and point values,
 * while its conditions and effects are rows of other tables that refer to it by planningCardId.
 */
namespace Quorvin.Model.Master;

[MasterTable("success_planning_cards")]
public class SuccessPlanningCard : MasterRecord
{
    public string title = "";
    public string description = "";
    public int cardGroup;
    public int rarity;
    public int lifetime;
    public int imageId;
    public int pricePointPower;
    public int pricePointTechnique;
    public int pricePointSpeed;
}
