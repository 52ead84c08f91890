/*
 * Plays the given animations as one coroutine. StartAnimations shows the poster of the first
 * entry, then introduces the girls of each entry and returns to the previous scene. ShowPoster and
 * Introduce both end with Linger, which waits for a tap or for time and voice to run out. The
 * button and the arrival animation report to these coroutines through the two flags.
 */
using System.Collections;
using Quorvin.Scene.MyPage.LoginAnimation;

namespace Quorvin.Scene;

/// The girls of the week's scouting introduce themselves: first its poster, then one after the
/// other. Each part ends after a while, or by a tap once the girl has appeared.
[SceneManifest("LoginAnimation", LoadingScreenType = LoadingScreen.ScreenType.None, IgnoreHistory = true)]
public sealed class LoginAnimationScene : SceneBase<LoginAnimationScene, LoginAnimationData[]>
{
    const float IntervalForAuto = 4;

    /// <summary>
    /// The first is true while a tap may end the current part; the second records such a tap.
    /// </summary>
    bool there, tapped;

    [Layout] readonly ScoutPoster poster = null!;
    [Layout] readonly PosterTitle title = null!;
    [Layout] readonly Text description = null!, theme = null!;
    [Layout] readonly SceneObject opening = null!, stage = null!, ribbon = null!;
    [Layout] readonly ScoutGachaResultAnimation arrival = null!;
    [Layout] readonly Button fullScreenButton = null!, skipButton = null!;

    protected override void OnCreated()
    {
        ribbon.Active = false;
        // A tap that comes too early stores false and is therefore lost, not saved for later.
        fullScreenButton.OnOneClick(() => tapped = there);
        skipButton.OnOneClick(() => SceneManager.I.ChangePrevious());
    }

    protected override void SceneStart(LoginAnimationData[]? argument)
    {
        // Marked before anything plays, so an animation that the player skips does not come back
        // at the next visit.
        foreach (var entry in argument ?? []) entry.Played = true;
        Run(StartAnimations(argument ?? []));
    }

    IEnumerator StartAnimations(LoginAnimationData[] entries)
    {
        foreach (var (i, entry) in entries.Index())
        {
            // Ids that yield no character are passed over.
            var girls = entry.CharacterIds.Select(id => Master.Character.CreateCharacterByCharacterId(id, 1))
                .OfType<Character>().ToList();
            girls.ForEach(ScoutGachaResultAnimation.Prepare);
            // Later entries begin directly with their girls.
            if (i == 0) yield return ShowPoster(entry.Scouting);
            theme.Value = entry.Scouting.title;
            ribbon.Active = entry.Scouting.title != "";
            foreach (var girl in girls) yield return Introduce(girl);
        }
        // Also reached at once when the argument is null or empty.
        SceneManager.I.ChangePrevious();
    }

    IEnumerator ShowPoster(Gacha scouting)
    {
        poster.Show(scouting);
        (title.Value, description.Value) = (scouting.title, scouting.description);
        opening.Active = true;
        yield return Linger();
        opening.Active = false;
    }

    IEnumerator Introduce(Character girl)
    {
        // The flag left over from the previous Linger must be reset before the wait below, which
        // would otherwise end immediately.
        var one = arrival.Object.Copy<ScoutGachaResultAnimation>(stage);
        (one.FakeProbability, there) = (0, false);
        // Once set, the flag survives later events with other texts.
        one.OnEvent += text => there |= text == "Done";
        one.SetCharacter(girl);
        yield return Wait.Until(() => there);
        yield return Linger();
        // After a tap her line may still be running, and it must not overlap the next girl's.
        AudioManager.I.StopVoice();
        one.Object.Destroy();
    }

    /// Waits for the end of her line. Only the player can interrupt it.
    IEnumerator Linger()
    {
        (there, tapped) = (true, false);
        double begun = World.Time;
        // Without a tap both the time and the voice must be over: a line of two seconds still
        // holds for four, one of six seconds for six.
        yield return Wait.Until(() => tapped || World.Time - begun > IntervalForAuto && !AudioManager.I.IsAnyVoicePlaying());
    }

    /// <summary>
    /// Left empty so that the back key does nothing here. The skip button leaves early.
    /// </summary>
    public override void SceneBackKeyDelegate() { }
}
