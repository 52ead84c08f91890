/*
 * States the resource and amount for a stage, with dialog text; a Stage refers to it by
 * orivelleStairsGameStageRequireResourceId.
 */
namespace Quorvin.Model.Master;

public class OrivelleStairsGameStageRequireResource : MasterRecord
{
    public int resourceId;
    public string resourceType = "";
    public int amount;
    public string dialogText = "";
}

public class OrivelleStairsGameStageRequireResourceContainer : ArrayContainer<OrivelleStairsGameStageRequireResource>;
