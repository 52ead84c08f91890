/*
 * Shows one girl's card with her level or experience and a line for each other gain. Show has to
 * run before Arrive, because it chooses the range to count through and the words around the
 * number, which Arrive then animates. GainsOf compares the girl as she was before the drill with
 * the new values in the effect to word the remaining gains.
 */
using Quorvin.Model.Constants;

namespace Quorvin.Scene.Drill;

/// A member's gains from a drill: her new level and everything else that has grown. A tap shows the details.
public sealed class DrillResultItem : Component
{
    [Layout] readonly CharacterListItem characterImage = null!;
    [Layout] readonly Text fullName = null!, levelText = null!;
    [Layout] readonly SceneObject gainOrigin = null!, gainBase = null!;
    [Layout] readonly Button detailButton = null!;

    readonly List<Row> gains = [];
    Action? onClickDetail;
    Func<int, string> wordsFor = _ => "";
    /// <summary>
    /// Both ends of the count: two levels if she has gone up, otherwise 0 and the experience
    /// gained.
    /// </summary>
    int before, after;

    protected override void OnCreated() => detailButton.OnOneClick(() => onClickDetail?.Invoke());

    public void Show(DrillEffect drillEffect, Action onClickDetail)
    {
        this.onClickDetail = onClickDetail;
        if (drillEffect.UserCharacter is not { } girl) return;
        characterImage.SetCharacter(girl, skinOn: true);
        fullName.Value = girl.ProfileMaster?.FullName ?? "";
        // Her own experience is still that from before the drill, so the sum of the gains is added
        // to find the level she reaches.
        int exp = drillEffect.Effects.OfType<DrillEffectExp>().Sum(gain => gain.AddedExp), level = girl.GetLevelFromTotalExp(girl.exp + exp);
        (before, after) = level > girl.level ? (girl.level, level) : (0, exp);
        // Going from level 10 to 12 counts "Lv 10 → 12" upwards; 300 experience without a new
        // level counts from 0 to 300; without any experience the text stays "Lv 10", whatever
        // number comes in.
        wordsFor = level > girl.level ? now => $"Lv {girl.level} → {now}"
            : exp > 0 ? now => Localize.I.Format("DrillGainExperience", now) : _ => $"Lv {girl.level}";
        // Shows the final text at once, so the card is also right without Arrive.
        levelText.Value = wordsFor(after);
        gains.Fill([.. GainsOf(drillEffect, girl)], () => gainOrigin.Copy<Row>(gainBase), (row, words) => row.Object.InChildren<Text>()!.Value = words);
    }

    /// The cards jump up one after another and count up the gains.
    public void Arrive(int place)
    {
        Rect.Pop(place);
        // Goes back to the start value, which stays visible until the delayed count begins. The
        // card at place 2 waits for three stagger steps.
        levelText.Value = wordsFor(before);
        Tweens.Number(before, after, Theme.Seconds("countUp.duration"), now => levelText.Value = wordsFor((int)MathF.Round(now)), levelText)
            .Delay(Theme.Seconds("reward.stagger") * (place + 1));
    }

    static IEnumerable<string> GainsOf(DrillEffect result, Model.Character girl)
    {
        var types = SharedConstants.I.statusType;
        foreach (var gain in result.Effects.OfType<DrillEffectStatusEffort>().Where(gain => StatusEffort.CheckPlusEffect(girl.StatusEffort, gain)))
        {
            // The effect holds the new total, so the old value is taken off: 120 after 100 gives
            // "+20".
            int before = girl.StatusEffort?.GetValueByEffectType(DrillEffectUtility.StatusEffortType(gain.StatusType)) ?? 0;
            yield return $"{types.GetName(gain.StatusType)} +{gain.AfterValue - before}";
        }
        foreach (var gain in result.Effects.OfType<DrillEffectPotential>())
            yield return $"{types.GetName(gain.StatusType)} {girl.Potential.RankOf(gain.StatusType)}→{new PotentialRank(gain.AfterValue)}";
        if (result.Effects.Exists(gain => gain is DrillEffectInbornSkill)) yield return Localize.I.Get("DrillGainTalent");
        // A drill can bring an ordinary and an original skill together, but they share one line.
        if (result.SkillEffects != null || result.OriginalSkillEffects != null) yield return Localize.I.Get("DrillGainSkill");
    }
}
