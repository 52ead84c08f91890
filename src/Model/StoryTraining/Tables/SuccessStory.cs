/*
 * Holds the fixed data of a training story, from which UserSuccessStory.Completed fills the
 * player's entry. GetStoriesByGroupId collects the difficulties of a story by scanning the whole
 * table, and gives an empty list when no row has the group.
 */
namespace Quorvin.Model.Master;

/// A training story with one difficulty. The other difficulties are in the same group.
[MasterTable("success_stories")]
public class SuccessStory : MasterRecord
{
    public int priority;
    public string title = "";
    public int requireAct;
    public int scheduleId;
    public bool preannounce;
    public string summary = "";
    /// <summary>
    /// Cast to UserSuccessStory.Difficulty: 0 is Lite, 1 is Normal and 2 is Hard.
    /// </summary>
    public int difficulty;
    public int category;
    public int groupId;
    public int imageId;
    public int maxCompleteCount;
    public int requireStoryId;
    public int requireStoryPointGrade;
    public int prologueEpisodeId;
    public int pointConversionRateId;
    /// <summary>
    /// Bits of ElementBitRecommend: 5 stands for Flower and Wind, 1 + 4.
    /// </summary>
    public int recommendElements;
    public bool playOnAlbum;
    public int announcementId;

    public bool IsEvent => category == 1;
}

public class MasterSuccessStoryController : Table<SuccessStory>
{
    public List<SuccessStory> GetStoriesByGroupId(int groupId) => ObjectList.FindAll(story => story.groupId == groupId);
}
