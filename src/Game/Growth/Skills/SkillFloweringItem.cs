/*
 * Shows one level of a talent as reached, payable with stones, payable with gems, or out of reach.
 * SetSkill adds up the price from the current level, compares it with what the player owns and
 * chooses what a tap does. The button's handler is registered once and runs whatever action
 * SetSkill stored last.
 */
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A level of a talent: reached, or with its price.
public sealed class SkillFloweringItem : Component
{
    [Layout] readonly Text level = null!, smallPoints = null!, mediumPoints = null!, largePoints = null!, gems = null!;
    [Layout] readonly SceneObject price = null!, reached = null!, withStones = null!, withGems = null!, missing = null!;
    [Layout] readonly Button buttonExecute = null!;

    Action? onExecute;

    protected override void OnCreated() => buttonExecute.OnOneClick(() => onExecute?.Invoke());

    /// The price includes all levels in between. If the player has too little, a tap explains where to find more.
    public void SetSkill(Skill current, Skill skill, Action onExecute)
    {
        level.Value = $"{skill.level}";
        var levels = SkillPrice.Levels(current, skill.level);
        // Without user data, a fresh SkillPoints object stands for what the player has.
        var (need, have) = (SkillPrice.GetAccumulatedSkillPoints(levels), Player.User.User?.skillPoints ?? new());
        ShowPrice(smallPoints, need.small, need.small <= have.small);
        ShowPrice(mediumPoints, need.medium, need.medium <= have.medium);
        ShowPrice(largePoints, need.large, need.large <= have.large);
        int stars = SkillPrice.GetAccumulatedStars(levels);
        gems.Value = $"{stars:N0}";
        // No levels left to buy means that this level is reached, which also disables the button
        // further down.
        bool isReached = levels.Count == 0, isAffordable = SkillPrice.IsAffordable(need, stars);
        // Stones go before gems: the gem sign appears only when the price is affordable but the
        // stones aren't enough.
        withStones.Active = SkillPrice.IsRequiredPoints(have, need);
        (withGems.Active, missing.Active) = (isAffordable && !withStones.Active, !isAffordable);
        (price.Active, reached.Active, buttonExecute.Interactable) = (!isReached, isReached, !isReached);
        // If several sizes are short, the smallest one wins: with small and large missing, the tap
        // leads to small. Large is also the result when none is short, but only the unaffordable
        // case uses the value.
        var lacking = need.small > have.small ? PointResourceType.SoulStoneSmall
            : need.medium > have.medium ? PointResourceType.SoulStoneMedium : PointResourceType.SoulStoneLarge;
        this.onExecute = isAffordable ? onExecute : () => Look(lacking);
    }

    static void Look(PointResourceType stone)
    {
        // Without a matching row in the master data, the tap does nothing.
        if (Master.PointResource.FirstOrDefault(row => row.EnumType == stone) is { } wanted) ItemObtainingRouteDialog.Look(wanted.type, wanted.id);
    }

    /// <summary>
    /// A size that isn't part of the price is hidden, since its amount is 0.
    /// </summary>
    static void ShowPrice(Text points, int amount, bool isEnough)
    {
        (points.Object.Active, points.Value) = (amount > 0, $"×{amount}");
        points.Color = Theme.Color(isEnough ? "ink.text" : "danger.text");
    }
}
