/*
 * Describes an ending of a journey, with its texts, label and first-time rewards.
 */
namespace Quorvin.Model.Master;

[MasterTable("adventure_endings")]
public class AdventureEnding : MasterRecord
{
    const string LabelTemplate = "No.{0}";

    public string title = "";
    public string description = "";
    public string hint = ""; // shown until the player has reached it
    public int adventureRewardSetGroupId; // for the first time
    public int shopPoint;
    public int rarity;
    public int labelNumber;

    /// <summary>
    /// A labelNumber of 7 gives "No.7".
    /// </summary>
    public string Label => string.Format(LabelTemplate, labelNumber);
    public bool HasHint => hint != "";
    /// <summary>
    /// Joins the rewards of all sets in the group, whatever their weight.
    /// </summary>
    public List<AdventureReward> FirstClearReward => Manager.Master.AdventureRewardSet.GetRewards(adventureRewardSetGroupId);
}
