using System.Collections;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

public static class ChapterDetails
{
    /// For lists. What this fetches isn't kept: whoever enters a chapter must still see there what is new.
    /// <param name="found">Hears of those chapters whose details could be had.</param>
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
