namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;
using Quorvin.Tutorial;

// Scenes that the match waits for.
public sealed partial class Sequence
{
    const string TrustSeenKey = "TrustThePlayersSeen";
    const int MatchesToKnowTrust = 3;

    bool leftForTutorial;
    int locks;

    /// Why the match stops has been said in this half, and an order has been seen. The next are short.
    bool isStopInformationShown, isOrderShown;

    bool isLastOutTold;

    /// Who watches the plays fast knows what they are about.
    static bool HasShortBanners => Directing.IsBrief || Speed.ScenePace > 1;

    /// Goes on while the first batter gets ready; the first pitch waits for it.
    IWait? afterPlayBall;

    /// Plays something beside the scripts and waits for it. When it fails, the match goes on.
    IWait Proceed(IEnumerator steps) => Run(steps);

    IEnumerator Proceed(Func<Libretto?> rule)
    {
        if (Ask(rule) is { } libretto) yield return Proceed(libretto.Play());
    }

    /// Whoever rushes to the end sees no scenes.
    Libretto? Ask(Func<Libretto?> rule) => Speed.IsRushing ? null : Ask<Libretto>(rule);

    /// A rule that fails finds nothing.
    T? Ask<T>(Func<T?> rule) where T : class
    {
        T? answer = null;
        Show(() => answer = rule());
        return answer;
    }

    /// <param name="isAsked">The stop says itself what it is about.</param>
    IEnumerator ShowBeforeAtBatCutIn(bool isAsked)
    {
        var libretto = Ask(cutIn.GetClimaxOffense)
            ?? Ask(cutIn.GetClimaxDefense)
            ?? (atBatDrama.IsAnnounced ? null : Ask(cutIn.GetTurning));
        var now = Context.AtBat.AfterGameSituation;
        bool isLastOut = now.outCount == MostOuts && new MatchMoment(now, HalfInningIndex).IsInLastHalf && !IsTutorial && !Speed.IsRushing;
        if (libretto == null && isLastOut && !isLastOutTold && !isAsked && !DramaViewEnable) yield return Proceed(Notice.Play(Finale.OneOutToGo(now)));
        isLastOutTold |= isLastOut;
        if (libretto == null) yield break;
        yield return PlayLocked(libretto);
        isStopInformationShown |= DramaViewEnable;          // a duel begins at once
        if (!DramaViewEnable) yield return Pause(400);
    }

    IEnumerator ShowTideBreaks()
    {
        if (LuaHelper.GetTideBreakLog() is not { Count: > 0 } turns) yield break;
        if (new MatchEffectSetting().PlayTideBreakAnime == PlayTideBreakAnimeSetting.Full && !Speed.IsRushing
            && Ask(cutIn.GetTideBreaks) is { } scenes)
            foreach (var scene in scenes) yield return Proceed(scene.Play());
        else
            foreach (var turn in turns) Show(() => Context.Displays.LightTideBreak?.Set(turn.characterId, turn.isPlayer));
        LuaHelper.ClearTideBreakLog();
    }

    /// The players have called for something themselves, which the scripts do only with the pitch.
    IEnumerator ShowAutoTactics()
    {
        if (LuaHelper.GetAutoTacticsLog() is not { Length: > 0 } orders) yield break;
        if (LuaHelper.GetAutoTacticsArtLog().Length > 0) yield return Proceed(cutIn.GetAutoTacticsArt);
        Show(() => Context.Displays.Announcer?.SayOwnOrders(orders));
        LuaHelper.ClearAutoTacticsLog();
    }

    /// The players are left to themselves: who of them has an art for that shows it.
    IEnumerator ShowAfterPlayBallCutIn() => Proceed(() =>
    {
        if (LogicCore.GetActiveTactics().Find(tactic => tactic.MasterTactic?.groupId == TacticGroup.TrustPlayers) is not { } tactic) return null;
        var arts = ArtsFor(tactic);
        if (arts.Length > 0) return StageDirector.GetLibrettoTacticArts(arts, CutInParent);
        int seen = Preferences.GetInt(TrustSeenKey);
        if (seen < MatchesToKnowTrust) Preferences.SetInt(TrustSeenKey, seen + 1);
        return StageDirector.GetLibrettoTactics(tactic, CutInParent, isKnown: seen == MatchesToKnowTrust);
    });

    /// What players add to an order, as far as the player wants to see or hear it.
    static (int CharacterId, bool PlayAnime, bool PlayBgm)[] ArtsFor(Tactics tactic)
    {
        var setting = new MatchEffectSetting();
        return [.. tactic.AvailableArtsCharacterIds.Where(id => Master.CharacterTacticArt.GetByCharacterId(id)?.animationExists == true)
            .Select(id => (Id: id, Plays: setting.GetPlayTacticArtAnimeAndBgm(id, true))).Where(art => art.Plays is not (false, false))
            .Select(art => (art.Id, art.Plays.Anime, art.Plays.Bgm))];
    }

    /// Why the match stops.
    IEnumerator ShowStopInformation() => Proceed(() =>
    {
        var scene = cutIn.GetStopInformationCutIn(isStopInformationShown || HasShortBanners);
        isStopInformationShown |= scene != null;
        return scene;
    });

    /// A duel names its own reason in a corner all the time.
    internal IEnumerator ShowDuelInformation(AtBatDrama.DramaPlayTimingType timing)
    {
        if (isStopInformationShown || Directing.IsBrief) yield break;
        isStopInformationShown = true;
        yield return Proceed(() => cutIn.GetDuelInformation(timing));
    }

    IEnumerator PickOffThrow(bool safe) => Proceed(() => StageDirector.GetPickOffThrow(Context.AtBat, CutInParent, safe));

    IEnumerator PlayLocked(Libretto libretto)
    {
        yield return Pause(5);
        using (Lock()) yield return Proceed(libretto.Play());
    }

    /// While a scene is on, the speed stays as it is and the field is silent.
    internal IDisposable Lock() => new Locked(this);

    void SetUiInteractable()
    {
        Context.Displays.Speed?.IsInteractable = locks == 0;
        Context.Displays.Figures?.IsPlaySe = locks == 0;
    }

    /// The first lesson is over before the match is.
    IEnumerator TutorialTransition()
    {
        leftForTutorial = true;     // the speed of the lesson isn't kept: she is to follow a match of her own
        yield return Wait.Seconds(0.5f);
        fadeSprite?.FadeStart(1);
        yield return Wait.Seconds(1.2f);
        using var cover = ModalScreenManager.I.GetLoadingHandler();
        cover.Show(LoadingScreen.ScreenType.TutorialWhite);
        TutorialScene.ChangeScene(new(TutorialProgress.MatchPartACompleted));
        yield return null;
    }

    sealed class Locked : IDisposable
    {
        Sequence? sequence;

        public Locked(Sequence sequence)
        {
            this.sequence = sequence;
            sequence.locks++;
            sequence.SetUiInteractable();
        }

        public void Dispose()
        {
            if (sequence == null) return;
            sequence.locks--;
            sequence.SetUiInteractable();
            sequence = null;
        }
    }
}
