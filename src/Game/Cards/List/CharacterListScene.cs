/*
 * Runs the card list screen, whose modes share one grid and differ in their footers. OnCreated
 * ties each mode to a footer, SceneStart checks the requested mode, and LateStart loads data
 * before SetViewMode builds the first list. Later switches also go through SetViewMode, whether
 * from the lock and sell buttons, the back key or the return from the material screen. The field
 * viewmode holds the current mode and selects the footer, while arg keeps the mode of entry and,
 * on leaving, receives the selected card and scroll position.
 */
using System.Collections;
using Quorvin.Scene.CharacterList;
using R3;

namespace Quorvin.Scene;

/// The list of the club's members. The footer of the current mode decides what a tap on a card does.
[TipsTag("common")]
[SceneManifest("CharacterList", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed partial class CharacterListScene : SceneBase<CharacterListScene, CharacterListScene.Argument>
{
    public sealed class Argument
    {
        public CharacterListViewMode mode;

        /// The card that is selected at first; 0 for none. On the way back it is the one that the player had selected.
        public ulong selectedCharacterId;

        /// The card for which material cards are chosen.
        public LevelupCharacterSelectModeFooter.Argument? levelup;

        /// The scroll position when the player left the list.
        internal float? place;
    }

    /// <summary>
    /// Needs an entry for each mode that gets a footer in OnCreated. Known checks only the footers,
    /// so a mode without a title would throw in SetViewMode.
    /// </summary>
    static readonly Dictionary<CharacterListViewMode, string> viewModeTitles = new()
    {
        [CharacterListViewMode.Default] = "CharaListTitle",
        [CharacterListViewMode.Sell] = "CharaSellTitle",
        [CharacterListViewMode.Lock] = "CharaLockTitle",
        [CharacterListViewMode.StoreIn] = "CharaPutInTitle",
        [CharacterListViewMode.LevelupCharacterSelect] = "CharaLevelupCharacterSelectTitle",
    };

    readonly Dictionary<CharacterListViewMode, CharacterListViewFooter> characterListViewFooters = [];
    Argument arg = new();
    CharacterListViewMode viewmode;

    /// The mode for the return from a screen on top of this one. Null if it stays the same.
    CharacterListViewMode? modeAfterReturn;

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly SceneObject lockSellButtonRootObject = null!;
    [Layout] readonly ToggleButton lockButton = null!, sellButton = null!;
    [Layout] readonly CommandMenu moreMenu = null!;
    [Layout] readonly AnimCollector objAnimated = null!;
    [Layout] readonly ListModeFooter listModeFooter = null!;
    [Layout] readonly SellModeFooter sellModeFooter = null!;
    [Layout] readonly LockModeFooter lockModeFooter = null!;
    [Layout] readonly StoreInFooter storeInModeFooter = null!;
    [Layout] readonly LevelupCharacterSelectModeFooter levelupModeFooter = null!;
    [Layout] readonly Button materialButton = null!, turnButton = null!;
    [Layout] readonly AddCharacterCapacityButton addCharacterCapacityButton = null!;

    public Argument GetArg => arg;

    CharacterListViewFooter CurrentFooter => characterListViewFooters[viewmode];

    /// Whether the player can switch to the other modes.
    bool CanManage => viewmode is CharacterListViewMode.Default or CharacterListViewMode.Sell or CharacterListViewMode.Lock;

    public static void ChangeScene(CharacterListViewMode mode, ulong selectedCharacterId, SceneOption option) =>
        ChangeScene(new Argument { mode = mode, selectedCharacterId = selectedCharacterId }, option);

    /// Opens the choice of material cards for raising a girl's level.
    public static void ChangeLevelupMaterial(ulong baseCharacterId, List<ulong> stuffIds, List<Model.CharacterMaterial> materials) =>
        ChangeScene(new Argument { mode = CharacterListViewMode.LevelupCharacterSelect, levelup = new(baseCharacterId, stuffIds, materials) });

    public CharacterListViewMode GetCurrentViewMode() => viewmode;

    protected override void OnCreated()
    {
        characterListViewFooters[CharacterListViewMode.Default] = listModeFooter;
        characterListViewFooters[CharacterListViewMode.Sell] = sellModeFooter;
        characterListViewFooters[CharacterListViewMode.Lock] = lockModeFooter;
        characterListViewFooters[CharacterListViewMode.StoreIn] = storeInModeFooter;
        characterListViewFooters[CharacterListViewMode.LevelupCharacterSelect] = levelupModeFooter;
        sellModeFooter.OnSellDone += ForgetWhoLeft;
        storeInModeFooter.OnTaskDone += ForgetWhoLeft;
        addCharacterCapacityButton.SetAfterAddCapacityCallback(UpdateCharacterNum);
        // False only means that no new list is demanded; SetViewMode still makes one when stacking
        // starts or ends.
        lockButton.Set(on => SetViewMode(on ? CharacterListViewMode.Lock : CharacterListViewMode.Default, isRefresh: false));
        sellButton.Set(on => SetViewMode(on ? CharacterListViewMode.Sell : CharacterListViewMode.Default, isRefresh: false));
        // The mode reported by the material screen is only noted here. Unmask applies it when the
        // player comes back.
        materialButton.OnOneClick(() => MaterialCharacterListScene.Open(
            viewmode == CharacterListViewMode.Sell ? MaterialCharacterListScene.ViewMode.SellSelect : MaterialCharacterListScene.ViewMode.List,
            onReturn: mode => modeAfterReturn = mode));
        turnButton.OnOneClick(gridViewController.Get<ListItemRectangularStatusMode>()!.NextStatusMode);
        BindList();
        objAnimated.SetVisibility(false);
    }

    protected override void SceneStart(Argument? argument)
    {
        arg = argument ?? new();
        // The corrected mode is written back too, since the back key compares arg.mode to choose
        // between leaving and returning to the default mode.
        viewmode = arg.mode = Known(arg.mode);
        // Only the list footer gets the card from the argument; in another mode the selection
        // comes from that mode's own footer.
        listModeFooter.TargetCharacterId = arg.selectedCharacterId;
        if (viewmode == CharacterListViewMode.Default) LevelupSetupView.ClearSelectTab();
        // Has to precede LateStart, whose first list is filtered with the conditions read here.
        if (viewmode == CharacterListViewMode.LevelupCharacterSelect) filter.ChooseMaterials();
        Own(CharacterDetailDialog.CardChanges.Subscribe(TakeOverLock));
        Run(LateStart());
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToCharacterList);
    }

    CharacterListViewMode Known(CharacterListViewMode mode)
    {
        if (characterListViewFooters.ContainsKey(mode)) return mode;
        Log.Error($"[CharacterListScene] {mode} has no footer");
        return CharacterListViewMode.Default;
    }

    IEnumerator LateStart()
    {
        var request = new TaskListInfo(new OrderTask(), new UserTask(), new SuccessOrderTask(), new MemorialLinkTask());
        yield return NetworkManager.I.RequestSerialAsync(request);
        // On failure the coroutine ends here: the animated objects stay hidden and it builds no
        // list.
        if (!request.Success) yield break;
        objAnimated.SetVisibility(true);
        SetViewMode(viewmode, isRefresh: true);
        while (!gridViewController.IsReady) yield return null;
        // Restored only once the grid is ready. If no place was stored, the scroll target from
        // SetCharacterList stands.
        if (arg.place is { } place) gridViewController.Place = place;
        objAnimated.Play(false);
        if (CanManage) ExplainOnce();
    }

    public void SetViewMode(CharacterListViewMode nextMode, bool isRefresh)
    {
        // Default to Lock ends stacking and makes a new list, while Lock to Sell keeps the cards
        // and refreshes only their decoration. The comparison below needs the old viewmode, so it
        // has to precede the assignment.
        nextMode = Known(nextMode);
        // Cards are stacked only in the default mode.
        isRefresh |= CharacterListViewMode.Default == nextMode != (CharacterListViewMode.Default == viewmode);
        // CurrentFooter depends on viewmode, so the old footer exits before the assignment and the
        // new one enters after it. On the first call both are the same footer, which gets
        // OnModeExit before it was ever entered.
        CurrentFooter.OnModeExit();
        viewmode = nextMode;
        gridViewController.ClearAllTargetObject();
        CurrentFooter.OnModeEnter();
        // Comes after OnModeEnter, because SetCharacterList reads the target card of the new
        // footer.
        if (isRefresh) RefreshCharacterList();
        else listItemDecoration.Refresh();
        foreach (var cell in gridViewController.GetAllCharacterListItems())
            cell.TrainingButtonAvailable = cell.MemorialLinkButtonAvailable = nextMode == CharacterListViewMode.Default;
        characterNurtureStatus.MemorialLinkAvailable = nextMode == CharacterListViewMode.Default;
        lockSellButtonRootObject.Active = CanManage;
        lockButton.SetState(nextMode == CharacterListViewMode.Lock);
        sellButton.SetState(nextMode == CharacterListViewMode.Sell);
        characterNurtureStatus.Init();
        if (gridViewController.FindCharacterListStatus(CurrentFooter.TargetCharacterId)?.Chara is { } chosen) characterNurtureStatus.SetCharacterinfo(chosen);
        commonHeader.SetTitle(viewModeTitles[nextMode]);
        CurrentFooter.OnCharacterListChangeStarted();
    }

    public override void SceneBackKeyDelegate()
    {
        // The footer reacts first. If a request is running after that, or materials are being
        // chosen, the screen itself does nothing more.
        CurrentFooter.OnBack();
        if (SceneManager.I.Requesting || viewmode == CharacterListViewMode.LevelupCharacterSelect) return;
        // A list opened for selling goes back to the previous screen. One opened in the default
        // mode and then switched to selling returns to the default mode first.
        if (arg.mode != CharacterListViewMode.Default) SceneManager.I.ChangePrevious();
        else if (viewmode != CharacterListViewMode.Default) SetViewMode(CharacterListViewMode.Default, isRefresh: false);
        else SceneManager.I.GoBack(() => CharacterMenuScene.ChangeScene());
    }

    /// <summary>
    /// The card comes from the list footer even if another mode is active, matching SceneStart,
    /// which hands it to that same footer.
    /// </summary>
    public override void OnSceneChange() => (arg.selectedCharacterId, arg.place) = (listModeFooter.TargetCharacterId, gridViewController.Place);

    public override void Unmask()
    {
        RefreshCards();
        if (modeAfterReturn is { } mode && mode != viewmode) SetViewMode(mode, isRefresh: false);
        // Cleared so that a later return from some other screen doesn't switch the mode again.
        modeAfterReturn = null;
        base.Unmask();
    }

    protected override void OnDisabled() => Model.PlayerCharacter.newCharacter.Reset();
}
