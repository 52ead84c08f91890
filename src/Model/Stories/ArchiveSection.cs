namespace Quorvin.Model.StoryListSuccess;

public partial class Section
{
    public int sectionNumber;
    public string title = "";
    public int level;
    public int state; // 1 can be read
    public int episodeId;
}
