namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Game;
using Quorvin.Scene.OrderFormation.UI;

/// A chance whose figure is only seen while an order changes it clearly, or by who wants all numbers.
public sealed class QuietChance : Component
{
    [Layout] readonly ScoreWithArrow chance = null!;

    /// What comes and goes with it.
    [Layout] readonly SceneObject seen = null!;

    /// What changes less shows in the grid. In percent.
    [Layout] readonly int least = 3;

    bool isNews;

    protected override void OnCreated() => Watch(() => isNews || Preference.ShowsNumbers, on => seen.Active = on);

    /// <param name="before">In percent, as the next one.</param>
    /// <param name="isGood">More is better.</param>
    /// <param name="isNews">It is to be seen even if nothing changes it.</param>
    public void Set(int before, int after, bool isGood, bool isNews = false)
    {
        this.isNews = isNews || Math.Abs(after - before) >= least;
        chance.Set(before, after, isGood);
    }
}
