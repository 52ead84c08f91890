/*
 * Holds the level cap, the level-up material and the amount needed for mixing memorial photos.
 */
namespace Quorvin.Model.Constants;

public class MemorialPhoto
{
    public int levelMax;
    public int levelupItemTrainingMaterialId;
    public int mixRequireAmount;
}
