/*
 * Fills the description from one practice: level, title and reward as text, and the colour and
 * icon of its card group.
 */
namespace Quorvin.SuccessCardGame.UI;

/// The description of the special practice.
public sealed class SpecialPracticeInformation : Component
{
    [Layout] readonly Text rank = null!, practiceTitle = null!, reward = null!;
    [Layout] readonly Shape practiceTitleBase = null!;
    [Layout] readonly Image practiceType = null!;

    public void SetInformation(ISpecialPractice practice)
    {
        rank.Value = $"{practice.Level}";
        practiceTitle.Value = practice.Title;
        // The reward is that of the episode played on winning. The three kinds of tokens are added
        // up to one number, so 2, 3 and 1 are shown as 6.
        var (points, tokens, _) = SuccessScore.Of(practice.WinEpisodeId);
        reward.Value = Localize.I.Format("SuccessPracticeReward", points.Sum, tokens.Power + tokens.Speed + tokens.Technique);
        practiceTitleBase.Fill = SuccessCardResources.GroupColor(practice.CardGroup);
        practiceType.Picture = SuccessCardResources.GetGroupIcon(practice.CardGroup);
    }
}
