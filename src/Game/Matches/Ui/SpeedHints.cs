namespace Quorvin.Match.Game.Ui;

/// What the buttons of the match say: which stop is coming, and the way on for who doesn't know it yet.
public sealed class SpeedHints : Component
{
    const float Faint = 0.25f, GlowTime = 0.8f, AnswerTime = 0.4f;

    // The first one explains the cards.
    const int SecondCall = 2;

    [Layout] readonly Button skip = null!, stop = null!, wayToEnd = null!;
    [Layout] readonly SceneObject firstSteps = null!, called = null!, seeks = null!, stopWord = null!, nextWord = null!;
    [Layout] readonly Group mayCall = null!;

    bool hasSkipped, isExplained, isCallAnswered;
    int calls;

    /// The match is decided, as far as anybody can tell.
    public bool OffersEnd { get; set; }

    /// The match doesn't stop by itself before this at-bat, though a call would help a runner or against her.
    public bool InvitesCall { get; set; }

    protected override void OnCreated()
    {
        Context.Displays.SpeedHints = this;
        skip.OnClick(() => hasSkipped = true);
        // They would lie under the verdict on the last order, or the words of a lesson.
        Watch(() => Speed.IsWaiting && !Sequence.Sequence.IsTutorial && skip.Object.Active && Context.Displays.OrderVerdict is not { IsSeen: true }, explains =>
        {
            if (explains) calls++;
            // Once more for who has tried to skip.
            firstSteps.Active = explains && (!Preference.HasWatched && calls == SecondCall || hasSkipped && !isExplained);
            isExplained |= explains && hasSkipped;
        });
        wayToEnd.OnOneClick(Speed.Finish);
        Watch(() => OffersEnd && !Speed.IsStop && !Speed.IsRushing, isOffered => wayToEnd.Object.Active = isOffered);
        // A pointer that rests there mustn't cover the play.
        Watch(() => Context.Displays.Figures is { IsBallInPlay: true }, isInPlay =>
        {
            if (isInPlay) Object.AllInChildren<Hint>().ForEach(hint => hint.Hide());
        });
        Watch(() => Speed.IsSeeking, isOnTheWay => seeks.Active = isOnTheWay);
        mayCall.FadeTo(Faint, GlowTime).Ease(Ease.InOutQuad).Loop(-1, Loops.Yoyo);
        Watch(() => InvitesCall && !Speed.IsStop && !Speed.IsSkip && !Speed.IsRushing && Context.Sequence?.IsAtBatDecided == false, invites => mayCall.Object.Active = invites);
        Watch(() => stop.Object.Active && Speed.IsSkip, isHers => called.Active = isHers);
        Watch(() => Speed.IsSkip && Context.Sequence?.IsAtBatDecided == true, isForNext => (stopWord.Active, nextWord.Active) = (!isForNext, isForNext));
        Watch(() => Speed.IsCalled, isCalled =>
        {
            if (isCalled) After(AnswerTime, AnswerCall);
        });
        Watch(() => IsCallWaiting, waits =>
        {
            if (waits) Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchBenchCallWaits"));
        });
    }

    static bool IsCallWaiting => Speed.IsCalled && Context.Displays.Speed is { IsWithoutCards: true };

    /// Where the match doesn't stop at once, she hears that it will. Once is enough.
    void AnswerCall()
    {
        if (!Speed.IsCalled || IsCallWaiting || isCallAnswered) return;
        isCallAnswered = true;
        Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchBenchCallComes"));
    }

    /// While a plate lies over the ways on.
    public void MakeWay(bool on) => firstSteps.Get<Group>()!.Alpha = on ? 0 : 1;
}
