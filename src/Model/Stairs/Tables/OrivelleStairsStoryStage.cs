/*
 * Maps a row of orivelle_stairs_story_stages: an episode in a chapter, its unlock type and the
 * giftable that belongs to it.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_story_stages")]
public class OrivelleStairsStoryStage : MasterRecord
{
    public string title = "";
    public string titlePrefix = "";
    public int chapterId;
    public int episodeId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
    public bool isAttractive;
    public int unlockType;
    public bool isBonus;
}
