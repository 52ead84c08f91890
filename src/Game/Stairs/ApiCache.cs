using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

/// Caches the server's data about chapters and stages during a visit to the steps.
public sealed class ApiCache
{
    public enum ChapterStatus { Available, RequireForceRefresh, Closed }

    public enum StageStatus { Available, ChapterClosed, BonusClosed }

    public Rankings? rankingMatch;
    public Chapters? chapters;

    /// Newly unlocked chapters that haven't been announced yet.
    public List<uint> unlockedChaptersCache = [];

    /// One bit for each new star that hasn't been celebrated yet.
    public Dictionary<uint, uint> chapterClearStarsCaches = [];
    public Dictionary<uint, UnlockCondition> unlockConditionsCache = [];
    public Dictionary<uint, ChapterDetail> chapterDetailCaches = [];
    public Dictionary<uint, MatchDetail> stageDetailCaches = [];

    public bool IsSorvaneDay => chapters?.isSorvaneDay == true;

    public Chapter? GetChapterResponse(uint chapterId) => chapters?.chapters.Find(chapter => chapter.chapterId == chapterId);

    public uint GetChapterClearStarsCache(uint chapterId) => chapterClearStarsCaches.GetValueOrDefault(chapterId);

    /// Keeps the details that came with a chapter.
    public void AddChapterDetailCache(uint chapterId, ChapterDetail detail, uint clearStars)
    {
        // The server reports new unlocks only once, but the player may not have opened that map since.
        if (chapterDetailCaches.TryGetValue(chapterId, out var before))
            detail.unlockStages = [.. before.unlockStages.UnionBy(detail.unlockStages, unlock => unlock.stageId)];
        chapterDetailCaches[chapterId] = detail;
        if (clearStars != 0) chapterClearStarsCaches[chapterId] = clearStars;
    }

    /// The chapters in their bonus period, the most important first.
    public List<Chapter> GetBonusChapters() =>
    [
        .. from chapter in chapters?.chapters ?? []
            where chapter.IsInBonusPeriod() && !RemainingTimeUtil.IsOver99Days(chapter.bonus!.expireAt)
            orderby chapter.bonus!.priority descending
            select chapter,
    ];

    /// During its bonus period, a chapter is loaded again at every visit.
    public bool HasAvailableChapterDetailCache(uint chapterId) =>
        chapterDetailCaches.ContainsKey(chapterId) && GetChapterResponse(chapterId) is { } chapter && !HasEnded(chapter)
        && !chapter.IsInBonusPeriod() && (chapter.bonus == null || chapter.bonus.expireAt > TimeManager.ClientTimeStamp);

    public ChapterStatus GetChapterStatus(uint chapterId) => GetChapterResponse(chapterId) switch
    {
        null => ChapterStatus.Closed,
        var chapter when HasEnded(chapter) || chapter.IslockedAndBonusExpired() => ChapterStatus.Closed,
        var chapter when chapter.IsInBonusPeriod() => ChapterStatus.Available,
        _ => ChapterStatus.RequireForceRefresh,
    };

    public StageStatus GetStageStatus(uint chapterId, Stage stage) => GetChapterResponse(chapterId) switch
    {
        null => StageStatus.BonusClosed,
        { bonus: not null } chapter when stage.isBonus =>
            chapter.IslockedAndBonusExpired() ? StageStatus.ChapterClosed : chapter.IsInBonusPeriod() ? StageStatus.Available : StageStatus.BonusClosed,
        var chapter => HasEnded(chapter) ? StageStatus.ChapterClosed : StageStatus.Available,
    };

    static bool HasEnded(Chapter chapter) => chapter.endAt > 0 && chapter.endAt <= TimeManager.ClientTimeStamp;
}
