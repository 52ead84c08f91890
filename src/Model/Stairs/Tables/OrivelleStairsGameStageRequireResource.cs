/*
 * Describes what a stage costs and checks whether the player has enough of it.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_game_stage_require_resources")]
public class OrivelleStairsGameStageRequireResource : MasterRecord
{
    public const string ResourceTypeAct = "act";

    public int resourceId;
    public string resourceType = "";
    public int amount;
    public string dialogText = "";

    public bool IsAct() => resourceType == ResourceTypeAct || id == 0;

    /// <summary>
    /// The parameter hides the row's own amount; missing user data makes the act comparison false.
    /// </summary>
    public bool IsEnoughAmount(int amount) =>
        IsAct() ? Player.User.Data?.user?.CurrentAct >= amount : GiftableTypeHelper.IsEnough(resourceType, resourceId, amount);
}
