/*
 * Builds a strip with one copied element per step of a mission and slides it to a chosen element.
 * SetMissionReward has to run first, as it fills the list, which keeps the order of the steps, and
 * the map from a step's target value to its element. Lookups by value go through the map, so a
 * number that isn't exactly a step's target finds no element, and neither scrolling nor the stamp
 * animation happens.
 */
namespace Quorvin.GUI;

/// The rewards for each rank of the team, side by side. Those that were reached are stamped.
public sealed class RankupReward : Component
{
    const float SlideSeconds = 0.3f;

    [Layout] readonly RankupRewardElement element = null!;
    [Layout] readonly Rect fixElementPosition = null!, scrollViewContentRoot = null!, rewardElementMask = null!;
    [Layout] readonly ScrollView scrollRect = null!;

    readonly List<RankupRewardElement> rewardElements = [];
    readonly Dictionary<int, RankupRewardElement> teamEvaluationToRewardElementMap = [];

    public void SetMissionReward(Mission mission, int pressedStampTargetValue)
    {
        scrollViewContentRoot.Object.DestroyChildren();
        rewardElements.Clear();
        teamEvaluationToRewardElementMap.Clear();
        // Steps are cut off above the points where the highest rank begins. TakeWhile ends at the
        // first step beyond that, so the steps have to come in ascending order.
        int highest = TeamEvaluation.ConvertTeamEvaluateEnumToPoint(TeamEvaluation.MaxRank());
        foreach (var step in mission.GetMissionSteps().TakeWhile(step => step.TargetValue <= highest))
        {
            var made = element.Object.Copy<RankupRewardElement>(scrollViewContentRoot.Object);
            made.SetMissionStep(step);
            rewardElements.Add(made);
            teamEvaluationToRewardElementMap[step.TargetValue] = made;
        }
        SetStampPressedToTarget(pressedStampTargetValue);
        if (rewardElements.Exists(held => held.IsStampPressed)) FocusSliderToTopStampPressed();
        else scrollRect.NormalizedPosition = default;
    }

    public void SetStampPressedToTarget(int targetValue)
    {
        foreach (var (target, held) in teamEvaluationToRewardElementMap) held.SetStampPressed(targetValue >= target);
    }

    public RankupRewardElement? GetRewardElement(int teamEvaluation) => teamEvaluationToRewardElementMap.GetValueOrDefault(teamEvaluation);

    /// Scrolls to a position, as far as the strip allows.
    public void SetSliderPosition(RankupRewardElement element)
    {
        // The screen positions below are only right once the layout has placed freshly copied
        // elements. A tween or a swipe that is still running would pull against the new move.
        World.Arranger.Rebuild(scrollViewContentRoot.Object);
        scrollViewContentRoot.Object.KillTweens();
        scrollRect.StopMovement();
        float way = fixElementPosition.ScreenPosition.X - element.Rect.ScreenPosition.X;
        // With content 1000 wide and a mask of 400, spare is 600 and X stays between -600 and 0.
        // Content narrower than the mask gives 0; a negative spare would make Clamp throw, as its
        // minimum would exceed its maximum.
        float spare = Math.Max(0, scrollViewContentRoot.Width - rewardElementMask.Width);
        scrollViewContentRoot.MoveTo(scrollViewContentRoot.Position with { X = Math.Clamp(scrollViewContentRoot.Position.X + way, -spare, 0) }, SlideSeconds);
    }

    public void SetSliderPosition(int targetValue)
    {
        if (GetRewardElement(targetValue) is { } found) SetSliderPosition(found);
    }

    public void FocusSliderToTopStampPressed()
    {
        // The last stamped element is the highest one only because the list keeps the ascending
        // order of the steps.
        if (rewardElements.FindLast(held => held.IsStampPressed) is { } top) SetSliderPosition(top);
    }

    public void PlayStampAnimation(int teamEvaluation) => GetRewardElement(teamEvaluation)?.PlayStampAnimation();
}
