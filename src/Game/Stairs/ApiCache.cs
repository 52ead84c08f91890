using Quorvin.Model;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene;

/// What the server has told about chapters and stages since the stair was entered.
public sealed class ApiCache
{
    public Chapters? chapters;
    public Dictionary<uint, MatchDetail> stageDetailCaches = [];

    public Chapter? GetChapterResponse(uint chapterId) => chapters?.chapters.Find(chapter => chapter.chapterId == chapterId);
}
