namespace Quorvin.Match.Game.Play;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene;

/// The sounds of the spectators, the umpire and the announcer. The fans who are happy also jump.
public sealed class Stand : Component
{
    // The number of jumps by all fans of one side.
    const int ForRun = 4, ForHomeRun = 8;

    [Layout] readonly Sound seCrowd, seRunnersOn, seRain,
        seHit, seHomeRun, seGroan, seOut, seStrikeOut, seSafe, seChange;
    [Layout] readonly Crowd crowd = null!;
    [Layout] readonly BaseUmpire umpire = null!;

    protected override void OnCreated()
    {
        Context.Displays.Stand = this;
        Watch(Murmur, sound => AudioManager.I.PlaySeWithLoopAndFade(sound, fade: true));
    }

    protected override void OnDestroyed() => AudioManager.I.StopLoopAndFadeSe();

    Sound Murmur() => MatchCommonBg.SkyOf(Context.GameData?.weather ?? 0) == MatchCommonBg.CompressedWeather.Rainy ? seRain
        : Context.Displays.Figures?.HasRunner == true || Speed.Lingers ? seRunnersOn : seCrowd;

    /// Reacts as soon as the result of the play is visible.
    /// <param name="holdsWords">True while something else has to be shown before the text.</param>
    public void Answer(IUsableAtBat atBat, Func<bool> holdsWords)
    {
        umpire.Watch(atBat);
        Run(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            bool isKnown = Context.Sequence?.DramaViewEnable == true;      // already known from the duel
            if (!isKnown) Context.Displays.Announcer?.Watch();
            while (!isKnown && play.Share < Story.EndOf(atBat)) yield return null;
            Say(CallFor(atBat));
            Say(CheerFor(atBat));
            if (atBat.IsOffenceScored()) crowd.Cheer(atBat.IsPlayerTurn, atBat.IsHomeRun() ? ForHomeRun : ForRun);
            else if (atBat.IsHit()) crowd.Cheer(atBat.IsPlayerTurn, 1);
            else if (atBat.IsStrikeOut() || atBat.IsEndOffense()) crowd.Cheer(!atBat.IsPlayerTurn, 1);
            while (!isKnown && !atBat.IsHomeRun() && play.Share < Story.WordsFor(atBat)) yield return null;
            if (!isKnown && Sequence.SpeedXTimeUnit > 0) yield return null;     // waits until the ball is visible there, too
            while (!isKnown && holdsWords()) yield return null;
            Context.Sequence?.Scorekeeper.ShowOutcome(atBat);
            if (atBat.IsPlayerTurn && atBat.IsOffenceScored()) Context.Displays.TeamMember?.CheerRun(atBat);
            Context.Displays.Announcer?.SayAtBatResultComment(atBat);
        }
    }

    /// The seventh-inning stretch, before the home side bats.
    public void Stretch()
    {
        GetUp();
        if (!Sequence.IsHurried) Context.Displays.Announcer?.SayNow(Localize.I.Get("MatchFieldStretch"));
    }

    public void GetUp()
    {
        Say(seHit);
        foreach (bool isOwn in new[] { true, false }) crowd.Cheer(isOwn);
    }

    /// After a win.
    public void Celebrate()
    {
        Say(seHomeRun);
        crowd.Cheer(true, ForHomeRun);
    }

    static void Say(Sound sound) => Context.Displays.Figures?.Se(sound);

    Sound CallFor(IUsableAtBat atBat) =>
        atBat.IsEndOffense() ? seChange
        : atBat.IsStrikeOut() ? seStrikeOut
        : atBat.IsSuccessStealBase() ? seSafe
        : atBat.IsFailureStealBase() || atBat.IsCaughtBattingOut() ? seOut
        : Sound.None;

    /// The crowd is on the player's side.
    Sound CheerFor(IUsableAtBat atBat) =>
        !atBat.IsPlayerTurn ? atBat.IsOffenceScored() ? seGroan : Sound.None
        : atBat.IsHomeRun() ? seHomeRun
        : atBat.IsHit() ? seHit
        : atBat.IsEndOffense() && atBat.BeforeGameSituation?.baseSituation.IsScoringArea == true ? seGroan
        : Sound.None;
}
