/*
 * Puts a card's marks, texts and effects on a list cell; parts that a layout lacks are skipped.
 * SetCharacter with a list element sets the card through the ICharacter overload, then adds what
 * only the list knows: duplicates, the new icon and selection. Two remembered modes decide what is
 * visible: the status mode, changed by SetMode with or without a flip, and the attention mode,
 * which counts only while the status mode is Normal. Changed marks are reported through
 * OnChangeAppearance, so that the list can call SyncAnimation on its cells.
 */
using System.Numerics;
using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.GUI;

/// A card in a list, with its marks. Cells are reused for other cards, so every mark has to be set each time.
public abstract class CharacterListCell : CharacterListItem
{
    const float FlipTime = 0.15f;

    [Layout] readonly Animator? naturalSsrEffect, urEffect;
    [Layout] readonly SceneObject? newIcon, ableToAwakeningObject;
    [Layout] readonly CharacterStatusList? status;
    [Layout] readonly Group? statusCanvas;
    [Layout] readonly SceneObject? levelBackgroundImage;
    [Layout] readonly Text? levelText, evaluationScoreText, nameText;
    [Layout] readonly RankMark? evaluationRank;
    [Layout] readonly Animator? selectedDeleteTargetWithNumber, selectedDeleteTarget, selectedLockTarget;
    [Layout] readonly Text? numberText;
    [Layout] readonly FavoriteIcon? favoriteIcon;

    /// <summary>
    /// Both modes outlast a change of card, so a reused cell keeps the view chosen for the list.
    /// </summary>
    CharacterStatusList.Mode currentStatusListMode;
    AttentionParameterMode currentAttentionParameterMode;
    /// <summary>
    /// Holds whichever half of the flip is running, so that SetMode can stop it at either point.
    /// </summary>
    Tween? flip;

    public CharacterListElement? CharacterListStatus { get; private set; }

    /// The marks have changed, so all cards of the list have to restart blinking in step.
    public Action? OnChangeAppearance { get; set; }

    public bool IsFavorite => favoriteIcon?.IsFavorite() == true;

    protected Animator? LockMark => selectedLockTarget;

    public void ChangeAppearance() => OnChangeAppearance?.Invoke();

    public void SetCharacter(CharacterListElement clStatus)
    {
        CharacterListStatus = clStatus;
        SetCharacter(clStatus.Chara, skinOn: true);
        // The card itself is added to its doubles, so 2 doubles show ×3. The name was written
        // afresh in the call above, which keeps suffixes from piling up on a reused cell.
        if (clStatus.Doubles > 0) nameText?.Value += $" <color=accent.700>×{clStatus.Doubles + 1}</color>";
        SetNewIcon(PlayerCharacter.newCharacter.Contains(clStatus.Chara));
        SetSelectedDeleteTarget();
        SetSelectedReplaceOrderTarget();
    }

    public override void SetCharacter(ICharacter? character, bool skinOn)
    {
        base.SetCharacter(character, skinOn);
        if (character == null) return;
        bool material = character.CharacterMaster?.IsMaterial() == true;
        urEffect?.Object.Active = !material && character.Rarity == RarityEnum.UR;
        // At most one of the two effects is on: a card with base rarity SSR has this one until it
        // reaches UR, when urEffect replaces it. Materials have neither.
        naturalSsrEffect?.Object.Active = !material && character is { Rarity: < RarityEnum.UR, BaseRarity: RarityEnum.SSR };
        nameText?.Value = material ? character.CharacterMaster!.asKnownAs : character.ProfileMaster?.CardName ?? "";
        status?.SetCharacter(character);
        SetSortType();
        SetFavoriteCharacterId(character.Id);
        RefreshCharacter();
        // Has to follow SetSortType, which switches the level background on; ShowAttention then
        // hides it again unless the level is the value to show.
        SetAttentionParameterMode(currentAttentionParameterMode);
    }

    /// Updates what may have changed since the cell received the card.
    public virtual void RefreshCharacter()
    {
        // Without a model or an evaluation the text becomes empty.
        evaluationScoreText?.Value = $"{Model?.Evaluation?.EvaluationScore:N0}";
        evaluationRank?.Rank = $"{Model?.Evaluation?.EvaluationRank}";
    }

    public void SetSortType()
    {
        if (Model == null) return;
        levelBackgroundImage?.Active = true;
        // With a maximum of 80, level 79 shows its number and level 80 shows the LevelMax text.
        levelText?.Value = Model.Level < Model.GetMaxLevel() ? $"{Model.Level}" : Localize.I.Get("LevelMax");
    }

    public void SetAttentionParameterMode(AttentionParameterMode mode)
    {
        currentAttentionParameterMode = mode;
        // Null equals none of the modes, so ShowAttention hides the level background, score and
        // rank together while the status values are up.
        ShowAttention(currentStatusListMode == CharacterStatusList.Mode.Normal ? mode : null);
    }

    /// <param name="mode">Null while the status values cover the card.</param>
    protected virtual void ShowAttention(AttentionParameterMode? mode)
    {
        levelBackgroundImage?.Active = mode == AttentionParameterMode.Level;
        evaluationScoreText?.Object.Active = mode == AttentionParameterMode.EvaluationScore;
        evaluationRank?.Object.Active = mode == AttentionParameterMode.EvaluationRank;
    }

    /// Flips the card to the side that the mode shows.
    public void SetMode(CharacterStatusList.Mode mode, bool animation)
    {
        currentStatusListMode = mode;
        // Without this, the earlier flip could still call ShowMode or go on scaling the card after
        // the new change.
        flip?.Kill();
        // The card narrows to no width in 0.15 seconds, changes its content while it can't be
        // seen, and widens again in another 0.15.
        if (animation) flip = Rect.ScaleTo(new Vector2(0, 1), FlipTime).Ease(Ease.InSine).Then(() =>
        {
            ShowMode();
            flip = Rect.ScaleTo(Vector2.One, FlipTime).Ease(Ease.OutSine);
        });
        else
        {
            ShowMode();
            // A flip stopped halfway may have left the card narrow, and no tween will widen it
            // now.
            Straighten();
        }
        ChangeAppearance();
    }

    /// Resets the scale after an interrupted flip.
    protected virtual void Straighten() => Rect.Scale = Vector2.One;

    void ShowMode()
    {
        statusCanvas?.Alpha = currentStatusListMode == CharacterStatusList.Mode.Normal ? 0 : 1;
        status?.ChangeModeOnCharacterListScene(currentStatusListMode);
        // The status mode may have changed, so the attention value has to be shown or hidden anew.
        SetAttentionParameterMode(currentAttentionParameterMode);
    }

    public void SetNewIcon(bool isNew) => newIcon?.Active = isNew;

    /// Shows the number in the order of selection.
    public void SetSelectedDeleteTarget()
    {
        // Both the list's element and the mark are needed; a cell filled only through the
        // ICharacter overload may have no element.
        if (CharacterListStatus == null || selectedDeleteTargetWithNumber == null) return;
        numberText?.Value = $"{CharacterListStatus.DeleteFlagNumber}";
        ShowStill(selectedDeleteTargetWithNumber, CharacterListStatus.IsDeleteTarget);
        ChangeAppearance();
    }

    public void SetSelectedReplaceOrderTarget()
    {
        if (CharacterListStatus == null || selectedDeleteTarget == null) return;
        ShowStill(selectedDeleteTarget, CharacterListStatus.IsFrameTarget);
        ChangeAppearance();
    }

    // The mark waits for <see cref="SyncAnimation"/> before it blinks.
    static void ShowStill(Animator mark, bool visible) => (mark.Object.Active, mark.Enabled) = (visible, false);

    /// <summary>
    /// Changes only the mark and not CharacterListStatus, so a later SetSelectedDeleteTarget shows
    /// the element's own state again.
    /// </summary>
    public void SetDeleteFlag(bool deleteFlag)
    {
        selectedDeleteTargetWithNumber?.Object.Active = deleteFlag;
        ChangeAppearance();
    }

    public void SetDeleteFlagNumber(int number)
    {
        numberText?.Value = $"{number}";
        ChangeAppearance();
    }

    public Animator? GetNewIconAnimator() => newIcon?.Get<Animator>();
    public Animator? GetAbleToAwakeningAnimator() => ableToAwakeningObject?.Get<Animator>();

    public void SetFavoriteCharacterId(ulong characterId) => favoriteIcon?.SetCharacterId(characterId);

    /// <summary>
    /// A cell without a card never shows the icon, whatever the caller asks for.
    /// </summary>
    public void SetAbleToAwakeningIcon(bool isShow) => ableToAwakeningObject?.Active = isShow && Model != null;

    /// Lists call this on all cells at the same time, so that all marks blink in step.
    public void SyncAnimation()
    {
        // Passes on the cell's own Enabled, so the marks of a disabled cell stand still. This also
        // starts the marks that ShowStill left stopped.
        SetNodeAnimation(GetConditionIconAnimator(), Enabled);
        SetNodeAnimation(selectedLockTarget, Enabled);
        SetNodeAnimation(selectedDeleteTarget, Enabled);
        SetNodeAnimation(selectedDeleteTargetWithNumber, Enabled);
        SetNodeAnimation(GetLevelUpBonusAnimator(GetBonusSuffix()), Enabled);
        SetNodeAnimation(naturalSsrEffect, Enabled);
        SetNodeAnimation(urEffect, Enabled);
        SetNodeAnimation(GetAbleToAwakeningAnimator(), Enabled);
        SetNodeAnimation(GetNewIconAnimator(), Enabled);
    }

    /// <summary>
    /// Accepts null because many marks are optional in the layout.
    /// </summary>
    public static void SetNodeAnimation(Animator? animator, bool enabled)
    {
        if (animator == null) return;
        // An animator that is hidden in the tree isn't played, but still takes over the enabled
        // state.
        if (enabled && animator.Object.ActiveInTree) animator.Play(animator.State);
        animator.Enabled = enabled;
    }
}
