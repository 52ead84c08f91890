/*
 * Fills one mark per position from the fielding and pitching suitabilities, and shows the group
 * that fits the character. Set decides on the groups, and Show applies that to each mark.
 */
using Quorvin.GUI;
using Quorvin.Model;

namespace Quorvin.Scene;

/// How well somebody plays every position. What she has nothing to do with stays away.
public sealed class DefenseSuitabilityDetail : Component
{
    [Layout] readonly SuitabilityMark
        catcher = null!, first = null!, second = null!, third = null!, shortstop = null!, left = null!, center = null!, right = null!,
        starter = null!, relief = null!, stopper = null!;

    public ICharacter? Model { get; private set; }

    public void Set(ICharacter charaModel)
    {
        Model = charaModel;
        // UR characters show both groups. Below that, a pitcher shows only starter, relief and
        // stopper, and anyone else only the fielding positions.
        bool two = charaModel.Rarity == RarityEnum.UR;
        var (fields, pitches) = (charaModel.FielderStatus?.suitability, charaModel.PitcherStatus?.suitability);
        bool isFielder = two || !charaModel.IsPitcher();
        Show(catcher, fields?.catcher, isFielder);
        Show(first, fields?.first, isFielder);
        Show(second, fields?.second, isFielder);
        Show(third, fields?.third, isFielder);
        Show(shortstop, fields?.shortstop, isFielder);
        Show(left, fields?.left, isFielder);
        Show(center, fields?.center, isFielder);
        Show(right, fields?.right, isFielder);
        bool isPitcher = two || charaModel.IsPitcher();
        Show(starter, pitches?.starter, isPitcher);
        Show(relief, pitches?.relief, isPitcher);
        Show(stopper, pitches?.stopper, isPitcher);
    }

    // Each mark stands in a place that names the position.
    static void Show(SuitabilityMark mark, int? suitability, bool visible)
    {
        // The parent is switched, not the mark, so that the position's name disappears with it.
        // Every mark therefore needs a parent of its own.
        mark.Object.Parent!.Active = visible;
        // A missing status gives 0, which is written even to hidden marks.
        mark.Suitability = (PositionSuitabilityEnum)(suitability ?? 0);
    }
}
