namespace Quorvin.Scene;

/// Chooses what is used up for a girl, and shows what she would get out of it. The choice itself belongs to the screen.
public sealed partial class LevelupSetupView : Component
{
    public enum TabMode { Bear, Player }

    static readonly PerWorld<int> selectTab = new(() => 0);

    [Layout] readonly GrowthPanel panel = null!;
    [Layout] readonly Button levelupButton = null!, redoExcessButton = null!;
    [Layout] readonly SceneObject levelupMaterialPlayers = null!, levelupMaterialBears = null!;
    [Layout] readonly Text requireClubBudget = null!, upperLimitLevelWarning = null!;
    [Layout] readonly LevelupMagnificationDisplay levelupMagnification = null!;
    [Layout] readonly TabController materialTabController = null!;

    TabMode tabMode;

    /// The tab that was open last. It outlives the screen, which closes while somebody is chosen.
    public static int SelectTab { get => selectTab.Value; private set => selectTab.Value = value; }

    public ulong TargetCharacterId { get; set; }
    public List<ulong> StuffCharacterId { get; set; } = [];
    public List<CharacterMaterial> SelectedMaterials { get; set; } = [];

    /// For explanations.
    public SceneObject Materials => levelupMaterialBears;

    Character? TargetPlayerCharacter => Player.Character.GetCharacterById(TargetCharacterId);
    List<Character> Stuffs => [.. StuffCharacterId.Select(Player.Character.GetCharacterById).OfType<Character>()];
    bool AnythingChosen => StuffCharacterId.Count + SelectedMaterials.Count > 0;

    static ulong ClubBudget => Player.User.User?.clubBudget ?? 0;

    public static void ClearSelectTab() => SelectTab = 0;

    public static void UpdatePossessionMaterials(Action onComplete) => NetworkManager.I.Connect(new(new CharacterMaterialsTask()) { OnSuccess = onComplete });

    protected override void OnCreated()
    {
        levelupButton.OnOneClick(StartLevelup);
        redoExcessButton.OnOneClick(RedoExcess);
        autoSelectButton.OnOneClick(AutoSelectBearMax);
        limitBreakButton.OnOneClick(AutoSelectLimitBreak);
        autoSelectPotentialButton.OnOneClick(SelectPotentialMaterialsAutomatically);
        materialTabController.SetTabClickAction((int)TabMode.Bear, () => Open(TabMode.Bear));
        materialTabController.SetTabClickAction((int)TabMode.Player, () => Open(TabMode.Player));
        foreach (var slot in levelupMaterialBears.AllInChildren<CharacterListItemSquareWithAmount>(inactive: true))
            BindSlot(slot.button, slot.CharacterListItem, ChooseMaterials);
        foreach (var slot in levelupMaterialPlayers.AllInChildren<CharacterListItemSquareWithLevel>(inactive: true))
            BindSlot(slot.button, slot.CharacterListItem, ChooseGirls);
    }

    // What lies in a slot takes the press, too.
    static void BindSlot(Button slot, CharacterListItem item, Action choose)
    {
        slot.OnOneClick(choose);
        item.GetButton().OnOneClick(choose);
        item.SetDetailJumpEnable(true);
    }

    void ChooseMaterials() => MaterialCharacterListScene.ChangeScene(new MaterialCharacterListScene.Argument
    {
        mode = MaterialCharacterListScene.ViewMode.LevelUpSelect,
        targetCharacter = TargetPlayerCharacter,
        playerStuff = StuffCharacterId,
        materialCharacters = SelectedMaterials,
    });

    void ChooseGirls() => CharacterListScene.ChangeLevelupMaterial(TargetCharacterId, StuffCharacterId, SelectedMaterials);

    void Open(TabMode tab)
    {
        (tabMode, SelectTab) = (tab, (int)tab);
        OfferAutomaticSelections();
    }

    public void SetMaterialTabMode(int tab) => materialTabController.SetTab(tab);

    public void SetLevelupCampaignMagnification() => levelupMagnification.SetLevelupCampaignMagnification(Player.LevelupCampaign.Data);

    /// Draws everything anew.
    public void Reload()
    {
        if (TargetPlayerCharacter is not { } target) return;
        var training = TrainingOf(target);
        panel.Show(target);
        if (AnythingChosen) panel.Preview(target, training);
        upperLimitLevelWarning.Object.Active = target.IsMaxLevel();
        requireClubBudget.Value = $"{training.Price:N0}";
        requireClubBudget.Colour = Theme.Colour((ulong)training.Price > ClubBudget ? "danger.text" : "ink.text");
        levelupButton.Interactable = IsPossible(training);
        ShowSlots(target);
        OfferAutomaticSelections();
    }

    /// Another view begins, in which she is as she is.
    public void HidePreview()
    {
        if (TargetPlayerCharacter is { } target) panel.Show(target);
    }

    Training TrainingOf(Character target) => new(target, Stuffs, SelectedMaterials, Player.LevelupCampaign.Data?.levelupCampaign);

    bool IsPossible(Training training) => AnythingChosen && (ulong)training.Price <= ClubBudget;

    void ShowSlots(Character target)
    {
        var stuffs = Stuffs;
        foreach (var (i, slot) in levelupMaterialPlayers.AllInChildren<CharacterListItemSquareWithLevel>(inactive: true).Index())
        {
            slot.SetCharacter(stuffs.ElementAtOrDefault(i));
            if (i < stuffs.Count) Fill(slot.CharacterListItem, stuffs[i], target);
        }
        foreach (var (i, slot) in levelupMaterialBears.AllInChildren<CharacterListItemSquareWithAmount>(inactive: true).Index())
        {
            slot.SetCharacter(SelectedMaterials.ElementAtOrDefault(i));
            if (i >= SelectedMaterials.Count) continue;
            slot.SetAmount(SelectedMaterials[i].amount);
            Fill(slot.CharacterListItem, SelectedMaterials[i], target);
        }
    }

    static void Fill(CharacterListItem item, ICharacter material, Character target)
    {
        item.SetMaterialLevelUpBonusIndication(CharacterLevelupExtensions.GetLevelupBonus(material, target));
        item.Object.CompleteTweens();
        item.Rect.Pop();
    }

    void RedoExcess()
    {
        if (TargetPlayerCharacter is not { } target) return;
        if (target.Excesses.Count() == 0)
        {
            OkCancelDialog.OpenSimpleDialog(Localize.I.Get("RedoExcessUnableTitle"), Localize.I.Get("RedoExcessUnable"));
            return;
        }
        var without = target.Copy();
        without.excesses = new();
        without.RefreshStatus();
        RedoExcessConfirmDialog.Open(new(without, target.Excesses) { OnSubmittedCallback = Reload });
    }
}
