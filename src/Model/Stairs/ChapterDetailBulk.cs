namespace Quorvin.Model.OrivelleStairs;

/// The stages of several chapters at once.
public class ChapterDetailBulk
{
    public class Entry
    {
        public uint chapterId;
        public ChapterDetail? details;
        public uint clearStarCache; // a bit for each star won since the last look
    }

    public List<Entry> chapters = [];
}
