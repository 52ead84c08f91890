namespace Quorvin.Dialog;

/// A girl arrives who was not drawn, with a word of hers, however rare she is. A tap leads on at any time.
public sealed class ScoutWelcomeAnimationDialog : DialogBase<ScoutWelcomeAnimationDialog, Character, bool>
{
    [Layout] readonly SceneObject stage = null!;
    [Layout] readonly ScoutGachaResultAnimation arrival = null!;
    [Layout] readonly Button fullScreenButton = null!;

    protected override void OnCreated() => fullScreenButton.OnOneClick(OnBackEvent);

    public override void Show(Character character)
    {
        stage.DestroyChildren();
        var girl = arrival.Object.Copy<ScoutGachaResultAnimation>(stage);
        girl.FakeProbability = 0;
        girl.SetCharacter(character, character.Rarity < RarityEnum.SR ? RarityEnum.SR : character.Rarity);
    }

    protected override void OnBackEvent()
    {
        AudioManager.I.StopVoice();
        stage.DestroyChildren();
        Close();
    }
}
