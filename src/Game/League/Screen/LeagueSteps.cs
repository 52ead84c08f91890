using Quorvin.Scene.MyPage;

namespace Quorvin.Scene;

/// The victories that lead to the promotion game, shown as on the home screen.
public sealed class LeagueSteps : Component
{
    [Layout] readonly Text words = null!;
    [Layout] readonly SceneObject row = null!;
    [Layout] readonly RivalStep step = null!;

    readonly List<RivalStep> steps = [];

    /// <param name="won">The number of victories in the current set.</param>
    public void Show(LeagueMatchStatus status, int won)
    {
        if (status is not { LevelMaster: { } level, SetMaster: { } set }) return;
        int all = level.WinsFrom(0) - 1, missing = level.WinsFrom(set.order) - 1 - won;
        words.Value = missing > 0 ? Localize.I.Format("HomePromotionAhead", missing) : Localize.I.Get("LeagueMatchPromotionNext");
        steps.Fill(Enumerable.Range(0, all).ToArray(), () => step.Object.Copy<RivalStep>(row), (mark, i) => mark.IsWon = i < all - missing);
    }
}
