namespace Quorvin.Dialog;

/// A girl arrives who was not drawn, and says a line regardless of her rarity. A tap shows her card, the next one leads on.
public sealed class ScoutWelcomeAnimationDialog : DialogBase<ScoutWelcomeAnimationDialog, Character, bool>
{
    bool isCardSeen;
    ScoutGachaResultAnimation? girl;

    [Layout] readonly SceneObject stage = null!;
    [Layout] readonly ScoutGachaResultAnimation arrival = null!;
    [Layout] readonly Button fullScreenButton = null!;

    protected override void OnCreated() => fullScreenButton.OnOneClick(OnBackEvent);

    public override void Show(Character character)
    {
        stage.DestroyChildren();
        girl = arrival.Object.Copy<ScoutGachaResultAnimation>(stage);
        girl.FakeProbability = 0;
        girl.OnEvent += _ => isCardSeen = true;
        girl.SetCharacter(character, character.Rarity < RarityEnum.SR ? RarityEnum.SR : character.Rarity);
    }

    protected override void OnBackEvent()
    {
        if (!isCardSeen)
        {
            girl?.ShowCard();
            return;
        }
        AudioManager.I.StopVoice();
        stage.DestroyChildren();
        Close();
    }
}
