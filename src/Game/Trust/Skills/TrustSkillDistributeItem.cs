/*
 * Holds one skill category with its points, and draws the matching skill, level and buttons. That
 * pair is the state from which the skill and the maximum are looked up. Plus and minus change the
 * points here and then call OnDistribute, while maximize and select leave the decision to the
 * owner. Attach and SetEmpty do not redraw, so the owner must call Refresh after them.
 */
using Quorvin.Model.Master;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// A place for a skill of the trust board, with its points.
public sealed class TrustSkillDistributeItem : Component
{
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly Text levelText = null!, skillDescription = null!;
    [Layout] readonly Marks levelMarks = null!;
    [Layout] readonly SceneObject skillSetObject = null!, skillNotSetObject = null!;
    [Layout] readonly Button plusButton = null!, minusButton = null!, maximizeButton = null!;
    [Layout] readonly Button? selectButton = null;

    /// <summary>
    /// Changes only together with SkillPoint, in Attach. Both are 0 for an empty place.
    /// </summary>
    public int SkillCategoryId { get; private set; }
    public int SkillPoint { get; private set; }

    /// <summary>
    /// The points serve as the level, so one point more finds the skill of the next level in the
    /// same category.
    /// </summary>
    public TrustNodeSkill? DistributedSkill => Master.TrustNodeSkill.Get(SkillCategoryId, SkillPoint);
    /// <summary>
    /// Becomes 0 when no skill is found, and Put then clamps to 0.
    /// </summary>
    public int MaximumPoint => Master.TrustNodeSkill.GetMaximumSkill(SkillCategoryId)?.categoryLevel ?? 0;

    public Action? OnSelect { get; set; }
    public Action? OnDistribute { get; set; }
    public Action? OnMaximize { get; set; }

    protected override void OnCreated()
    {
        // A layout may lack this button. The callbacks are read at the click, so the owner can set
        // them later.
        selectButton?.OnOneClick(() => OnSelect?.Invoke());
        maximizeButton.OnOneClick(() => OnMaximize?.Invoke());
        // Accepts every click, even in quick succession.
        plusButton.OnClick(() => Put(SkillPoint + 1));
        minusButton.OnClick(() => Put(SkillPoint - 1));
    }

    void Put(int point)
    {
        // Taking the last point away also clears the category in Attach, so plus stays closed
        // until a skill is attached again.
        Attach(SkillCategoryId, Math.Clamp(point, 0, MaximumPoint));
        OnDistribute?.Invoke();
    }

    /// Without points there is no skill.
    public void Attach(int categoryId, int point) => (SkillCategoryId, SkillPoint) = point > 0 ? (categoryId, point) : (0, 0);

    public void Attach(TrustNodeSkill skill) => Attach(skill.trustNodeSkillCategoryId, skill.categoryLevel);

    public void SetEmpty() => Attach(0, 0);

    /// <summary>
    /// The caller decides on the points, but plus and maximize also need a skill, because an empty
    /// place has no category to raise.
    /// </summary>
    public void Refresh(bool plusEnable, bool minusEnable)
    {
        var skill = DistributedSkill?.SkillMaster;
        skillTitle.SetSkill(skill);
        (levelMarks.Count, levelMarks.Value) = (MaximumPoint, SkillPoint);
        levelText.Value = Localize.I.Format("TrustNodeSkillDistributeLevel", SkillPoint, MaximumPoint);
        skillDescription.Value = string.IsNullOrEmpty(skill?.description) ? Localize.I.Get("TrustNodeNotSkillSelected") : skill.description;
        (skillSetObject.Active, skillNotSetObject.Active) = (skill != null, skill == null);
        (plusButton.Interactable, maximizeButton.Interactable, minusButton.Interactable) =
            (plusEnable && skill != null, plusEnable && skill != null, minusEnable);
    }
}
