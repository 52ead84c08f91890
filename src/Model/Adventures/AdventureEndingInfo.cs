/*
 * Sums up the player's results for one ending and finds its master row by id.
 */
namespace Quorvin.Model;

public class AdventureEndingInfo
{
    public int adventureEndingId;
    public int clearCount;
    public int highestGradeScore;

    public Master.AdventureEnding? Master => Manager.Master.AdventureEnding.Get(adventureEndingId);
}
