/*
 * Shows a suitability mark for each position that applies to a girl. The overload for a character
 * decides whether the fielder group, the pitcher group or both apply, and passes null for a group
 * that doesn't. The other overload can be called directly with such groups, but leaves Model as it
 * was.
 */
namespace Quorvin.Scene;

/// How well a girl plays each position. Positions that she can't play are hidden.
public sealed class DefenseSuitabilityDetail : Component
{
    [Layout] readonly SuitabilityMark
        catcher = null!, first = null!, second = null!, third = null!, shortstop = null!, left = null!, center = null!, right = null!,
        starter = null!, relief = null!, stopper = null!;

    public ICharacter? Model { get; private set; }

    public void Set(ICharacter charaModel)
    {
        Model = charaModel;
        bool two = charaModel.Rarity == RarityEnum.UR;
        // A UR shows both groups, others only that of their role. A missing status becomes a new
        // suitability object, since null would hide the whole group.
        Set(two || !charaModel.IsPitcher() ? charaModel.FielderStatus?.suitability ?? new() : null,
            two || charaModel.IsPitcher() ? charaModel.PitcherStatus?.suitability ?? new() : null);
    }

    public void Set(FielderSuitability? fields, PitcherSuitability? pitches)
    {
        Show(catcher, fields?.catcher);
        Show(first, fields?.first);
        Show(second, fields?.second);
        Show(third, fields?.third);
        Show(shortstop, fields?.shortstop);
        Show(left, fields?.left);
        Show(center, fields?.center);
        Show(right, fields?.right);
        Show(starter, pitches?.starter);
        Show(relief, pitches?.relief);
        Show(stopper, pitches?.stopper);
    }

    // The parent object of each mark names the position.
    static void Show(SuitabilityMark mark, int? suitability)
    {
        mark.Object.Parent!.Active = suitability != null;
        // The 0 that replaces null isn't seen, because the parent has just been switched off.
        mark.Suitability = (PositionSuitabilityEnum)(suitability ?? 0);
    }
}
