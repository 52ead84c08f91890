namespace Quorvin.GUI;

/// A girl's card with the badges that a screen needs. A layout may leave out any of them.
public class CharacterListItem : Component
{
    [Layout] bool enableLongPress;

    /// A tap toggles the selection frame. In other layouts the list handles taps: a second handler on the button would never run.
    [Layout] readonly bool enableToggleSelection;

    [Layout] readonly ConditionMark? condition;
    [Layout] readonly SceneObject? selectionFrame;
    [Layout] readonly Visual? positionImage;
    [Layout] readonly LevelUpBonusBadge? levelUpBonus;
    [Layout] readonly SceneObject? levelupBonusParent;
    [Layout] readonly RaycastBlocker? raycastBlocker;

    int shownSkin;

    public ICharacter? Model { get; private set; }

    public CharacterDetailDialog.DisplayMode DetailDisplayMode { get; set; }
    public CharacterDetailDialog.TabMode DetailTabMode { get; set; } = CharacterDetailDialog.TabMode.Skill;
    public bool TrainingButtonAvailable { get; set; }
    public bool MemorialLinkButtonAvailable { get; set; }
    public bool UpdateCharacterAssetOnJumpDetail { get; set; }

    public bool IsSelected
    {
        get => selectionFrame?.Active == true;
        set => selectionFrame?.Active = value;
    }

    CharacterThumbnailBasis? Thumbnail => field ??= Object.InChildren<CharacterThumbnailBasis>(inactive: true);

    public Button GetButton() => Object.GetOrAdd<Button>();

    protected override void OnCreated()
    {
        if (enableToggleSelection) GetButton().OnOneClick(ToggleSelection);
        GetButton().OnLongPress(() =>
        {
            if (!enableLongPress) return;
            AudioManager.I.PlaySe(Sound.Press);
            OpenDetail();
        });
    }

    void ToggleSelection()
    {
        AudioManager.I.PlaySe(Sound.Press);
        IsSelected = !IsSelected;
    }

    /// Null keeps the last picture.
    public virtual void SetCharacter(ICharacter? character, bool skinOn)
    {
        Model = character;
        if (character == null) return;
        shownSkin = character.SkinCharacterId;
        Thumbnail?.SetCharacter(character, skinOn);
        SetConditionIconForce(character.Condition);
    }

    // Her picture may have been changed in another screen or dialog.
    protected override void OnFrame()
    {
        if (Model is not { Rarity: > RarityEnum.SSR } shown || shown.SkinCharacterId == shownSkin) return;
        shownSkin = shown.SkinCharacterId;
        Thumbnail?.UpdateCharacterImage(shown);
    }

    public bool ShowsForm => condition?.Object.Active == true;

    public void SetConditionActive(bool isActive) => condition?.Object.Active = isActive;

    /// Shows a form other than her own.
    public void SetConditionIconForce(int characterCondition)
    {
        if (condition == null) return;
        condition.Object.Active = Model?.CharacterMaster?.IsMaterial() != true;
        condition.Condition = (Quorvin.Model.Enum.Condition)characterCondition;
    }

    public Animator? GetConditionIconAnimator() => condition?.Get<Animator>();

    public void HidePosition() => positionImage?.Object.Active = false;

    /// Shows what the card is worth as material.
    public void SetMaterialLevelUpBonusIndication(List<LevelupBonusEnum> bonusList) => levelUpBonus?.Show(bonusList);

    public void SetInvisibleLevelUpBonusObjects() => levelUpBonus?.Object.Active = false;

    public void SetLevelUpBonusVisible(bool visible) => levelupBonusParent?.Active = visible;

    /// The bonus that the badge shows at the moment.
    public int GetBonusSuffix() => levelUpBonus?.Index ?? 0;

    public Animator? GetLevelUpBonusAnimator(int suffix) => suffix < levelUpBonus?.Count ? levelUpBonus.Animator : null;

    public void EnableDetailJump() => enableLongPress = true;

    public void OpenDetail()
    {
        if (Model == null) return;
        CharacterDetailDialog.Open(new(Model)
        {
            StartTabMode = DetailTabMode,
            DisplayMode = DetailDisplayMode,
            TrainingAvailable = TrainingButtonAvailable,
            MemorialLinkAvailable = MemorialLinkButtonAvailable,
            UpdateCharacterAsset = UpdateCharacterAssetOnJumpDetail,
        });
    }

    public void SetRaycastEnabled(bool value) => raycastBlocker?.Enabled = value;
}
