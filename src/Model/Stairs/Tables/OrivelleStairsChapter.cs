using Quorvin.Seasons;

namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_chapters")]
public class OrivelleStairsChapter : MasterRecord
{
    public string title = "";
    public int scheduleId;
    public int tabCategory;
    public int eventTabCategory;
    public int announcementId;
    public int priority;
    public int periodId;
    public int eventCategory;
    public string bannerImagePath = "";
    public bool displayStars;

    /// An event chapter beside the year, with a daily limit of victories.
    public bool IsFestival => tabCategory == 1;

    /// The stories have a calendar of their own, independent of the current month.
    public Season Season => periodId is 1 or 4 ? Season.Spring : Season.Summer;
}
