using System.Collections;
using Quorvin.Match.Animation;
using Quorvin.Success.Data;
using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// Both schools before the match of a section, then the match. A tap or three seconds start it; its end or two more taps lead on.
public sealed class SuccessMatchAnimationVsView : BaseVsView
{
    const float DisplayLimitTime = 3;

    [Layout] readonly Button skipButton = null!, playBall = null!;
    [Layout] readonly SceneObject meeting = null!;
    [Layout] readonly SuccessMatchWeatherForecaster forecast = null!;
    [Layout] readonly SuccessMatchInnings innings = null!;

    Action? onFinish;

    /// The course of the match, also used when it is skipped.
    public InningRuns? Runs { get; private set; }

    protected override void OnCreated()
    {
        skipButton.OnOneClick(LeadOn);
        playBall.OnOneClick(LeadOn);
    }

    /// <param name="win">The result of the match.</param>
    /// <param name="before">The team's values before the match.</param>
    public void InitializeVsView(StorySession session, SuccessMatch match, bool win, SuccessBondsEvidence before, Action finished)
    {
        onFinish = finished;
        var (own, other) = match.TeamNames;
        SetSchoolName(own, other);
        var rival = Master.Character.Get(match.characterId)?.CreateCharacter(1);
        rival?.uniform = match.uniform;
        // When the club plays against itself, one of the nine is captain of the other side.
        var team = Player.SuccessOrder.GetOrderByStoryId(session.Story.storyId)?.Characters.ConvertAll(place => place.Character)
            .FindAll(girl => girl == null || girl.CharacterProfileId != rival?.CharacterProfileId) ?? [];
        forecast.SetWeather(StoryLook.Of(session.Story.imageId).Now(match: true).Weather);
        SetCaptains(team.FirstOrDefault(), rival);
        Runs = innings.Show(match, win, team, session.TeamGradeScore, before);
    }

    public void SetDisplayTime() => After(DisplayLimitTime, () =>
    {
        if (meeting.Active) LeadOn();
    });

    void LeadOn()
    {
        if (meeting.Active) Run(PlayBall());
        else if (!innings.TryHurry()) Finish();
    }

    IEnumerator PlayBall()
    {
        (meeting.Active, playBall.Object.Active, innings.Object.Active) = (false, false, true);
        yield return innings.Play();
        Finish();
    }

    void Finish()
    {
        var finished = onFinish;
        onFinish = null;
        finished?.Invoke();
    }
}
