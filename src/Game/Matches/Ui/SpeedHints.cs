namespace Quorvin.Match.Game.Ui;

using System.Numerics;
using Quorvin.GUI;

/// The hints of the match buttons: which stop is coming, and when it would help to stop the match.
public sealed class SpeedHints : Component
{
    const float Raised = 1.1f, BounceTime = 0.3f, AnswerTime = 0.4f;

    [Layout] readonly Button stop = null!, wayToEnd = null!;
    [Layout] readonly SceneObject call = null!, mayCall = null!, called = null!, seeks = null!, stopWord = null!, nextWord = null!;

    bool isCallAnswered;

    /// The match is decided, as far as anybody can tell.
    public bool OffersEnd { get; set; }

    /// The button that leads to the end of the match is visible.
    public bool ShowsWayToEnd => wayToEnd.Object.ActiveInTree;

    /// The match doesn't stop by itself before this at-bat, though an order would help.
    public bool InvitesCall { get; set; }

    protected override void OnCreated()
    {
        Context.Displays.SpeedHints = this;
        wayToEnd.OnOneClick(Speed.Finish);
        // News about the energy has the same place.
        Watch(() => OffersEnd && !Speed.IsStop && !Speed.IsRushing && Context.Displays.EnergyNews is not { IsSeen: true },
            isOffered => wayToEnd.Object.Active = isOffered);
        // The hint of a resting pointer mustn't cover the play.
        Watch(() => Context.Displays.Figures is { IsBallInPlay: true }, isInPlay =>
        {
            if (isInPlay) Object.AllInChildren<Hint>().ForEach(hint => hint.Hide());
        });
        Watch(() => Speed.IsSeeking, isOnTheWay => seeks.Active = isOnTheWay);
        Watch(() => InvitesCall && !Speed.IsStop && !Speed.IsSkip && !Speed.IsRushing && Context.Sequence?.IsAtBatDecided == false, invites =>
        {
            mayCall.Active = invites;
            stop.Object.Find("icon")!.Get<Image>()!.Picture = Picture.Find($"ui/icons/{(invites ? "pause" : "tactics")}");     // it stops the match
            (stopWord.Get<Shape>()!.Fill, stopWord.InChildren<Text>(inactive: true)!.Color) = invites
                ? (Theme.Color("accent.500"), Theme.Color("ink.text")) : (Theme.Color("ink.navy"), Theme.Color("white"));
            call.KillTweens();
            call.Rect.Scale = Vector2.One;
            if (invites) call.Rect.ScaleTo(Raised, BounceTime).Ease(Ease.InOutQuad).Loop(-1, Loops.Yoyo);
        });
        Watch(() => stop.Object.Active && Speed.IsSkip, isHers => called.Active = isHers);
        Watch(() => Speed.IsSkip && IsTooLate || IsCallWaiting, isForNext => (stopWord.Active, nextWord.Active) = (!isForNext, isForNext));
        Watch(() => Speed.IsCalled, isCalled =>
        {
            if (isCalled) After(AnswerTime, AnswerCall);
        });
        Watch(() => IsCallWaiting, waits =>
        {
            if (waits) Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchBenchCallWaits"));
        });
    }

    /// The last pitch is on its way.
    static bool IsTooLate => Context.Sequence?.IsAtBatDecided == true;

    static bool IsCallWaiting => Speed.IsCalled && Context.Displays.Speed is { IsWithoutCards: true };

    /// If the match can't stop at once, the button confirms that it will stop. It does so only the first time, unless the stop
    /// will come too late for this batter.
    void AnswerCall()
    {
        if (!Speed.IsCalled || IsCallWaiting || isCallAnswered && !IsTooLate) return;
        isCallAnswered = true;
        Context.Displays.Announcer?.SayNews(Localize.I.Get(IsTooLate ? "MatchBenchCallNext" : "MatchBenchCallComes"));
    }
}
