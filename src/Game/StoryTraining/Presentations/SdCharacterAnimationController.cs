using Quorvin.Match;

namespace Quorvin.SuccessCardGame.UI;

/// Small figures that practice.
public sealed class SdCharacterAnimationController : SuccessCardAnimationController
{
    [Layout] readonly DressedFigure[] figures = [];
    [Layout] readonly CardScoreAnimationController? score;

    /// <param name="profileIds">Girls without a place are left out.</param>
    public void SetCharacterHeads(IReadOnlyList<int> profileIds)
    {
        for (int i = 0; i < figures.Length; i++)
            if (i < profileIds.Count) figures[i].SetImage(profileIds[i], mirrored: false);
            else figures[i].Object.Active = false;
    }

    /// Shows the gain from the practice.
    public void ShowGain(SuccessCardScore gain) => score?.SetAllScoreTextsToSameValue(gain);
}
