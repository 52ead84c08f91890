using System.Collections;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

public static class ChapterDetails
{
    /// For lists. The details aren't cached, because a player who opens the chapter later still has to see its news.
    /// <param name="found">Receives the chapters whose details could be loaded.</param>
    public static IEnumerator Fetch(ApiCache cache, IEnumerable<uint> chapterIds, Action<Dictionary<uint, ChapterDetail>> found)
    {
        var known = new Dictionary<uint, ChapterDetail>();
        var missing = new List<uint>();
        foreach (uint id in chapterIds.Distinct())
            if (cache.chapterDetailCaches.TryGetValue(id, out var detail)) known[id] = detail;
            else if (id != 0) missing.Add(id);
        if (missing.Count > 0)
        {
            var task = new StairChapterDetailBulkTask(missing);
            yield return NetworkManager.I.RequestSerialAsync(new(task)
            {
                OnError = error => Log.Warning($"[ChapterDetails] {error.Code} : {error.errorMessage}"),
            });
            foreach (var chapter in task.Response?.chapters ?? [])
                if (chapter.details != null) known[chapter.chapterId] = chapter.details;
        }
        found(known);
    }
}
