/*
 * Shows one crest with its effect, its condition and the number of girls who fulfil it. Init fills
 * the row from the master data, then RefreshConditionView works out the progress, keeps the ids of
 * the counted girls and chooses which of the two buttons is visible. A click passes the crest and
 * those ids to the callback, which the list sets before Init.
 */
namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// A crest that can be earned, with the condition and the progress.
public sealed class EmblemAcquisitionListItem : PoolItem<Model.Master.Emblem>
{
    [Layout] readonly Text titleText = null!, effectText = null!, conditionText = null!, barCountText = null!;
    [Layout] readonly EmblemThumbnail thumbnail = null!;
    [Layout] readonly Marks starRankView = null!;
    [Layout] readonly Gauge barImage = null!;
    [Layout] readonly Button completedButton = null!, notCompletedButton = null!;

    List<int> fulfilledCharacterIds = [];

    public Action<Model.Master.Emblem, List<int>>? OnClickReceiveButton { get; set; }

    /// <summary>
    /// Both values are read at the click, so a reused row sends its current crest.
    /// </summary>
    protected override void OnCreated() => completedButton.OnOneClick(() => OnClickReceiveButton?.Invoke(ItemData, fulfilledCharacterIds));

    public override void Init(Model.Master.Emblem data)
    {
        base.Init(data);
        titleText.Value = data.title;
        thumbnail.Set(data);
        (starRankView.Count, starRankView.Value) = (Manager.Master.Emblem.GetByGroupId(data.groupId).Max(emblem => emblem.rank), data.rank);
        effectText.Value = data.Skill?.description ?? "";
        RefreshConditionView(data.Condition);
    }

    void RefreshConditionView(Model.Master.EmblemCondition? condition)
    {
        // Without a condition the requirement is 0: the bar is full, the count reads 0/0 and the
        // crest can be received.
        int required = condition?.requireCharacterCount ?? 0;
        List<Character> fulfilled = condition?.FulfilledCharacters ?? [];
        fulfilledCharacterIds = condition?.CountedCharacterIds ?? [];
        conditionText.Value = condition == null ? "" : Describe(condition);
        // With 2 of 4 girls the bar stands at 0.5. A requirement below 1 counts as full, which
        // also avoids dividing by zero.
        barImage.Value = required < 1 ? 1 : (float)fulfilled.Count / required;
        barCountText.Value = $"{fulfilled.Count}/{required}";
        (completedButton.Object.Active, notCompletedButton.Object.Active) = (fulfilled.Count >= required, fulfilled.Count < required);
    }

    static string Describe(Model.Master.EmblemCondition condition)
    {
        var skill = condition.RequiredSkill;
        string kind = Localize.I.Get(Manager.Master.CharacterSkill.IsInborn(skill) ? "PassiveSkill" : "Skill");
        // The level is mentioned only from 2 upwards.
        return condition.requireSkillLevel < 2
            ? Localize.I.Format("OrderFormationEmblemConditionRequired", kind, skill?.title, condition.requireCharacterCount)
            : Localize.I.Format("OrderFormationEmblemConditionRequiredWithLevel", kind, skill?.title, condition.requireSkillLevel,
                condition.requireCharacterCount);
    }
}
