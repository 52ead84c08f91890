namespace Quorvin.Model.OrivelleStairs;

/// The stages of several chapters.
public class ChapterDetailBulk
{
    public class Entry
    {
        public uint chapterId;
        public ChapterDetail? details;
        public uint clearStarCache; // one bit for each star that was won since the last visit
    }

    public List<Entry> chapters = [];
}
