/*
 * Shows one learned skill in the dialog for choosing, and blocks it with an explanation if the
 * link can't take it. Set decides this once, and a tap passes the item itself to the callback it
 * was given.
 */
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog;

/// A skill that the card could borrow, or the reason why it can't.
public sealed class SelectSkillItemForLink : Component
{
    Action<SelectSkillItemForLink>? select;

    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly SceneObject reason = null!, onSelectedFrame = null!;
    [Layout] readonly Text reasonText = null!;
    [Layout] readonly Button selectButton = null!;

    public Skill SkillOnDisplay { get; private set; } = null!;

    /// <summary>
    /// Registered once and reads the field at each tap, so the callback may arrive later through
    /// Set.
    /// </summary>
    protected override void OnCreated() => selectButton.OnClick(() => select?.Invoke(this));

    public void Set(Model.Skill held, MemorialLink link, Action<SelectSkillItemForLink> onSelect)
    {
        var skill = held.SkillMaster!;
        (SkillOnDisplay, select) = (skill, onSelect);
        skillTitle.SetSkill(skill);
        SetSelectState(false);
        // The first reason that applies wins: already in use, then inactive, then rarity. Only a
        // link without a photo names a level that would help.
        string? whyNot = skill.id == link.value1 || skill.id == link.value2 ? Localize.I.Get("MemorialLinkSkillInUse")
            : !held.active ? Localize.I.Get("MemorialLinkSkillRests")
            : link.CheckRarityCanBeSet(skill.rarity) ? null
            : link.IsPhotoLink ? Localize.I.Get("MemorialLinkSkillTooRare")
            : Localize.I.Format("MemorialLinkSkillNeedsLevel", FirstLevelFor(skill));
        (reason.Active, selectButton.Interactable, reasonText.Value) = (whyNot != null, whyNot == null, whyNot ?? "");
        skillTitle.SetMask(whyNot != null);
    }

    public void SetSelectState(bool on) => onSelectedFrame.Active = on;

    /// <summary>
    /// Entry 0 belongs to level 1, hence the 1 added: a rarity first listed in entry 2 needs level
    /// 3. An empty list admits every rarity.
    /// </summary>
    static int FirstLevelFor(Skill skill) =>
        1 + SharedConstants.I.memorialLink.inheritAbility.skills.FindIndex(level => level.rarityList.Length == 0 || level.rarityList.Contains(skill.rarity));
}
