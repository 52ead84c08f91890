/*
 * Collects the newly unlocked chapters, waits for the delay with input blocked, and then
 * celebrates the stars while their record is deleted. The context must already hold the chapter's
 * response and its current detail.
 */
using System.Collections;

namespace Quorvin.Scene.Stair;

/// Celebrates the new stars of a chapter, together with the chapters that they have unlocked.
public sealed class DisplayClearStars(Context context, uint chapterId, uint clearStars, float delay) : IOperatable
{
    public UnlockChapters? Opened { get; set; }

    public IEnumerator Play()
    {
        StairMatchChapterBonusListDialog.Argument? chapters = null;
        if (Opened != null) yield return Opened.Take(found => chapters = found);
        using (new PreventInputScene(context.ownerScene)) yield return Wait.Seconds(delay);
        var celebration = StairClearStarDialog.Ask(new((Model.OrivelleStairs.ClearStarFlags)clearStars,
            context.apiCache.GetChapterResponse(chapterId)!, context.currentChapterDetail!, chapters));
        // The celebration is awaited after this request, so the next operation starts only when
        // both have ended.
        yield return new DeleteClearStarsOnly(context, chapterId).Play();
        yield return celebration;
    }
}
