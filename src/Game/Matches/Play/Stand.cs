namespace Quorvin.Match.Game.Play;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;
using Quorvin.Scene;

/// What is heard of the people on the stand, of the umpire and of the announcer.
public sealed class Stand : Component
{
    [Layout] readonly Sound seCrowd, seRunnersOn, seRain,
        seHit, seHomeRun, seGroan, seOut, seStrikeOut, seSafe, seChange;

    protected override void OnCreated()
    {
        Context.GameSequence.Stand = this;
        Watch(Murmur, sound => AudioManager.I.PlaySeWithLoopAndFade(sound, fade: true));
    }

    protected override void OnDestroyed() => AudioManager.I.StopLoopAndFadeSe();

    Sound Murmur() => MatchCommonBg.SkyOf(Context.GameData?.weather ?? 0) == MatchCommonBg.CompressedWeather.Rainny ? seRain
        : Context.GameSequence.LittleCharacter?.HasRunner == true ? seRunnersOn : seCrowd;

    /// As soon as it is seen what came of the play.
    public void Answer(IUsableAtBat atBat)
    {
        Run(Steps());

        IEnumerator Steps()
        {
            var play = new Beat();
            while (play.Share < Story.EndOf(atBat)) yield return null;
            Say(CallFor(atBat));
            Say(CheerFor(atBat));
            Context.GameSequence.TeamMember?.Hush();
            while (play.Share < Story.WordsFor(atBat)) yield return null;
            Context.GameSequence.Announcer?.SayAtBatResultComment(atBat);
        }
    }

    static void Say(Sound sound) => Context.GameSequence.LittleCharacter?.Se(sound);

    Sound CallFor(IUsableAtBat atBat) =>
        atBat.IsEndOffense() ? seChange
        : atBat.IsStrikeOut() ? seStrikeOut
        : atBat.IsSuccessStealBase() ? seSafe
        : atBat.IsFailureStealBase() || atBat.IsCaughtBattingOut() ? seOut
        : Sound.None;

    /// They are on the player's side, but they like a good hit.
    Sound CheerFor(IUsableAtBat atBat) =>
        atBat.IsHomeRun() ? seHomeRun
        : atBat.IsHit() ? seHit
        : atBat.IsEndOffense() && atBat.IsPlayerTurn && atBat.BeforeGameSituation?.baseSituation.IsScoringArea == true ? seGroan
        : Sound.None;
}
