/*
 * Moves the same seven parts between two fixed layouts; each public method sets all positions and
 * the scale of the evaluation icon, so they can be called in any order.
 */
using System.Numerics;

namespace Quorvin.Scene;

/// Puts the parts of a team-skill display where a line-up is made, or where one girl takes another's place.
public sealed class TeamSkillObjectPositions : Component
{
    const float SmallEvaluation = 0.65f;

    [Layout] readonly Rect levelupAfter = null!, arrow = null!, evaluationicon = null!, teamskillIcon = null!;
    [Layout] readonly Rect teamSkillIconManipulateArea = null!, teamskillArrowButtonRight = null!, teamskillArrowButtonLeft = null!;

    public void SetForOrderComposition() =>
        Place(1, new(-390, -268), new(-450, -262), new(-392, -192), new(58, -234.2f), new(206, 66), new(226, -233), new(-98, -233));

    public void SetForOrderReplacement() =>
        Place(SmallEvaluation, new(-170, -46), new(-234, -38), new(-178, 10), new(66, -2), new(214, 298), new(236, 0), new(-92, 0));

    /// <summary>
    /// Places belong to parts by index alone: the fourth, such as (58, -234.2), goes to
    /// teamskillIcon. With fewer than seven, the loop would fail after moving some parts.
    /// </summary>
    void Place(float evaluationScale, params ReadOnlySpan<Vector2> places)
    {
        Rect[] parts = [levelupAfter, arrow, evaluationicon, teamskillIcon, teamSkillIconManipulateArea, teamskillArrowButtonRight, teamskillArrowButtonLeft];
        for (int i = 0; i < parts.Length; i++) parts[i].Position = places[i];
        evaluationicon.Scale = new(evaluationScale);
    }
}
