using System.Collections;

namespace Quorvin.Scene.Stair;

/// Celebrates the new stars of a chapter.
public sealed class DisplayClearStars(Context context, uint chapterId, uint clearStars, float delay) : IOperatable
{
    public IEnumerator Play()
    {
        using (new PreventInputScene(context.ownerScene)) yield return Wait.Seconds(delay);
        var celebration = StairClearStarDialog.Ask(new((Model.OrivelleStairs.ClearStarFlags)clearStars));
        yield return new DeleteClearStarsOnly(context, chapterId).Play();
        yield return celebration;
    }
}
