/*
 * Shows one card with its picture, values, four tabbed pages and the buttons that act on it. Load
 * wires the controls to handlers that read the fields at the moment of a press, and Show puts a
 * card and a display mode into those fields and redraws everything from them. SetViewMode switches
 * the pages and fills a page when it is first opened. Server actions end in Changed, which
 * refreshes the buttons and reports the card through CardChanges.
 */
using Quorvin.Card;
using R3;

namespace Quorvin.Dialog;

/// Everything about one card, and the actions for it. Always answers true.
public sealed class CharacterDetailDialog : DialogBase<CharacterDetailDialog, CharacterDetailDialog.Argument, bool>
{
    /// <summary>
    /// ShopCharacter makes IsOwn false, which hides the actions of an owned card, and it also hides
    /// the enlarge button. WareHouses keeps the owner's actions but not the home screen and skin
    /// buttons, which need Normal.
    /// </summary>
    public enum DisplayMode { Normal, ShopCharacter, WareHouses }
    /// <summary>
    /// The numbers serve as indexes into the tabs and into the views of SetViewMode, so a new mode
    /// must take the same position in all three.
    /// </summary>
    public enum TabMode { Status, Skill, Orivelle, MemorialLink }

    public sealed record Argument(ICharacter Character)
    {
        /// <summary>
        /// A caller that names no tab starts on the skills, although Status is the enum's zero
        /// value.
        /// </summary>
        public TabMode StartTabMode { get; init; } = TabMode.Skill;
        public DisplayMode DisplayMode { get; init; }

        /// Her place in the line-up from which the dialog was opened.
        public TeamCharacter? Place { get; init; }

        public bool UpdateCharacterAsset { get; init; }
        public bool TrainingAvailable { get; init; }
        public bool MemorialLinkAvailable { get; init; }
    }

    const float FadeTime = 0.2f;

    /// The server refuses to unlock a favorite that is in use.
    static readonly List<Reason> HandlingErrorCodes = [Reason.StaysLocked];

    /// <summary>
    /// Static, so that a list can listen without holding a dialog. Changed is the one place that
    /// sends into it.
    /// </summary>
    static readonly PerWorld<Subject<ICharacter>> Changes = new(() => new());

    /// <summary>
    /// The tabs whose pages already show the current card. Show empties it, or the next card would
    /// meet pages that still describe the previous one.
    /// </summary>
    readonly HashSet<TabMode> filled = [];

    [Layout] readonly CommonBackButton commonBackButton = null!;
    [Layout] readonly BaseSituationCard situationCard = null!;
    [Layout] readonly ProfileDetail profileDetail = null!;
    [Layout] readonly RarityDetail rarityDetail = null!;
    [Layout] readonly TrustMark trustMark = null!;
    [Layout] readonly LevelPlate levelPlate = null!;
    [Layout] readonly MemberValues values = null!;
    [Layout] readonly StrengthInPlace strengthInPlace = null!;

    /// In the order of the modes.
    [Layout] readonly List<Toggle> tabs = [];
    [Layout] readonly CharacterDetailStatus statusView = null!;
    [Layout] readonly CharacterDetailSkill skillView = null!;
    [Layout] readonly CharacterDetailOrivelle orivelleView = null!;
    [Layout] readonly CharacterDetailMemorialLink memorialLinkView = null!;

    [Layout] readonly ToggleButton lockCharacterButton = null!;
    [Layout] readonly Button statusSwitchButton = null!, statusEffortButton = null!, voiceButton = null!, characterDescriptionButton = null!;
    [Layout] readonly Button myPageFavoriteButton = null!, homeCharacterButton = null!, skinButton = null!, memorialLinkSceneButton = null!,
        trainingSceneButton = null!;
    [Layout] readonly CharacterDetailVoice voice = null!;

    /// Her picture in the size of the window.
    [Layout] readonly Group maximizedCanvasGroup = null!;
    [Layout] readonly BaseSituationCard maximizedSituationCard = null!;
    [Layout] readonly Button maximizeButton = null!, closeMaximizeButton = null!;

    ICharacter character = null!;
    DisplayMode mode;
    /// <summary>
    /// Which lines of the values are on display. The switch button asks for the opposite, and
    /// SwitchStatusMode stores the answer.
    /// </summary>
    bool isShowPitcherStatus;

    /// Reports a card that was locked, unlocked or chosen for the home screen, for the list behind the dialog.
    public static Observable<ICharacter> CardChanges => Changes.Value;

    /// <summary>
    /// A chosen skin takes precedence over the card's own picture. This is read anew on each use,
    /// so a skin change shows without storing anything here.
    /// </summary>
    Model.Master.Character Picture => character.SkinCharacter ?? character.CharacterMaster!;

    public override void Load()
    {
        commonBackButton.OverrideBackButtonEvent = () => Close(true);
        commonBackButton.SetTitle("CharacterDetailTitle");
        // A toggle also reports when it goes off. Without the filter, the tab being left would
        // open its own page again.
        foreach (var (i, tab) in tabs.Index()) Own(tab.Changes.Where(on => on).Subscribe(_ => SetViewMode((TabMode)i)));
        maximizeButton.OnOneClick(() => ShowMaximizedCard(true));
        closeMaximizeButton.OnOneClick(() => ShowMaximizedCard(false));
        statusSwitchButton.OnOneClick(() => SwitchStatusMode(!isShowPitcherStatus));
        statusEffortButton.OnOneClick(() => StatusEffortValueDialog.Open(character));
        // A card of rarity UR speaks with the voice of the picture it wears, skin included. Other
        // cards use their own card's voice.
        voiceButton.OnClick(() => voice.PlayVoice(character.Rarity == RarityEnum.UR ? Picture : character.OwnCard()!));
        characterDescriptionButton.OnOneClick(() => GuideDialog.OpenCharacterProfile(character.CharacterProfileId));
        lockCharacterButton.Set(_ => SwitchLock());
        // Answers a press while ShowButtons has disabled the toggle, which happens for a favorite
        // that is linked or in a drill.
        lockCharacterButton.ActionToggleDisabled = () => NeededFavorite.Explain(character);
        myPageFavoriteButton.OnOneClick(() => HomeGirls.MakePartner(character.CharacterProfileId, character, Changed));
        homeCharacterButton.OnOneClick(() => HomeGirls.Greet(character, Changed));
        // The skin dialog answers false when it is left without a change, and then the picture
        // needs no redraw.
        skinButton.OnOneClick(() => CharacterSkinChangeDialog.OpenAsObservable(character).Where(changed => changed).Subscribe(_ => ShowPicture()));
        trainingSceneButton.OnOneClick(() => GoTo(() => CharacterTrainingScene.ChangeScene(character.Id)));
        memorialLinkSceneButton.OnOneClick(() => GoTo(() => MemorialLinkScene.ChangeScene(character as Character)));
    }

    /// <summary>
    /// Closes the dialog with its usual answer before the current scene is told to leave for the
    /// new screen.
    /// </summary>
    void GoTo(Action screen)
    {
        Close(true);
        SceneManager.I.CurrentScene!.Leave(screen);
    }

    /// <summary>
    /// With the enlarged picture open, back closes just that picture, and a second back closes the
    /// dialog.
    /// </summary>
    protected override void OnBackEvent()
    {
        if (maximizedCanvasGroup.Object.Active) ShowMaximizedCard(false);
        else Close(true);
    }

    /// <summary>
    /// The card and the mode must be stored first, because IsOwn, IsRival, Picture and the methods
    /// called below read them. The enlarged picture is reset as well, so a dialog closed with it
    /// open doesn't start with it.
    /// </summary>
    public override void Show(Argument argument)
    {
        (character, mode) = (argument.Character, argument.DisplayMode);
        (maximizedCanvasGroup.Object.Active, maximizedCanvasGroup.Alpha) = (false, 0);
        ShowPicture();
        profileDetail.Set(character, mode == DisplayMode.ShopCharacter);
        rarityDetail.Set(character);
        trustMark.Set(character);
        // The mark may have hidden itself in Set. The &= keeps that decision and can only hide it
        // further, for a rival.
        trustMark.Object.Active &= !IsRival;
        levelPlate.Set(character);
        values.Show(character);
        strengthInPlace.Show(argument.Place);
        SwitchStatusMode(character.IsPitcherForThumbnail);
        // These buttons depend on the card and the mode alone, so they can be refreshed after each
        // server action. The training and link buttons below also need the argument, which isn't
        // kept, and are therefore set here once.
        ShowButtons();
        trainingSceneButton.Object.Active = IsOwn && argument.TrainingAvailable;
        trainingSceneButton.Object.Find<Text>("label").Value = CharacterTrainingScene.NameFor(character);
        memorialLinkSceneButton.Object.Active = IsOwn && argument.MemorialLinkAvailable && character.Rarity == RarityEnum.UR;

        tabs[(int)TabMode.Orivelle].Object.Active = !IsRival;
        tabs[(int)TabMode.MemorialLink].Object.Active = !IsRival && character.Rarity == RarityEnum.UR;
        // Must come before the tab is switched on, since that may already call SetViewMode, which
        // would find the old card's tabs still marked as filled.
        filled.Clear();
        tabs[(int)argument.StartTabMode].IsOn = true;
        // Needed when the start tab was already on from the previous card and its toggle reports
        // no change. If the toggle did report, this second call finds the page filled and changes
        // nothing.
        SetViewMode(argument.StartTabMode);
    }

    /// <summary>
    /// Shows one page and hides the others. The page is filled on its first opening for this card,
    /// so later visits keep its state, such as the scroll position.
    /// </summary>
    void SetViewMode(TabMode next)
    {
        // Same order as TabMode: Skill is 1 and selects skillView.
        ICharacterDetailComponent[] views = [statusView, skillView, orivelleView, memorialLinkView];
        foreach (var (i, view) in views.Index()) view.Object.Active = i == (int)next;
        // Add returns true just for a tab that wasn't in the set yet, so Set runs once per card
        // and tab.
        if (filled.Add(next)) views[(int)next].Set(character);
    }

    void SwitchStatusMode(bool isPitcherMode)
    {
        isShowPitcherStatus = isPitcherMode;
        values.ShowLines(character, isPitcherMode);
    }

    /// <summary>
    /// Built anew on each use, so the small and the enlarged picture both follow the current skin
    /// and uniform.
    /// </summary>
    NormalCardParam PictureParam => new(Picture) { Uniform = character.Uniform };

    void ShowPicture() => situationCard.SetCardData(PictureParam);

    /// <summary>
    /// Fades the enlarged picture in or out. The group has to be active during both fades to be
    /// seen, and it goes inactive after fading out, which is also how OnBackEvent knows that it is
    /// closed.
    /// </summary>
    void ShowMaximizedCard(bool show)
    {
        maximizedCanvasGroup.Object.KillTweens();       // a second press continues from the current state
        if (show) maximizedSituationCard.SetCardData(PictureParam);
        maximizedCanvasGroup.Object.Active = true;
        maximizedCanvasGroup.FadeTo(show ? 1 : 0, FadeTime).Then(() => maximizedCanvasGroup.Object.Active = show);
    }

    /// <summary>
    /// True for a stored card of the player that is not a material. A card without a master gives
    /// null here, which is not false, so it doesn't count as owned.
    /// </summary>
    bool IsOwn => mode != DisplayMode.ShopCharacter && character is { Id: not 0, NotOwnCharacter: false } && character.CharacterMaster?.IsMaterial() == false;

    // The card belongs to another school: it has no trust, and no use in training.
    bool IsRival => character.Uniform != null;

    /// <summary>
    /// Sets the buttons from the card's present state. Show calls it, and so do Changed and the
    /// error path of SwitchLock, so it must not rely on anything that is known only while opening.
    /// </summary>
    void ShowButtons()
    {
        bool atHome = IsOwn && mode == DisplayMode.Normal;
        maximizeButton.Object.Active = mode != DisplayMode.ShopCharacter;
        voiceButton.Object.Active = Picture.soundId != 0;
        characterDescriptionButton.Object.Active = IsOwn;
        statusSwitchButton.Object.Active = character.IsPitcher();
        statusEffortButton.Object.Active = IsOwn && character.StatusEffort is { Zero: false };
        lockCharacterButton.Object.Active = IsOwn;
        lockCharacterButton.SetState(character.Favorite);
        // Blocks unlocking alone: a card that isn't a favorite yet can still be locked, even while
        // it is linked or in a drill.
        lockCharacterButton.ToggleDisabled = character.Favorite && (character.IsMemorialLinked || character.InDrill);
        skinButton.Object.Active = atHome && character.Rarity == RarityEnum.UR;
        // The master can't be null where it is read, because atHome includes IsOwn, which has
        // already checked it.
        myPageFavoriteButton.Object.Active = homeCharacterButton.Object.Active = atHome && character.CharacterMaster!.canBeMypageCharacter;
        // Without loaded home data both comparisons below are false, and the two buttons open as
        // if she had neither role.
        var home = Player.Mypage.Data?.mypage;
        myPageFavoriteButton.OpenUnless(home?.playerTrustedCharacterId == character.Id ? "DetailIsPartner" : null);
        homeCharacterButton.OpenUnless(home?.playerHomeCharacterId == character.Id ? "DetailIsGreeter" : null);
    }

    /// <summary>
    /// Asks the server to turn the favorite mark around. The first list holds cards to lock and the
    /// second those to unlock, so her id goes into the one that her present state calls for. The
    /// flag tells the task whether she is in the warehouse.
    /// </summary>
    void SwitchLock()
    {
        List<ulong> her = [character.Id];
        bool stored = Player.Warehouses.Characters.Any(card => card.id == character.Id);
        NetworkManager.I.Connect(new TaskListInfo(character.Favorite
            ? new CharactersFavoriteTask([], her, stored)
            : new CharactersFavoriteTask(her, [], stored))
        {
            OnSuccess = Changed,
            OnError = error =>
            {
                // The toggle may already show the state that was asked for. This sets it back to
                // character.Favorite.
                ShowButtons();
                NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes);
            },
        });
    }

    /// <summary>
    /// Runs after a successful lock, and is handed to HomeGirls as the callback for both home
    /// screen choices. The dialog's own buttons are refreshed before listeners hear of the card.
    /// </summary>
    void Changed()
    {
        ShowButtons();
        Changes.Value.OnNext(character);
    }
}
