/*
 * Carries the state of one square, from which PlayerAdventureSquare is filled and later updated.
 */
namespace Quorvin.Model;

public class AdventureSquaresInfo
{
    public int adventureSquareId;
    public string category = "";
    public int[] adventureSquareContentIds = [];
    public int usedItemAdventureSupportId;
    public bool isFinished;
}
