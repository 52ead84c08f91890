/*
 * Lays out one list item for each girl on offer and leaves the rest to the details view, which an
 * item fills and opens when it is pressed.
 */
namespace Quorvin.Scene;

/// A new player chooses her first girl.
[SceneManifest("TutorialCharacterGift", ClearHistory = true, LeftInTutorial = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TutorialCharacterGiftScene : SceneBase<TutorialCharacterGiftScene>
{
    [Layout] readonly SceneObject content = null!;
    [Layout] readonly GiftSelectListView giftSelectListView = null!;

    protected override void OnCreated()
    {
        // An id without a card in the master data is passed over, so the list can be shorter than
        // the ids.
        foreach (int id in SharedConstants.I.tutorial.distributionCharacterIds)
            if (Master.Character.Get(id) is { } card)
                Layouts.Get(GiftSelectListItem.Path).Copy<GiftSelectListItem>(content).Set(card, giftSelectListView);
    }

    /// The back key closes only the details, not the choice.
    public override void SceneBackKeyDelegate()
    {
        // With the details closed, the key does nothing and makes no sound.
        if (!giftSelectListView.Object.Active) return;
        giftSelectListView.Close();
        AudioManager.I.PlaySe(Sound.Cancel);
    }
}
