namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// Decides before each at-bat whether the skipper is asked, and stops the match for her orders.
sealed class OrderStops(Sequence sequence, Advice advice)
{
    const float NewsBeforeStop = 1.5f;

    // In percent. For less the button doesn't glow, or it would at every other batter.
    const int WorthACall = 5;

    readonly StopPace pace = new();
    readonly RushWatch watch = new();
    readonly MissedPlays missed = new();

    (bool IsAsked, bool IsAlone) relief;

    int? invitedIn;
    bool isFirstInvitation;
    OrderOffer? lacking;

    /// The last play has gone by too fast to follow.
    bool isOnTheWay;

    /// Who runs on while they still cheer has seen it.
    bool isShown = true;

    /// It was shown, and the run ends with it where she can answer.
    bool isTurnOfRivals;

    /// She has never used the button for her own call, and would find cards there.
    public bool TeachesCall { get; private set; }

    static MatchStopSetting Setting => Context.GameData!.stopSetting;

    /// Who never wants to be asked leaves the match to her players until she gives an order.
    public static bool IsWanted => Setting.SimpleStopTiming != SimpleStopTiming.NoStop;

    /// The skipper still wants to say something about this batter.
    public bool IsCalled => Speed.IsCalled && !sequence.DramaViewEnable && !Sequence.IsRepeating && !HasNothingToOrder();

    /// The button for her own call has begun to glow in this half, and she hasn't pressed it yet. Who has seen it once needn't wait for it again.
    public bool IsInviting => isFirstInvitation && !Speed.IsStop && !Speed.IsCalled && !Speed.IsRushing;

    /// Who has seen a play needn't be told of it.
    public void SeePlay()
    {
        if (!isShown) return;
        missed.See();
        if (!isTurnOfRivals) watch.Forget(sequence.HalfInningIndex);
        isTurnOfRivals = false;
    }

    /// A run doesn't pass over what turns the match or over the best plays of her own side, and nothing but an out goes by like the ones before it.
    public void SlowFor(IUsableAtBat play)
    {
        if (!play.IsOut()) Context.Displays.Speed?.PassesBy = false;
        if (Speed.IsRushing && (IsWanted || Sequence.IsTutorial) && RushWatch.IsToBeSeen(play, sequence.HalfInningIndex))
        {
            isTurnOfRivals = !play.IsPlayerTurn;
            Speed.ShowPlay();
        }
        isShown = !Speed.IsRushing;
    }

    /// A run has just ended here.
    public bool HasArrived => isOnTheWay && !Speed.IsRushing;

    /// A run to the next question ends there. One to the end also does where the match turns, or might and she can still do something.
    /// Where she can't, she sees what happens.
    public bool EndRun()
    {
        Speed.RunOn();
        isOnTheWay = Speed.IsRushing;
        int half = sequence.HalfInningIndex;
        if (!isOnTheWay) watch.Forget(half);
        else if (Sequence.IsTutorial)
        {
            if (MatchTutorial.IsDialogTiming()) Speed.ShowPlay();
        }
        else if (IsWanted && Speed.IsFinishing && watch.HasTurned(half, pace.HasAskedIn(half), isFirst: sequence.AtBatIndex == 0))
        {
            bool canOrder = (watch.HasToBeSeen || !pace.HasAskedIn(half)) && OrderMenu.ForPlay().HasChoice;
            if (!canOrder && !watch.HasToBeSeen) return false;
            watch.Forget(half);
            if (canOrder) Speed.StopDelay();
            else Speed.ShowPlay();
            return canOrder;
        }
        return false;
    }

    /// What she has missed, once: runs, or else how runners have got on base.
    public Notice? TakeNews()
    {
        if (Speed.IsRushing) return null;
        var (news, now) = (missed.Tell(), Context.AtBat.AfterGameSituation);
        string runners = isOnTheWay && !isShown && !MatchStopSetting.IsAboutRelief
            ? HalfResult.OfRunners(now, Context.GameData!.innings[^1]) : "";
        string score = HalfResult.ScoreOf(now);
        if (news != null)
        {
            string below = news.Below != "" ? $"{news.Below} · {score}"
                : runners != "" && !now.baseSituation.IsFullBase ? $"{score} · {runners}" : score;      // three runners are too long
            news = news with { Below = below };
        }
        else if (runners != "") news = new(StopInformationHelper.TitleFor(Context.AtBat), Below: runners) { IsNews = true };
        isOnTheWay = false;
        return news;
    }

    /// What she would have been asked about before this at-bat, if she could pay it, once.
    public OrderOffer? TakeLack()
    {
        var offer = lacking;
        lacking = null;
        return offer;
    }

    /// The match is over, and she has run to its end. Whoever knew how it would end only hears what has changed that, and of her own home runs.
    public Notice? TellOfEnd() => missed.Tell(onlyNews: advice.HasOfferedEnd)
        ?? (IsWanted && !advice.HasOfferedEnd ? new(Localize.I.Get("MatchFieldNoMoreCalls")) : null);

    /// Calls for a stop where this at-bat is worth it. Otherwise it is shown as fast as little hangs on it.
    /// <param name="isLastCall">She has just been stopped.</param>
    public bool Call(bool isLastCall)
    {
        var (now, half) = (Context.AtBat.AfterGameSituation, sequence.HalfInningIndex);
        bool isDuel = sequence.DramaViewEnable, isFree = !isDuel && !Sequence.IsTutorial;
        // Who runs to the end was promised a stop if it gets close.
        bool isPassedOver = Speed.IsFinishing && (pace.HasAskedIn(half) || new MatchMoment(now, half) is not { IsLate: true, IsTurningPoint: true });
        bool isAsked = isFree && !isPassedOver && pace.IsDue(Setting, half);
        if (isAsked || isLastCall || isDuel)
        {
            pace.Ask(half);
            watch.Forget(half);     // while it stands still she reads the score
        }
        var menu = isFree && !isAsked && !Speed.IsRushing ? OrderMenu.ForAll() : null;
        bool isInviting = menu != null && !IsOnlyNoseLeft && Invites(menu, new(now, half));
        bool mayCall = isInviting && IsWanted;
        isFirstInvitation = mayCall && invitedIn != half;
        if (mayCall) invitedIn = half;
        SetSpeed(now, isAsked || mayCall);
        TeachesCall = IsWanted && menu is { IsWorthAStop: true } && !IsOnlyNoseLeft && !Sequence.IsSkip && !Speed.KnowsCall && !MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch;
        sequence.Show(() => Context.Displays.SpeedHints?.InvitesCall = isInviting);
        sequence.Show(() => Context.Displays.Speed?.IsWithoutCards = menu is { Offers.Length: 0 });
        if (isAsked || isDuel) Speed.StopDelay();
        else if (isFree && TiredPitcherButton.IsWanted) Speed.Call();
        else
        {
            if (isFree && IsWanted) advice.TellOfCloser(now);
            if (!isDuel && IsWanted) lacking = advice.TakeLack(pace);
            if (Speed.IsSlow && !Sequence.IsSkip) Speed.Play(); // the play that an order was for is over
        }
        return isAsked;
    }

    /// A card would clearly help a runner or against her, or late in a close match anybody. Until then nobody calls only to change a player.
    static bool Invites(OrderMenu menu, MatchMoment moment) => !menu.IsSure && moment is { IsInReach: true, Runners: > 0 } or { IsClose: true, IsLate: true }
        && menu.Payable.Any(offer => offer.Gain >= WorthACall && (moment.IsLate || !offer.Order.Substitution));

    /// <param name="hasCards">She is asked, or may well call: what she decides about isn't over in a moment.</param>
    void SetSpeed(GameSituation now, bool hasCards)
    {
        if (Context.Displays.Speed is not { } speed) return;
        speed.IsBeginning &= sequence.HalfInningIndex == 0;
        var moment = new MatchMoment(now, sequence.HalfInningIndex);
        bool isLesson = Sequence.IsTutorial && !moment.IsInLastInning;      // which is played like any other
        bool isBig = isLesson ? MatchTutorial.TakesTime : moment.IsDeciding || moment.IsTense || sequence.IsBigMoment(now);
        bool isFirst = sequence.HalfInningIndex + sequence.AtBatIndex == 0;     // she has only begun to look
        speed.IsQuiet = !hasCards && !isBig && !isFirst;
        speed.PassesBy = speed.IsQuiet && !Sequence.IsTutorial && sequence.InningIndex > 0 && !moment.IsLate && now.NumOfBaseRunner == 0
            && (!moment.IsInReach || now.outCount > 0 && Context.GameData!.innings[^1].atBats.TrueForAll(play => play.IsOut()));
        speed.Highest = MatchTutorial.IsToBeSeen ? Speed.SliderMinValue : isLesson ? 1 : Finale.Pace(moment);
    }

    public IEnumerator Stop()
    {
        if (MatchTutorial.Asks && MatchTutorial.HasCards) Speed.StopDelay();
        if (Sequence.IsSkip) yield return HearNews();
        bool isForRelief = TiredPitcherButton.IsWanted;      // the change is open at once, and would lie below the plate
        if (Sequence.IsSkip && !HasNothingToOrder()) Speed.Stop();
        if (Sequence.IsStop && !isForRelief) sequence.Proceed(sequence.Interludes.TellOfStop(TakeNews()));
    }

    /// The orders hide what the announcer says.
    IEnumerator HearNews()
    {
        bool hasNews = false;
        sequence.Show(() => hasNews = Context.Displays.Announcer?.TellNews() == true);
        if (hasNews) yield return Wait.Seconds(NewsBeforeStop);
    }

    /// Who calls where no card lies has the match stopped at the next batter for whom there is one. So it is once a runner has stolen, for
    /// nobody stops a match only to scratch her nose.
    bool HasNothingToOrder() => Speed.IsCalled && Context.Displays.Speed is { IsWithoutCards: true } && !TiredPitcherButton.IsWanted
        || IsOnlyNoseLeft;

    static bool IsOnlyNoseLeft => Context.LogicCore.CurrentInning().doBaseStealThisAtBat
        && !LogicCore.GetValidTactics().Exists(tactic => !tactic.IsLeftToBench && tactic.MasterTactic!.groupId != TacticGroup.ScratchNose);

    MatchMoment Moment => new(Context.AtBat.AfterGameSituation, sequence.HalfInningIndex);

    /// Where nobody asks the skipper about a tired pitcher, somebody better comes in all the same, unless she is about to choose.
    public PlayerBase? RelieveByTeam() => !Sequence.IsTutorial && !TiredPitcherButton.IsWanted && (Speed.IsFinishing || !Setting.AsksAboutRelief(Moment)) ? TeamRelief.Send() : null;

    /// The players hear what they have to leave to her, and the bench, before it looks after the next pitcher.
    /// <param name="decides">She has a say in this at-bat.</param>
    public void TellBench(bool decides)
    {
        if (decides && Context.AtBat.IsPlayerTurn && new MatchMoment(Context.AtBat.AfterGameSituation, sequence.HalfInningIndex).CanSteal)
            Context.LogicCore.HoldRunners();
        // Said again, it tells the players to leave the energy to a skipper who is there.
        if (decides && Setting.EntrustToPlayer) AutoMatchSimulator.SetInitialOperation();
        // Who was asked once has the say as long as she wants to be asked.
        bool isAsked = !Sequence.IsTutorial && !Speed.IsFinishing && Setting.HasSayOnMound && (relief.IsAsked || Moment.IsOpen);
        if (relief == (isAsked, Speed.IsFinishing)) return;
        relief = (isAsked, Speed.IsFinishing);
        Context.LogicCore.AskAboutRelief(relief.IsAsked, relief.IsAlone);
    }
}
