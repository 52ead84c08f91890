/*
 * Shows featured cards one at a time, with thumbnails to pick a card and a button to compare it
 * with its next rarity. The static Open loads the cards and raises them to their maximum, and Show
 * makes the thumbnails and chooses the first. Choose settles the two forms of a card, then
 * ShowForm displays one of them and ends in ShowPage, which fills the page of the current tab. The
 * tabs call ShowPage directly, so it relies on the form that ShowForm stored last.
 */
using Quorvin.Card;
using R3;

namespace Quorvin.Dialog;

/// The featured girls of a scouting, one after another.
public sealed class ScoutPickupDialog : DialogBase<ScoutPickupDialog, ScoutPickupDialog.Argument>
{
    /// <param name="maxMode">Shows the cards fully raised, including their awakenings.</param>
    public sealed record Argument(string message, List<Character> characters, bool maxMode);

    const float FadeTime = 0.4f;

    Argument argument = null!;
    /// <summary>
    /// The two forms between which the awakening button switches. The upper one is null if there is
    /// nothing to compare, and the button is then hidden.
    /// </summary>
    Character? lowerRarityCharacter, upperRarityCharacter;
    Character shown = null!;

    [Layout] readonly Text message = null!, asKnownAsText = null!, nameText = null!, descriptionText = null!;
    [Layout] readonly Group face = null!;
    [Layout] readonly Image picture = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly MemberValues values = null!;
    [Layout] readonly Button closeButton = null!, awakeningButton = null!, detailButton = null!;
    [Layout] readonly ScrollView strip = null!;
    [Layout] readonly SceneObject thumbs = null!, headTemplate = null!, afterAwakeningWarning = null!;

    /// The tabs for her values and the pages of her details.
    [Layout] readonly List<Toggle> tabs = [];
    [Layout] readonly SceneObject valuesView = null!;
    [Layout] readonly CharacterDetailStatus statusView = null!;
    [Layout] readonly CharacterDetailSkill skillView = null!;
    [Layout] readonly CharacterDetailOrivelle cardsView = null!;

    protected override void OnCreated()
    {
        // Only the tab that turns on redraws the page; the one that turns off is ignored.
        foreach (var tab in tabs) Own(tab.Changes.Where(on => on).Subscribe(_ => ShowPage()));
        closeButton.OnOneClick(Close);
        awakeningButton.OnOneClick(() => ShowForm(shown == lowerRarityCharacter ? upperRarityCharacter! : lowerRarityCharacter!));
        detailButton.OnOneClick(() => CharacterDetailDialog.Open(new(shown) { DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter }));
    }

    /// Opens it with the featured girls of a scouting.
    public static void Open(Gacha gacha)
    {
        var request = new ScoutAttentionCharactersTask(gacha.id);
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () => Open(new Argument(Localize.I.Get("ScoutPickupHint"),
                [.. request.Response!.characters.Select(girl => Master.Character.Get(girl.characterId)).OfType<Model.Master.Character>().Select(Strongest)],
                maxMode: true)),
            OnError = ScoutConfirmProxy.ShowErrorDialog,
        });
    }

    /// <summary>
    /// Makes a character from the master data instead of taking one from the player's roster, at
    /// maximum level and with its skills at their highest level.
    /// </summary>
    static Character Strongest(Model.Master.Character card)
    {
        var girl = card.CreateCharacter(card.GetMaxLevel(false));
        girl.SkillInitAll();
        girl.ReplaceToLevelMaxSkills();
        return girl;
    }

    public override void Show(Argument argument)
    {
        // Choose reads the field, so it must be set before the first call below.
        this.argument = argument;
        message.Value = argument.message;
        thumbs.DestroyChildren();
        foreach (var girl in argument.characters)
        {
            var one = headTemplate.Copy<Button>(thumbs);
            one.Object.Find<Image>("head").Picture = CardPictures.Of(girl.CharacterMaster!, view: CardView.Head);
            one.OnOneClick(() => Choose(girl));
        }
        strip.NormalizedPosition = System.Numerics.Vector2.Zero;
        Choose(argument.characters[0]);
    }

    void Choose(Character girl)
    {
        // Thumbnails were added in the order of the characters, so they are paired by position.
        // Comparing with the chosen girl rather than the form on display keeps her thumbnail
        // marked after a switch to the upper form.
        foreach (var (one, other) in thumbs.Children.Zip(argument.characters)) one.Find("selected")!.Active = other == girl;
        lowerRarityCharacter = girl;
        // All three are needed: maxMode, a card that can awaken and a next rarity. The next card
        // is raised like the first, so that both are compared at their maximum.
        upperRarityCharacter = argument.maxMode && girl.CharacterMaster is { CanAwaken: true, NextRarity: { } next } ? Strongest(next) : null;
        awakeningButton.Object.Active = upperRarityCharacter != null;
        ShowForm(girl);
    }

    void ShowForm(Character form)
    {
        // Set first, because ShowPage below fills its page from it.
        shown = form;
        var card = form.CharacterMaster!;
        picture.Picture = CardPictures.Of(card);
        face.FadeTo(0, FadeTime).From();
        rarity.Rarity = form.Rarity;
        (asKnownAsText.Value, nameText.Value, descriptionText.Value) =
            (card.asKnownAs, form.ProfileMaster?.FullName ?? "", form.ProfileMaster?.description ?? "");
        values.Show(form);
        afterAwakeningWarning.Active = form == upperRarityCharacter;
        ShowPage();
        // This depends on the upper form even while the lower one is on display. If the upper form
        // is UR, the lower one gets "AfterOrivelleAwakening" and the upper one
        // "BeforeOrivelleAwakening", as the label names the form that a press leads to.
        string to = upperRarityCharacter?.Rarity == RarityEnum.UR ? "OrivelleAwakening" : "Awakening";
        awakeningButton.Object.Find<Text>("label").Value = Localize.I.Get((form == upperRarityCharacter ? "Before" : "After") + to);
    }

    void ShowPage()
    {
        // The first tab is for the values and has no entry in pages, so tab 1 becomes page 0. The
        // first tab gives -1 and no active tab gives -2; both show the values.
        int page = tabs.FindIndex(tab => tab.IsOn) - 1;
        // The order must match that of the tabs after the first.
        ICharacterDetailComponent[] pages = [skillView, statusView, cardsView];
        valuesView.Active = page < 0;
        foreach (var (i, view) in pages.Index()) view.Object.Active = i == page;
        // Only the visible page is filled, so a change of tab or form has to come through here.
        if (page >= 0) pages[page].Set(shown);
    }
}
