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

    /// Stands beside the chapters of the year, and can be won only so often a day.
    public bool IsFestival => tabCategory == 1;

    /// The stories lead through a year of their own, whatever month it is.
    public Season Season => periodId is 1 or 4 ? Season.Spring : Season.Summer;
}
