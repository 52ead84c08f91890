/*
 * Shows the links of one card, their combined effects and a bow for the best level, and lets the
 * player reset them. SceneStart stores only the card's id, and Model looks the card up anew on
 * each use. Refresh fills the views from it, at the start, when the scene is unmasked and after a
 * reset. ResetLink runs as a coroutine that asks, fades the board out, refreshes it and fades it
 * in again.
 */
using System.Collections;
using Quorvin.Card;
using Quorvin.Scene.CharacterList;
using R3;

namespace Quorvin.Scene;

/// A girl's links and their effects.
[TipsTag("memories")]
[SceneManifest("MemorialLink", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MemorialLinkScene : SceneBase<MemorialLinkScene, Character>
{
    const float FadeSeconds = 0.3f;

    /// <summary>
    /// 0 when the scene was opened without a card; SceneBackKeyDelegate relies on that.
    /// </summary>
    ulong id;

    [Layout] readonly BaseSituationCard backSituationCard = null!;
    [Layout] readonly Text nameText = null!, asKnownAsText = null!, levelText = null!;
    [Layout] readonly MemorialLinkListView listView = null!;
    [Layout] readonly BaseLinkCharacterStatusDisplay characterStatusDisplay = null!;
    [Layout] readonly MemorialLinkIconList linkIconList = null!;
    [Layout] readonly Image bow = null!;
    [Layout] readonly Group board = null!;
    [Layout] readonly SceneObject touchPrevent = null!;
    [Layout] readonly Button resetButton = null!;

    // She may have changed on another screen in the meantime.
    Character? Model => Player.Character.GetCharacterById(id);

    protected override void OnCreated()
    {
        resetButton.OnOneClick(() => Run(ResetLink()));
        // The bow follows changes of the link data by itself, without a whole Refresh.
        Watch(() => Player.MemorialLink.Updated, _ => ShowBow());
    }

    protected override void SceneStart(Character? baseCharacter)
    {
        id = baseCharacter?.id ?? 0;
        // Only a card of rarity UR stays here. An unknown card or one of another rarity leads to
        // the list, before any view is filled.
        if (Model is not { Rarity: RarityEnum.UR } model)
        {
            CharacterListScene.ChangeScene(CharacterListViewMode.Default, 0, SceneOption.None);
            return;
        }
        backSituationCard.SetCardData(new NormalCardParam(model.SkinCharacter ?? model.CharacterMaster!));
        (nameText.Value, asKnownAsText.Value, levelText.Value) = (model.ProfileMaster?.FullName ?? "", model.CharacterMaster!.asKnownAs, $"{model.level}");
        Refresh();
        // Doesn't wait for the player's answer, so the stories below are requested while the
        // question is open.
        CheckBaseCharacterLinkExist(model);
        // Stories that were loaded before she had this rarity lack the scenes of her links.
        if (!Player.CharacterStory.GetByProfileId(model.CharacterProfileId).characters.Exists(stories => stories.characterId == model.characterId))
            NetworkManager.I.Connect(new(new CharacterStoryCharactersTask(model.CharacterProfileId)));
    }

    public override void Unmask()
    {
        base.Unmask();
        // Another scene on top, such as the one for photos, may have changed what is shown here.
        Refresh();
    }

    void Refresh()
    {
        if (Model is not { } model) return;
        // Has to come first, since the views and the bow read the levels afterwards.
        foreach (var link in model.MemorialLinks) link.CheckExcessAndRefreshLevel();
        listView.Set(model);
        characterStatusDisplay.Set(model);
        linkIconList.Set(model);
        ShowBow();
    }

    // Shows the bow in the color of her best thread.
    void ShowBow()
    {
        // DefaultIfEmpty supplies a 0 for a card without links, where Max would throw. Levels 1
        // and 4 give 4, hence the medium bow; the limits 3 and 5 match those of the threads in
        // MemorialLinkRibbon.
        int level = Model?.MemorialLinks.Select(link => link.level).DefaultIfEmpty().Max() ?? 0;
        bow.Picture = Picture.Find($"ui/memorials/bow-{(level >= 5 ? "long" : level >= 3 ? "medium" : "short")}");
    }

    // A girl who is linked to another card has to be released first.
    static void CheckBaseCharacterLinkExist(Character model)
    {
        if (model.LinkedMemorialLink is not { } other) return;
        // Yes empties the other card's link by sending null as its girl. No leaves the scene.
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("MemorialLinkInUseTitle"), Localize.I.Get("MemorialLinkInUseBody")).Subscribe(yes =>
        {
            if (yes) NetworkManager.I.Connect(new(new MemorialLinkUpdateCharacterTask(other.id, null)));
            else SceneManager.I.ChangePrevious();
        });
    }

    public override void SceneBackKeyDelegate()
    {
        // Hands the card's id back to the list, unlike SceneStart, which passes 0.
        if (id != 0 && SceneManager.I.PreviousSceneIs("CharacterList")) CharacterListScene.ChangeScene(CharacterListViewMode.Default, id, SceneOption.None);
        else base.SceneBackKeyDelegate();
    }

    IEnumerator ResetLink()
    {
        if (!MemorialLinkResetLogic.CanReset(id))
        {
            OkCancelDialog.OpenSimpleDialog(Localize.I.Get("MemorialLinkResetConfirmDialogTitle"), Localize.I.Get("MemorialLinkCannotResetDialogDescription"));
            yield break;
        }
        bool done = false;
        // The callback sets done, which stays false when the player cancels. The coroutine then
        // ends before touches are blocked.
        yield return MemorialLinkResetConfirmDialog.Ask(id, reset => done = reset);
        if (!done) yield break;
        // Stays active through both fades, so it must be switched off again on the last line.
        touchPrevent.Active = true;
        yield return board.FadeTo(0, FadeSeconds);
        // The board is fully transparent at this point, so the player doesn't see the links vanish
        // abruptly.
        Refresh();
        OkCancelDialog.OpenSimpleDialog(Localize.I.Get("MemorialLinkResetResultDialogTitle"), Localize.I.Get("MemorialLinkResetResultDialogDescription"));
        yield return board.FadeTo(1, FadeSeconds);
        touchPrevent.Active = false;
    }
}
