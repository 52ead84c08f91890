using System.Collections;
using Quorvin.Match.Animation;
using Quorvin.Model.Enum;
using Quorvin.Success.Data;

namespace Quorvin.Success;

/// Both schools before the match of a section. A tap or three seconds lead on, once.
public sealed class SuccessMatchAnimationVsView : BaseVsView
{
    const float DisplayLimitTime = 3;

    [Layout] readonly Button skipButton = null!;
    [Layout] readonly SuccessMatchPlayBallButton playBall = null!;
    [Layout] readonly SuccessMatchWeatherForecaster forecast = null!;
    [Layout] readonly SuccessMatchConditionDisplay form = null!;

    Action? onFinish;

    protected override void OnCreated()
    {
        skipButton.OnOneClick(Finish);
        playBall.PlayBallButton.OnOneClick(Finish);
    }

    public void InitializeVsView(StorySession session, SuccessMatch match, Action finished)
    {
        onFinish = finished;
        SetSchoolName(Player.User.User?.FullSchoolName ?? "", match.FullSchoolName);
        SetTeamLevel(Player.User.User?.youthRank ?? 0, 0);
        SetTeamGradeScore(session.TeamGradeScore, 0);
        var captain = Player.SuccessOrder.GetOrderByStoryId(session.Story.storyId)?.Characters.FirstOrDefault()?.Character;
        forecast.SetWeather(StoryLook.Of(session.Story.imageId).Weather);
        form.SetCondition(captain == null ? Condition.None : (Condition)captain.Condition);
        var rival = Master.Character.Get(match.characterId)?.CreateCharacter(1);
        rival?.uniform = match.uniform;
        SetCaptains(captain, rival);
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
