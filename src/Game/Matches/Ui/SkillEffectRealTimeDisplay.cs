/*
 * Lists the chances that a player's skills change at the moment, in the order of
 * SkillEffectForDisplay.All. Plates are kept in items and reused by later calls, so copies are
 * only made when more effects are shown than before.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// The current effects of her skills.
public sealed class SkillEffectRealTimeDisplay : Component
{
    [Layout] readonly SceneObject originEffectItem = null!, effectBase = null!, emptyMessage = null!;
    [Layout] readonly ScrollView scrollRect = null!;

    readonly List<SkillEffectItem> items = [];

    protected override void OnEnabled() => scrollRect.NormalizedPosition = new(0, 1);

    public void ShowSkillEffect(PlayerBase player)
    {
        var effects = !player.ActiveForSkill ? [] : SkillEffectForDisplay.All.Select(effect => (Effect: effect, Value: effect.ValueFor(player)))
            .Where(shown => shown.Effect.GetEffectIntensity(shown.Value) != SkillEffectIntensity.None).ToArray();
        while (items.Count < effects.Length) items.Add(originEffectItem.Copy<SkillEffectItem>(effectBase));
        // With 5 plates and 2 effects, the first two are refilled and the other three hidden. Show
        // activates a plate again when it is needed.
        for (int i = 0; i < items.Count; i++)
            if (i < effects.Length) items[i].Show(effects[i].Effect, effects[i].Value, player.opponent);
            else items[i].Object.Active = false;
        emptyMessage.Active = effects.Length == 0;
        scrollRect.NormalizedPosition = new(0, 1);
    }
}
