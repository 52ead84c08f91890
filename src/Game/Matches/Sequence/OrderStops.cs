namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// Decides before each at-bat whether the player is asked, and stops the match for her orders.
sealed class OrderStops(Sequence sequence, Advice advice, StopPace pace, RushWatch rush)
{
    const float NewsBeforeStop = 1.5f;

    // In percent. If a card brings less, the button doesn't glow. Otherwise it would glow for every other batter.
    const int WorthACall = 5;

    (bool IsAsked, bool IsAlone) relief;

    int? invitedIn;
    bool isFirstInvitation;
    bool isLacking;

    /// The player has never used the button to stop the match, and it would bring her cards now.
    public bool TeachesCall { get; private set; }

    static MatchStopSetting Setting => Context.GameData!.stopSetting;

    /// With this setting, the player isn't asked until she gives an order herself.
    public static bool IsWanted => Setting.SimpleStopTiming != SimpleStopTiming.NoStop;

    /// The player still wants to give an order for this batter.
    public bool IsCalled => Speed.IsCalled && !sequence.DramaViewEnable && !Sequence.IsRepeating && !HasNothingToOrder();

    /// The button to stop the match has begun to glow in this half, and hasn't been pressed yet. After the first time, the match
    /// doesn't wait for it again.
    public bool IsInviting => isFirstInvitation && !Speed.IsStop && !Speed.IsCalled && !Speed.IsRushing;

    /// The player would have been asked before this at-bat if she could pay for a helpful order. Returns true only once.
    public bool TakeLack()
    {
        bool wasLacking = isLacking;
        isLacking = false;
        return wasLacking;
    }

    /// Requests a stop if this at-bat is worth it. Otherwise it sets the speed by how important the at-bat is.
    public bool Call()
    {
        int half = sequence.HalfInningIndex;
        bool isDuel = sequence.DramaViewEnable, isLesson = MatchTutorial.IsDialogTiming(), isFree = !isDuel && !isLesson;
        bool isPassedOver = Speed.IsFinishing && !pace.IsGettingClose(Moment);
        bool isAsked = isFree && !isPassedOver && pace.IsDue(Setting, half);
        if (isAsked || isDuel || isLesson) pace.Ask(half);
        bool mayCall = Invite(isFree && !isAsked && !Speed.IsRushing && !Sequence.IsTutorial ? OrderMenu.ForAll() : null);
        SetSpeed(hasCards: isAsked || mayCall);
        if (isAsked || isDuel) Speed.StopDelay();
        else if (isFree && TiredPitcherButton.IsWanted) Speed.Call();
        else
        {
            if (isFree && IsWanted) advice.TellOfCloser(Context.AtBat.AfterGameSituation);
            isLacking = !isDuel && !isPassedOver && IsWanted && advice.TakeLack(pace);
            if (Speed.IsSlow && !Sequence.IsSkip) Speed.Play(); // the play that the order was for is over
        }
        return isAsked;
    }

    /// Lets the button glow if stopping the match would help.
    /// <param name="menu">The orders that the player would get. Null if she can't stop the match.</param>
    /// <returns>Whether the player is likely to press it.</returns>
    bool Invite(OrderMenu? menu)
    {
        bool isInviting = menu != null && !IsOnlyNoseLeft && Invites(menu, Moment), mayCall = isInviting && IsWanted;
        isFirstInvitation = mayCall && invitedIn != sequence.HalfInningIndex;
        if (mayCall) invitedIn = sequence.HalfInningIndex;
        TeachesCall = IsWanted && menu is { IsWorthAStop: true, IsLost: false } && !IsOnlyNoseLeft && !Sequence.IsSkip && !Speed.KnowsCall
            && !MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch;
        sequence.Show(() => Context.Displays.SpeedHints?.InvitesCall = isInviting);
        sequence.Show(() => Context.Displays.Speed?.IsWithoutCards = menu is { Offers.Length: 0 });
        return mayCall;
    }

    /// An order would clearly help with runners on base, or late in a close match with any batter. Before that, a change of
    /// players alone isn't worth a stop.
    static bool Invites(OrderMenu menu, MatchMoment moment) => !menu.IsSure && moment is { IsInReach: true, Runners: > 0 } or { IsClose: true, IsLate: true }
        && menu.Payable.Any(offer => offer.Most >= WorthACall && (moment.IsLate || !offer.Order.Substitution));

    /// <param name="hasCards">The player is asked or is likely to stop the match, so the at-bat mustn't be too short.</param>
    void SetSpeed(bool hasCards)
    {
        if (Context.Displays.Speed is not { } speed) return;
        speed.IsBeginning &= sequence.HalfInningIndex == 0;
        var (now, moment) = (Context.AtBat.AfterGameSituation, Moment);
        bool isLesson = Sequence.IsTutorial && !moment.IsInLastInning;      // the last inning is played like any other
        bool isBig = isLesson ? MatchTutorial.TakesTime : moment.IsDeciding || moment.IsTense || sequence.IsBigMoment(now);
        bool isFirst = sequence.HalfInningIndex + sequence.AtBatIndex == 0;     // the player has only just started to watch
        speed.IsQuiet = !hasCards && !isBig && !isFirst;
        speed.PassesBy = speed.IsQuiet && !Sequence.IsTutorial && sequence.InningIndex > 0 && !moment.IsLate && now.NumOfBaseRunner == 0
            && (!moment.IsInReach || now.outCount > 0 && Context.GameData!.innings[^1].atBats.TrueForAll(play => play.IsOut()));
        speed.Highest = MatchTutorial.IsToBeSeen ? Speed.SliderMinValue : isLesson ? 1 : Finale.Pace(moment);
    }

    public IEnumerator Stop()
    {
        if (Sequence.IsSkip) yield return HearNews();
        bool isForRelief = TiredPitcherButton.IsWanted;      // the change of pitchers opens at once and would be below the message
        if (Sequence.IsSkip && !HasNothingToOrder()) Speed.Stop();
        if (Sequence.IsStop && !isForRelief) sequence.Proceed(sequence.Interludes.TellOfStop(rush.TakeNews()));
    }

    /// The orders cover the announcer's text.
    IEnumerator HearNews()
    {
        bool hasNews = false;
        sequence.Show(() => hasNews = Context.Displays.Announcer?.TellNews() == true);
        if (hasNews) yield return Wait.Seconds(NewsBeforeStop);
    }

    /// If the player stops the match and there is no order to give, it goes on to the next batter with one. The same is true
    /// after a steal, because the match doesn't stop just for a scratched nose.
    bool HasNothingToOrder() => Speed.IsCalled && Context.Displays.Speed is { IsWithoutCards: true } && !TiredPitcherButton.IsWanted
        || IsOnlyNoseLeft;

    static bool IsOnlyNoseLeft => Context.LogicCore.CurrentInning().doBaseStealThisAtBat
        && !LogicCore.GetValidTactics().Exists(tactic => !tactic.IsLeftToBench && tactic.MasterTactic!.groupId != TacticGroup.ScratchNose);

    MatchMoment Moment => new(Context.AtBat.AfterGameSituation, sequence.HalfInningIndex);

    /// If the player isn't asked about a tired pitcher, the team brings in a better one by itself, unless the player is about to
    /// choose.
    public PlayerBase? RelieveByTeam() => !Sequence.IsTutorial && !TiredPitcherButton.IsWanted
        && (Speed.IsFinishing || !Setting.AsksAboutRelief(Moment)) ? TeamRelief.Send() : null;

    /// Tells the scripts what the player decides herself, before the bench looks for a reliever.
    /// <param name="decides">Whether the player may give orders in this at-bat.</param>
    public void TellBench(bool decides)
    {
        if (decides && Context.AtBat.IsPlayerTurn && Moment.CanSteal) Context.LogicCore.HoldRunners();
        // Calling this again makes the team leave its energy to the player.
        if (decides && Setting.EntrustToPlayer) AutoMatchSimulator.SetInitialOperation();
        // Once the player was asked about the pitcher, the decision stays hers as long as she wants to be asked.
        bool isAsked = !Sequence.IsTutorial && !Speed.IsFinishing && Setting.HasSayOnMound && (relief.IsAsked || Moment.IsOpen);
        if (relief == (isAsked, Speed.IsFinishing)) return;
        relief = (isAsked, Speed.IsFinishing);
        Context.LogicCore.AskAboutRelief(relief.IsAsked, relief.IsAlone);
    }
}
