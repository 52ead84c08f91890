namespace Quorvin.Scene;

/// A new player chooses her first girl.
[SceneManifest("TutorialCharacterGift", ClearHistory = true, LeftInTutorial = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TutorialCharacterGiftScene : SceneBase<TutorialCharacterGiftScene>
{
    [Layout] readonly SceneObject content = null!;
    [Layout] readonly GiftSelectListView giftSelectListView = null!;

    /// The girls' poses side by side.
    [Layout] readonly string[] poses = [];

    protected override void OnCreated()
    {
        foreach (var (id, pose) in SharedConstants.I.tutorial.distributionCharacterIds.Zip(poses))
            if (Master.Character.Get(id) is { } card)
                Layouts.Get(GiftSelectListItem.Path).Copy<GiftSelectListItem>(content).Set(card, pose, giftSelectListView);
    }

    /// The back key closes only the details, not the choice.
    public override void SceneBackKeyDelegate()
    {
        if (!giftSelectListView.Object.Active) return;
        giftSelectListView.Close();
        AudioManager.I.PlaySe(Sound.Cancel);
    }
}
