using Quorvin.Card;
using Quorvin.Scene.MyPage.LoginAnimation;

namespace Quorvin.Scene;

/// New girls introduce themselves, one after the other. Each tap leads on.
[SceneManifest("LoginAnimation", LoadingScreenType = LoadingScreen.ScreenType.None, IgnoreHistory = true)]
public sealed class LoginAnimationScene : SceneBase<LoginAnimationScene, LoginAnimationData[]>
{
    const string Introduction = "voice_005";

    readonly Queue<Model.Master.Character> waiting = [];

    [Layout] readonly URNormalSituationCard card = null!;
    [Layout] readonly CharacterVoiceText voiceText = null!;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly Button fullScreenButton = null!, skipButton = null!;

    protected override void OnCreated()
    {
        fullScreenButton.OnOneClick(Next);
        skipButton.OnOneClick(() => SceneManager.I.ChangePrevious());
    }

    protected override void SceneStart(LoginAnimationData[]? argument)
    {
        foreach (var entry in argument ?? [])
        {
            entry.Played = true;
            foreach (int id in entry.CharacterIds)
                if (Master.Character.Get(id) is { } character) waiting.Enqueue(character);
        }
        Next();
    }

    void Next()
    {
        AudioManager.I.StopVoice();
        if (!waiting.TryDequeue(out var character))
        {
            SceneManager.I.ChangePrevious();
            return;
        }
        card.SetCardData(new NormalCardParam(character));
        nameText.Value = Master.CharacterProfile.Get(character.characterProfileId)?.FullName ?? "";
        new MyPageVoice.CardVoice(character.soundId, Introduction, new()).Play(voiceText);
    }

    protected override void OnFrame() => card.URSituationImage.Follow(voiceText.Mood);

    public override void SceneBackKeyDelegate() { }
}
