using Quorvin.Characters;
using Quorvin.Model;
using Quorvin.PlayProfileVoice;

namespace Quorvin.Scene;

/// Hands out the stamp of the day over the home screen.
[SceneManifest("LoginBonus", LoadingScreenType = LoadingScreen.ScreenType.None)]
public sealed class LoginBonusScene : SceneBase<LoginBonusScene, LoginBonus>
{
    const float Intro = 0.8f;

    [Layout] readonly NomalLoginBonusView nomalView = null!;
    [Layout] readonly LiveFigure girl = null!;
    [Layout] readonly CharacterVoiceText voiceText = null!;

    protected override void OnCreated() => nomalView.Object.Active = false;

    protected override void OnFrame() => girl.MouthOpen = voiceText.Mood != null && Mouth.Open;

    protected override void SceneStart(LoginBonus? loginBonus)
    {
        // Nobody may be caught on an empty sheet.
        if (loginBonus is not { HasNomalLoginBonus: true })
        {
            SceneManager.I.ChangePrevious();
            return;
        }
        After(Intro, () =>
        {
            nomalView.Object.Active = true;
            var (profile, voice) = LoginBonusVoice.PlayVoiceAtLoginBonus();
            girl.Person = PersonIds.Of(profile);
            voiceText.ContainsAndShowProfileVoiceText(profile, voice);
            nomalView.Initialize(loginBonus);
        });
        Watch(() => nomalView.IsFinished, finished =>
        {
            if (finished) SceneManager.I.ChangePrevious();
        });
    }

    /// A tap leads on.
    public override void SceneBackKeyDelegate() { }
}
