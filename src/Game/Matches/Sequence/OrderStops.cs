namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// Decides before each at-bat whether the skipper is asked, and stops the match for her orders.
sealed class OrderStops(Sequence sequence, Advice advice, StopPace pace, RushWatch rush)
{
    const float NewsBeforeStop = 1.5f;

    // In percent. For less the button doesn't glow, or it would at every other batter.
    const int WorthACall = 5;

    (bool IsAsked, bool IsAlone) relief;

    int? invitedIn;
    bool isFirstInvitation;
    bool isLacking;

    /// She has never used the button for her own call, and would find cards there.
    public bool TeachesCall { get; private set; }

    static MatchStopSetting Setting => Context.GameData!.stopSetting;

    /// Who never wants to be asked leaves the match to her players until she gives an order.
    public static bool IsWanted => Setting.SimpleStopTiming != SimpleStopTiming.NoStop;

    /// The skipper still wants to say something about this batter.
    public bool IsCalled => Speed.IsCalled && !sequence.DramaViewEnable && !Sequence.IsRepeating && !HasNothingToOrder();

    /// The button for her own call has begun to glow in this half, and she hasn't pressed it yet. Who has seen it once needn't wait for it again.
    public bool IsInviting => isFirstInvitation && !Speed.IsStop && !Speed.IsCalled && !Speed.IsRushing;

    /// She would have been asked before this at-bat, if she could pay what helps. Says so once.
    public bool TakeLack()
    {
        bool wasLacking = isLacking;
        isLacking = false;
        return wasLacking;
    }

    /// Calls for a stop where this at-bat is worth it. Otherwise it is shown as fast as little hangs on it.
    /// <param name="isLastCall">She has just been stopped.</param>
    public bool Call(bool isLastCall)
    {
        int half = sequence.HalfInningIndex;
        bool isDuel = sequence.DramaViewEnable, isLesson = MatchTutorial.IsDialogTiming(), isFree = !isDuel && !isLesson;
        // Who runs to the end was promised a stop if it gets close.
        bool isPassedOver = Speed.IsFinishing && (pace.HasAskedIn(half) || Moment is not { IsLate: true, IsTurningPoint: true });
        bool isAsked = isFree && !isPassedOver && pace.IsDue(Setting, half);
        if (isAsked || isLastCall || isDuel || isLesson)
        {
            pace.Ask(half);
            rush.Forget();     // while it stands still she reads the score
        }
        bool mayCall = Invite(isFree && !isAsked && !Speed.IsRushing && !Sequence.IsTutorial ? OrderMenu.ForAll() : null);
        SetSpeed(hasCards: isAsked || mayCall);
        if (isAsked || isDuel) Speed.StopDelay();
        else if (isFree && TiredPitcherButton.IsWanted) Speed.Call();
        else
        {
            if (isFree && IsWanted) advice.TellOfCloser(Context.AtBat.AfterGameSituation);
            isLacking = !isDuel && !isPassedOver && IsWanted && advice.TakeLack(pace);
            if (Speed.IsSlow && !Sequence.IsSkip) Speed.Play(); // the play that an order was for is over
        }
        return isAsked;
    }

    /// The button for her own call glows where that would help.
    /// <param name="menu">What she would find. Null where she can't call.</param>
    /// <returns>Whether she may well call.</returns>
    bool Invite(OrderMenu? menu)
    {
        bool isInviting = menu != null && !IsOnlyNoseLeft && Invites(menu, Moment), mayCall = isInviting && IsWanted;
        isFirstInvitation = mayCall && invitedIn != sequence.HalfInningIndex;
        if (mayCall) invitedIn = sequence.HalfInningIndex;
        TeachesCall = IsWanted && menu is { IsWorthAStop: true } && !IsOnlyNoseLeft && !Sequence.IsSkip && !Speed.KnowsCall
            && !MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch;
        sequence.Show(() => Context.Displays.SpeedHints?.InvitesCall = isInviting);
        sequence.Show(() => Context.Displays.Speed?.IsWithoutCards = menu is { Offers.Length: 0 });
        return mayCall;
    }

    /// A card would clearly help a runner or against her, or late in a close match anybody. Until then nobody calls only to change a player.
    static bool Invites(OrderMenu menu, MatchMoment moment) => !menu.IsSure && moment is { IsInReach: true, Runners: > 0 } or { IsClose: true, IsLate: true }
        && menu.Payable.Any(offer => offer.Most >= WorthACall && (moment.IsLate || !offer.Order.Substitution));

    /// <param name="hasCards">She is asked, or may well call: what she decides about isn't over in a moment.</param>
    void SetSpeed(bool hasCards)
    {
        if (Context.Displays.Speed is not { } speed) return;
        speed.IsBeginning &= sequence.HalfInningIndex == 0;
        var (now, moment) = (Context.AtBat.AfterGameSituation, Moment);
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
        if (Sequence.IsSkip) yield return HearNews();
        bool isForRelief = TiredPitcherButton.IsWanted;      // the change is open at once, and would lie below the plate
        if (Sequence.IsSkip && !HasNothingToOrder()) Speed.Stop();
        if (Sequence.IsStop && !isForRelief) sequence.Proceed(sequence.Interludes.TellOfStop(rush.TakeNews()));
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
    public PlayerBase? RelieveByTeam() => !Sequence.IsTutorial && !TiredPitcherButton.IsWanted
        && (Speed.IsFinishing || !Setting.AsksAboutRelief(Moment)) ? TeamRelief.Send() : null;

    /// The players hear what they have to leave to her, and the bench, before it looks after the next pitcher.
    /// <param name="decides">She has a say in this at-bat.</param>
    public void TellBench(bool decides)
    {
        if (decides && Context.AtBat.IsPlayerTurn && Moment.CanSteal) Context.LogicCore.HoldRunners();
        // Said again, it tells the players to leave the energy to a skipper who is there.
        if (decides && Setting.EntrustToPlayer) AutoMatchSimulator.SetInitialOperation();
        // Who was asked once has the say as long as she wants to be asked.
        bool isAsked = !Sequence.IsTutorial && !Speed.IsFinishing && Setting.HasSayOnMound && (relief.IsAsked || Moment.IsOpen);
        if (relief == (isAsked, Speed.IsFinishing)) return;
        relief = (isAsked, Speed.IsFinishing);
        Context.LogicCore.AskAboutRelief(relief.IsAsked, relief.IsAlone);
    }
}
