/*
 * Lists a girl's abilities for one trust step or for the way between two. Both public methods set
 * the rank and level lines, look up two effects and pass Fill a function that writes one ability.
 * Fill copies the template line for each ability that the girl can gain at all.
 */
using Quorvin.Model.Master;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// The abilities that a girl gains through trust, at one step or between two. Those that never change are left out.
public sealed class TrustRankUpLevelUpPotentialView : Component
{
    /// <summary>
    /// Pairs each localization key with the effect field it reads. The order here is the order on
    /// screen.
    /// </summary>
    static readonly (string Name, Func<TrustEffect, int> Value)[] Abilities =
    [
        ("Meet", effect => effect.meet), ("Power", effect => effect.power), ("Agility", effect => effect.agility), ("Defence", effect => effect.defence),
        ("BallSpeed", effect => effect.ballSpeed), ("Accuracy", effect => effect.accuracy), ("Stamina", effect => effect.stamina),
    ];

    [Layout] readonly TrustGrowthLine rank = null!, level = null!;
    [Layout] readonly SceneObject lines = null!, line = null!;

    /// Shows only the gain from this step.
    public void Show(int profileId, (int Rank, int Level) step)
    {
        rank.Show($"{step.Rank}");
        level.Show($"{step.Level}");
        // The line shows a difference: an ability of 10 before and 14 at this step reads as 4.
        var (effect, before) = (EffectOf(profileId, step), BeforeOf(profileId, step));
        Fill(profileId, (line, value) => line.Show(GetStatusStringFormat(value(effect) - value(before))));
    }

    /// <summary>
    /// Unlike Show, this writes the full values at both ends, not the difference.
    /// </summary>
    public void ShowBeforeAfter(int profileId, (int Rank, int Level) from, (int Rank, int Level) to)
    {
        rank.Show($"{from.Rank}", $"{to.Rank}");
        level.Show($"{from.Level}", $"{to.Level}");
        var (before, after) = (EffectOf(profileId, from), EffectOf(profileId, to));
        Fill(profileId, (line, value) => line.Show(GetStatusStringFormat(value(before)), GetStatusStringFormat(value(before), value(after))));
    }

    void Fill(int profileId, Action<TrustGrowthLine, Func<TrustEffect, int>> show)
    {
        // Removes the lines of the previous call, which would otherwise stay above the new ones.
        lines.DestroyChildren();
        // The girl's maximum effect decides which lines appear, so an ability that is still zero
        // now but grows later is listed.
        var most = Master.TrustEffect.GetMaximumEffect(profileId) ?? new();
        foreach (var (name, value) in Abilities.Where(ability => ability.Value(most) > 0))
        {
            var shown = line.Copy<TrustGrowthLine>(lines);
            shown.Name = Localize.I.Get(name);
            show(shown, value);
        }
    }

    /// <summary>
    /// Step (3, 4) is compared with (3, 3), and (3, 1) with the effect found for the top level of
    /// rank 2. Step (1, 1) has no predecessor and is compared with an empty effect.
    /// </summary>
    static TrustEffect BeforeOf(int profileId, (int Rank, int Level) step) =>
        step == (1, 1) ? new() : step.Level > 1 ? EffectOf(profileId, (step.Rank, step.Level - 1))
            : Master.TrustEffect.GetMaxLevelByRank(profileId, step.Rank - 1) ?? new();

    static TrustEffect EffectOf(int profileId, (int Rank, int Level) step) => Master.CharacterProfile.GetEffect(profileId, step.Rank, step.Level) ?? new();

    static string GetStatusStringFormat(int value) => Localize.I.Format("TrustStatusValueFormat", value);
    /// <summary>
    /// Only the later value is written, coloured if it differs from the earlier one.
    /// </summary>
    static string GetStatusStringFormat(int before, int after) =>
        before == after ? GetStatusStringFormat(after) : Localize.I.Format("TrustStatusValueColoredFormat", after);
}
