namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Match.VictoryCondition;
using Quorvin.Scene.MatchSetting;

/// Shows scenes and messages between two plays, while the match waits.
sealed class Interludes(Sequence sequence, Cutin cutIn, AtBatDramaController duels)
{
    // If the team is further behind, or no order would help, there is no talk of a last chance.
    const int Reachable = 4;

    const int StretchHalf = 13;

    IWait? afterPlayBall;
    int explainedHalf = -1;
    bool isLastOutTold;

    /// The girl whom the last scene before an at-bat was about. She doesn't get a second one, and the next scenes of the half are
    /// brief.
    ulong announcedBatter;

    /// The reason for the stop has already been shown in this half.
    bool IsExplained => explainedHalf == sequence.HalfInningIndex;

    bool IsAnnounced => IsExplained && announcedBatter == Context.AtBat.Batter.memberId;

    /// Shows that the team plays without orders, while the first batter gets ready.
    public void BeginAfterPlayBall() => afterPlayBall = sequence.Proceed(ShowAfterPlayBallCutIn());

    IEnumerator ShowAfterPlayBallCutIn() => Play(cutIn.GetTrust);

    /// The first pitch has to wait for this.
    public IEnumerator EndAfterPlayBall()
    {
        if (afterPlayBall is { Done: false }) yield return afterPlayBall;
    }

    /// <param name="energyBefore">The remaining energy in the last half.</param>
    public IEnumerator OpenHalf(int energyBefore)
    {
        var now = Context.AtBat.AfterGameSituation;
        int inning = sequence.InningIndex + 1;
        bool isDeciding = MatchCommon.IsDecidingInning(inning), isNewInning = sequence.HalfIndex == 0;
        bool beginsTieBreak = inning == MatchCommon.InningMax + 1 && isNewInning;
        if (beginsTieBreak) yield return sequence.Proceed(TieBreak.Play());
        // Until now, the player has only seen a little energy come back in each inning.
        if (isDeciding && isNewInning && sequence.EnergyAtPlay > energyBefore && new MatchMoment(now, sequence.HalfInningIndex).IsOpen)
            sequence.Show(() => Context.Displays.EnergyNews?.TellFilled(energyBefore, sequence.EnergyAtPlay));
        if (beginsTieBreak) yield break;
        if (MatchCommon.IsTieBreak(inning) && isNewInning)
            yield return Tell(new(Localize.I.Format("MatchFieldTieBreakGoesOn", inning)));
        else if (isDeciding && isNewInning) yield return Tell(Finale.Opening(now));
        else if (isDeciding && now is { isPlayerTurn: true, IsDrawing: true } && StageGoal.Current == null) yield return Tell(Finale.LastTurnTied);
        else if (Sequence.IsTutorial) yield break;
        else if (StageGoal.Current?.NewsBefore(sequence.HalfInningIndex, now) is { } news) yield return Tell(news);
        if (sequence.HalfInningIndex == StretchHalf) sequence.Show(() => Context.Displays.Stand?.Stretch());
    }

    /// Beside the orders: what the player has missed, or why the match stops.
    public IEnumerator TellOfStop(Notice? news)
    {
        if (news != null) yield return Tell(news);
        else if (!Sequence.IsTutorial && !MatchStopSetting.IsAboutRelief && !IsAnnounced)
        {
            if (sequence.Ask(cutIn.GetStopNotice) is not { } reason) yield break;
            Announce();
            yield return Tell(reason);
        }
    }

    /// The player can't pay for an order that would help. If the match may be decided here, she is told, because she would
    /// otherwise wonder why she wasn't asked.
    public IEnumerator TellOfLack()
    {
        if (sequence.Ask(() => OrderMenu.ForAll().Lacking) is not { } offer) yield break;
        string lack = new CardWords(offer).Lack;
        if (!Context.AtBat.Moment().MayDecide)
        {
            sequence.Show(() => Context.Displays.EnergyNews?.TellLack(lack));
            yield break;
        }
        isLastOutTold |= Context.AtBat.AfterGameSituation.outCount == MatchCommon.OutCountMax - 1;
        PlayerBase girl = Context.AtBat.IsPlayerTurn ? Context.AtBat.Batter : Context.AtBat.Pitcher;
        yield return Tell(new(Localize.I.Format("MatchFieldUpToHer", girl.LastName), girl, lack));
    }

    /// <param name="isAsked">The stop itself already shows what it is about.</param>
    public IEnumerator ShowBeforeAtBatCutIn(bool isAsked)
    {
        var libretto = duels.IsAnnounced || duels.DramaViewEnable ? null     // it is announced, or has already begun
            : sequence.Ask(cutIn.GetClimaxOffense) ?? sequence.Ask(cutIn.GetClimaxDefense) ?? sequence.Ask(cutIn.GetTurning);
        var now = Context.AtBat.AfterGameSituation;
        bool isLastOutNew = !isLastOutTold && !Sequence.IsTutorial && !Speed.IsRushing
            && now.outCount == MatchCommon.OutCountMax - 1 && new MatchMoment(now, sequence.HalfInningIndex).IsInLastHalf;
        isLastOutTold |= isLastOutNew;
        if (libretto != null)
        {
            while (Context.Displays.EnergyNews is { IsSeen: true }) yield return null;      // the scene would promise a decision that doesn't follow
            yield return PlayLocked(libretto);
            Announce();
            if (!sequence.DramaViewEnable) yield return sequence.Pause(400);     // a duel begins at once
        }
        else if (isLastOutNew && !isAsked && !sequence.DramaViewEnable
            && (!now.isPlayerTurn || now.IsPointDifferenceWithIn(Reachable)
                && Context.Displays.Speed is not { IsWithoutCards: true })) yield return Tell(new(Finale.OneOutToGo(now)));
    }

    public IEnumerator ShowTideBreaks()
    {
        if (LuaHelper.GetTideBreakLog() is not { Count: > 0 } turns) yield break;
        if (new MatchEffectSetting().PlayTideBreakAnime == PlayTideBreakAnimeSetting.Full && !Speed.IsRushing
            && sequence.Ask(cutIn.GetTideBreaks) is { } scenes)
            foreach (var scene in scenes) yield return sequence.Proceed(scene.Play());
        else
            foreach (var turn in turns) sequence.Show(() => Context.Displays.LightTideBreak?.Set(turn.characterId, turn.isPlayer));
        LuaHelper.ClearTideBreakLog();
    }

    /// The team has chosen orders itself. The scripts only do that with the pitch.
    public IEnumerator ShowAutoTactics()
    {
        if (LuaHelper.GetAutoTacticsLog() is not { Length: > 0 } orders) yield break;
        if (LuaHelper.GetAutoTacticsArtLog().Length > 0) yield return Play(cutIn.GetAutoTacticsArt);
        sequence.Show(() => Context.Displays.Announcer?.SayOwnOrders(orders));
        LuaHelper.ClearAutoTacticsLog();
    }

    /// Skills may have changed the momentum before the pitch.
    public IEnumerator ShowTides()
    {
        if (Context.AtBat is not AtBatFromSimulator live) yield break;
        yield return ShowTide(live.TideAfterSkillTidal);
        yield return ShowTide(live.TideAfterSkillReset);
    }

    IEnumerator ShowTide(TideDump? tide)
    {
        if (NeoMatchGadgetController.Get<NeoTideMeterDisplay>().FirstOrDefault() is not { } meter) yield break;
        bool shown = false;
        sequence.Show(() => shown = meter.TryShow(tide));
        if (shown && Sequence.SpeedXTimeUnit > 0) yield return sequence.Proceed(meter.WaitForAnimation());
    }

    /// Shows the reason for the stop before the match stops.
    public IEnumerator ShowStopInformation() => Play(() =>
    {
        var scene = cutIn.GetStopInformationCutIn(IsExplained || Directing.HasShortBanners);
        if (scene != null) Announce();
        return scene;
    });

    /// A duel shows its own reason in a corner.
    public IEnumerator ShowDuelInformation()
    {
        if (IsExplained || Directing.IsBrief) yield break;
        Announce();
        yield return Play(cutIn.GetDuelInformation);
    }

    public IEnumerator PickOffThrow(bool safe)
    {
        duels.EndChoice();
        return Play(() => StageDirector.GetPickOffThrow(Context.AtBat, sequence.CutInParent, safe));
    }

    void Announce() => (explainedHalf, announcedBatter) = (sequence.HalfInningIndex, Context.AtBat.Batter.memberId);

    /// Plays it with the field silent and the speed fixed.
    public IEnumerator PlayLocked(Libretto libretto)
    {
        yield return sequence.Pause(5);
        using (sequence.Lock()) yield return sequence.Proceed(libretto.Play());
    }

    IEnumerator Play(Func<Libretto?> rule)
    {
        if (sequence.Ask(rule) is { } libretto) yield return sequence.Proceed(libretto.Play());
    }

    public IWait Tell(Notice notice) => sequence.Proceed(notice.Play());
}
