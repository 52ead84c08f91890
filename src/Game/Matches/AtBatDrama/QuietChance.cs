namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Game;
using Quorvin.Scene.OrderFormation.UI;

/// A chance whose figure is only seen while an order changes it clearly, or by who wants all numbers.
public sealed class QuietChance : Component
{
    const int Least = 3; // what changes less shows in the grid

    [Layout] readonly ScoreWithArrow chance = null!;

    /// What comes and goes with it.
    [Layout] readonly SceneObject seen = null!;

    bool isChanged;

    protected override void OnCreated() => Watch(() => isChanged || Preference.ShowsNumbers, on => seen.Active = on);

    /// <param name="before">In percent, as the next one.</param>
    /// <param name="isGood">More is better.</param>
    public void Set(int before, int after, bool isGood)
    {
        isChanged = Math.Abs(after - before) >= Least;
        chance.Set(before, after, isGood);
    }
}
