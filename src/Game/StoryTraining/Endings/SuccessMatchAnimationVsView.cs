using System.Collections;
using Quorvin.Match.Animation;
using Quorvin.Success.Data;
using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// Both schools before the match of a section. A tap or three seconds lead on, once.
public sealed class SuccessMatchAnimationVsView : BaseVsView
{
    const float DisplayLimitTime = 3;

    [Layout] readonly Button skipButton = null!;

    Action? onFinish;

    protected override void OnCreated() => skipButton.OnOneClick(Finish);

    public void InitializeVsView(StorySession session, SuccessMatch match, Action finished)
    {
        onFinish = finished;
        SetSchoolName(Player.User.User?.FullSchoolName ?? "", match.FullSchoolName);
        SetTeamLevel(Player.User.User?.youthRank ?? 0, 0);
        SetTeamGradeScore(session.TeamGradeScore, 0);
        SetCaptains(Player.SuccessOrder.GetOrderByStoryId(session.Story.storyId)?.Characters.FirstOrDefault()?.Character, Master.Character.Get(match.characterId)?.CreateCharacter(1));
    }

    public void SetDisplayTime() => Run(FinishSoon());

    IEnumerator FinishSoon()
    {
        yield return Wait.Seconds(DisplayLimitTime);
        Finish();
    }

    void Finish()
    {
        var finished = onFinish;
        onFinish = null;
        finished?.Invoke();
    }
}
