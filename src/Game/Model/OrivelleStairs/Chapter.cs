namespace Quorvin.Model.OrivelleStairs;

public partial class Chapter
{
    public uint chapterId;
    public int state; // 0 opened, 1 locked
    public bool unlocked;
    public uint clearStars; // a bit for each star won
    public uint clearStarExists; // a bit for each star there is
    public Bonus? bonus;
    public uint? expBonus;
    public ChapterFlag flag;
    public EventLimit? limit;
    public int startAt;
    public int endAt;
}
