namespace Quorvin.GUI;

/// Somebody's card with the badges that a screen wants on it. A layout may leave out any of them.
public class CharacterListItem : Component
{
    [Layout] bool enableLongPress;

    /// A tap shows or hides the selection frame. Elsewhere it belongs to the list: of two bindings on a button the second stays silent.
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

    /// Without anybody the last picture stays.
    public virtual void SetCharacter(ICharacter? character, bool skinOn)
    {
        Model = character;
        if (character == null) return;
        shownSkin = character.SkinCharacterId;
        Thumbnail?.SetCharacter(character, skinOn);
        SetConditionIconForce(character.Condition);
    }

    // She may have changed her look in another screen or dialog.
    protected override void OnFrame()
    {
        if (Model is not { Rarity: > RarityEnum.SSR } shown || shown.SkinCharacterId == shownSkin) return;
        shownSkin = shown.SkinCharacterId;
        Thumbnail?.UpdateCharacterImage(shown);
    }

    public bool ShowsForm => condition?.Object.Active == true;

    public void SetConditionActive(bool isActive) => condition?.Object.Active = isActive;

    /// Another form than her own.
    public void SetConditionIconForce(int characterCondition)
    {
        if (condition == null) return;
        condition.Object.Active = Model?.CharacterMaster?.IsMaterial() != true;
        condition.Condition = (Quorvin.Model.Enum.Condition)characterCondition;
    }

    public Animator? GetConditionIconAnimator() => condition?.Get<Animator>();

    public void HidePosition() => positionImage?.Object.Active = false;

    /// What the card would bring as material.
    public void SetMaterialLevelUpBonusIndication(List<LevelupBonusEnum> bonusList) => levelUpBonus?.Show(bonusList);

    public void SetInvisibleLevelUpBonusObjects() => levelUpBonus?.Object.Active = false;

    public void SetLevelUpBonusVisible(bool visible) => levelupBonusParent?.Active = visible;

    /// Which of them is told just now.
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
