namespace Quorvin.Scene;

/// The wins that lead to the promotion game, told and drawn as at home.
public sealed class LeagueSteps : Component
{
    [Layout] readonly Text words = null!;
    [Layout] readonly SceneObject row = null!;
    [Layout] readonly Shape step = null!;

    readonly List<Shape> steps = [];

    /// <param name="won">In the present set.</param>
    public void Show(LeagueMatchStatus status, int won)
    {
        if (status is not { LevelMaster: { } level, SetMaster: { } set }) return;
        int all = level.WinsFrom(0) - 1, missing = level.WinsFrom(set.order) - 1 - won;
        words.Value = missing > 0 ? Localize.I.Format("HomePromotionAhead", "", missing) : Localize.I.Get("LeagueMatchPromotionNext");
        steps.Fill(Enumerable.Range(0, all).ToArray(), () => step.Object.Copy<Shape>(row), (shape, i) => shape.Fill = Theme.Colour(i < all - missing ? "accent.500" : "ink.navyDeep"));
    }
}
