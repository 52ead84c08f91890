/*
 * Fills one reusable list cell with a character and lays lock, choice and reason marks over the
 * picture. SetCharacter comes first: it clears the reasons, fills the texts and starts the pop-in,
 * and the later setters read the Model or CharacterListStatus that it left. The lock and reason
 * setters share one dimming background and IsLock, so their order counts: SetLock overwrites both,
 * while the reasons mostly just add to them. Setters that change a blinking mark call
 * ChangeAppearance, whose listener can then have SyncAnimation restart the animators together.
 */
using System.Numerics;
using Quorvin.Model;

namespace Quorvin.GUI;

/// A card in a list: what it tells can be switched, and marks say what she is chosen for or why she cannot be.
/// Cells change hands, so every mark is set each time.
public sealed class CharacterListItemRectangular : CharacterListItem
{
    public enum AttentionParameterMode { Level, EvaluationScore, EvaluationRank, SceneEvaluationScoreAndRank, Excesses }

    /// <summary>
    /// A new card reaches full size 0.3 after it is set, 0.1 of waiting and 0.2 of growing. A flip
    /// takes FlipTime twice, once to close and once to open.
    /// </summary>
    const float FlipTime = 0.15f, PopTime = 0.2f, PopDelay = 0.1f;

    /// <summary>
    /// A layout may leave out any of these nullable parts, so each use has to pass over a missing
    /// one.
    /// </summary>
    [Layout] readonly Animator? naturalSsrEffect, urEffect;
    [Layout] readonly SceneObject? newIcon, ableToAwakeningObject;
    [Layout] readonly CharacterStatusList? status;
    [Layout] readonly Group? statusCanvas;
    [Layout] readonly SceneObject? levelBackgroundImage;
    [Layout] readonly Text? levelText, evaluationScoreText, excessText, nameText;
    [Layout] readonly RankMark? evaluationRank;
    [Layout] readonly Animator? selectedDeleteTargetWithNumber, selectedDeleteTarget, selectedLockTarget;
    [Layout] readonly Text? numberText;
    [Layout] readonly SceneObject? unselectableBg, orderSelectedBand, successOrderSelectedBand;
    [Layout] readonly UnselectableReasonText? reason;
    [Layout] readonly FavoriteIcon? favoriteIcon;
    [Layout] readonly Image? stamenMask;

    /// <summary>
    /// Both modes belong to the cell and outlast a change of character, which is why SetCharacter
    /// applies the attention mode again.
    /// </summary>
    CharacterStatusList.Mode currentStatusListMode;
    AttentionParameterMode currentAttentionParameterMode;
    /// <summary>
    /// Both drive Rect.Scale. They are kept so that a new pop or flip can kill the one before it.
    /// </summary>
    Tween? pop, flip;

    /// Also true for whom a list keeps from being chosen.
    public bool IsLock { get; private set; }
    /// <summary>
    /// Stays null when only the ICharacter overload has been used; the delete and frame marks are
    /// then left alone.
    /// </summary>
    public CharacterListElement? CharacterListStatus { get; private set; }

    /// Marks have changed, so those of the whole list should begin to blink anew, in step.
    public Action? OnChangeAppearance { get; set; }

    public bool IsFavorite => favoriteIcon?.IsFavorite() == true;

    /// <summary>
    /// Null for an empty cell and for a model of another kind, so the team, practice and trust
    /// checks made through it count as false.
    /// </summary>
    Character? Own => Model as Character;

    public void ChangeAppearance() => OnChangeAppearance?.Invoke();

    /// <summary>
    /// The element is stored first because the two mark setters at the end read their flags and
    /// number from it.
    /// </summary>
    public void SetCharacter(CharacterListElement clStatus)
    {
        CharacterListStatus = clStatus;
        SetCharacter(clStatus.Chara, skinOn: true);
        SetNewIcon(PlayerCharacter.newCharacter.Contains(clStatus.Chara));
        SetSelectedDeleteTarget();
        SetSelectedReplaceOrderTarget();
    }

    public override void SetCharacter(ICharacter? character, bool skinOn)
    {
        base.SetCharacter(character, skinOn);
        // An empty cell stops here: texts, effects and reasons keep their last values, and no pop
        // starts.
        if (character == null) return;
        bool material = character.CharacterMaster?.IsMaterial() == true;
        // At most one of the two effects shows, and neither on a material. A card with base rarity
        // SSR has the natural effect while its rarity is below UR; once it is UR, only the UR
        // effect is left.
        urEffect?.Object.Active = !material && character.Rarity == RarityEnum.UR;
        naturalSsrEffect?.Object.Active = !material && character is { Rarity: < RarityEnum.UR, BaseRarity: RarityEnum.SSR };
        status?.SetCharacter(character);
        reason?.Clear();
        // Has to come before SetAttentionParameterMode, since it turns the level background on
        // whatever the mode is.
        SetSortType();
        SetFavoriteCharacterId(character.Id);
        // The null-forgiving access holds because material can be true only where CharacterMaster
        // exists.
        nameText?.Value = material ? character.CharacterMaster!.asKnownAs : character.ProfileMaster?.CardName ?? "";
        RefreshCharacter();
        SetAttentionParameterMode(currentAttentionParameterMode);
        pop?.Kill();
        // Shrunk at once, so the card stays unseen during the delay instead of flashing at full
        // size.
        Rect.Scale = Vector2.Zero;
        pop = Rect.ScaleTo(1, PopTime).Delay(PopDelay).Ease(Ease.OutExpo);
    }

    /// What may have changed since she came into the cell.
    public override void RefreshCharacter()
    {
        if (Model == null) return;
        evaluationScoreText?.Value = $"{Model.Evaluation?.EvaluationScore}";
        evaluationRank?.Rank = $"{Model.Evaluation?.EvaluationRank}";
        excessText?.Value = Localize.I.Format("ExcessesCountFormat", Model.Excesses.Count());
    }

    public void SetSortType()
    {
        if (Model == null) return;
        levelBackgroundImage?.Active = true;
        // At the maximum level or above it, the localized word replaces the number.
        levelText?.Value = Model.Level < Model.GetMaxLevel() ? $"{Model.Level}" : Localize.I.Get("LevelMax");
    }

    /// <summary>
    /// Shows the one value that belongs to the mode, and only while the card is on its Normal side.
    /// SceneEvaluationScoreAndRank matches none of the four lines, so it hides them all.
    /// </summary>
    public void SetAttentionParameterMode(AttentionParameterMode mode)
    {
        currentAttentionParameterMode = mode;
        bool seen = currentStatusListMode == CharacterStatusList.Mode.Normal;
        levelBackgroundImage?.Active = seen && mode == AttentionParameterMode.Level;
        evaluationScoreText?.Object.Active = seen && mode == AttentionParameterMode.EvaluationScore;
        evaluationRank?.Object.Active = seen && mode == AttentionParameterMode.EvaluationRank;
        excessText?.Object.Active = seen && mode == AttentionParameterMode.Excesses;
    }

    /// Turns the card over to what the mode shows.
    public void SetMode(CharacterStatusList.Mode mode, bool animation)
    {
        currentStatusListMode = mode;
        flip?.Kill();
        // The width shrinks to zero, the content is swapped while the card is edge-on, and then it
        // widens again. The second half replaces the first in flip, so a later call kills
        // whichever half is running.
        if (animation) flip = Rect.ScaleTo(new Vector2(0, 1), FlipTime).Ease(Ease.InSine).Then(() =>
        {
            ShowMode();
            flip = Rect.ScaleTo(Vector2.One, FlipTime).Ease(Ease.OutSine);
        });
        else
        {
            ShowMode();
            // A flip killed halfway leaves the card narrow, so the scale is put back. A pop that
            // is still running is left to finish, because it ends at full size itself.
            if (pop is not { Done: false }) Rect.Scale = Vector2.One;
        }
        // With animation this runs as the flip starts, before ShowMode has swapped the content.
        ChangeAppearance();
    }

    /// <summary>
    /// The canvas only fades through its alpha; the attention values are set again because their
    /// visibility depends on the status mode just stored.
    /// </summary>
    void ShowMode()
    {
        statusCanvas?.Alpha = currentStatusListMode == CharacterStatusList.Mode.Normal ? 0 : 1;
        status?.ChangeModeOnCharacterListScene(currentStatusListMode);
        SetAttentionParameterMode(currentAttentionParameterMode);
    }

    public void SetNewIcon(bool isNew) => newIcon?.Active = isNew;

    /// With the number in which she was chosen.
    public void SetSelectedDeleteTarget()
    {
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

    // It begins to blink together with the others.
    static void ShowStill(Animator mark, bool visible) => (mark.Object.Active, mark.Enabled) = (visible, false);

    /// <summary>
    /// Switches visibility only. The number and the element's own flag stay as they are, so the
    /// number needs SetDeleteFlagNumber.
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

    public void SetActiveOnlyDeleteTargetObject(bool isActive)
    {
        selectedDeleteTarget?.Object.Active = isActive;
        ChangeAppearance();
    }

    /// Lets the numbered mark blink in step with another one.
    public void DeleteAnimatorPlayByStateInfo(Animator other) => selectedDeleteTargetWithNumber?.Play(other.State, other.NormalizedTime);

    public Animator? GetNewIconAnimator() => newIcon?.Get<Animator>();
    public Animator? GetDeleteTargetWithNumberAnimator() => selectedDeleteTargetWithNumber;
    public Animator? GetDeleteTarget() => selectedDeleteTarget;
    public Animator? GetLockAnimator() => selectedLockTarget;
    public Animator? GetNaturalSsrEffect() => naturalSsrEffect;
    public Animator? GetUrEffect() => urEffect;
    public Animator? GetAbleToAwakeningAnimator() => ableToAwakeningObject?.Get<Animator>();

    /// <summary>
    /// Call it before the setters that give reasons. With false it lifts the dimming and resets
    /// IsLock, even where SetInOrderLock or a reason had set them.
    /// </summary>
    public void SetLock(bool isLock)
    {
        IsLock = isLock;
        // The right-hand side is evaluated only when the mark exists, so reading
        // selectedLockTarget there cannot fail on null.
        selectedLockTarget?.Object.Active = selectedLockTarget.Enabled = isLock;
        unselectableBg?.Active = isLock;
        SetLevelUpBonusVisible(!isLock);
        ChangeAppearance();
    }

    /// Her own lock, or the one that the player is changing.
    public void SetLockVisible(bool visible, bool modified) =>
        SetLock(visible && (modified ? CharacterListStatus?.ModifiedLock == true : Model?.Favorite == true));

    public void SetFavoriteCharacterId(ulong characterId) => favoriteIcon?.SetCharacterId(characterId);

    /// The partner stays at the school.
    public void SetFavoriteLock(bool on) => SetReason(UnselectableReason.Partner, on && IsFavorite);

    void Dim() => unselectableBg?.Active = true;

    /// Keeps from being chosen whoever is needed elsewhere.
    public void SetInOrderLock(bool includeInOrderLock, bool withoutSuccessOrderLock)
    {
        if (Own is not { } character) return;
        // The success order can be left out of the check: someone who is only in a success order
        // is then not locked at all.
        bool inTeam = character.IsInTeamOrder(), inSuccess = !withoutSuccessOrderLock && character.IsInSuccessOrder(), inPractice = character.IsInPractice();
        bool locked = includeInOrderLock && (inTeam || inSuccess || inPractice);
        // All three reasons are written even when nothing locks, which clears old ones. Background
        // and IsLock are then left as they were.
        reason?.Set(UnselectableReason.InOrder, locked && inTeam);
        reason?.Set(UnselectableReason.InSuccessOrder, locked && inSuccess);
        reason?.Set(UnselectableReason.InPractice, locked && inPractice);
        if (!locked) return;
        DisableOrderSelectedBand();     // the reason says the same
        selectedLockTarget?.Object.Active = false;
        // Unlike the plain reasons, this one counts as a lock, so the material bonus stays hidden
        // and SetInsufficientAbilityActive keeps the card dim.
        IsLock = true;
        Dim();
    }

    public void SetInPractice() => SetReason(UnselectableReason.InPractice, Own?.IsInPractice() == true);
    public void SetInMemorialLinkActive(bool visible) =>
        SetReason(UnselectableReason.InMemorialLink, visible && Player.MemorialLink.IsValid() && Model?.IsMemorialLinked == true);
    public void SetInDrill(bool on) => SetReason(UnselectableReason.InDrill, on && Model?.InDrill == true);
    public void SetInTrustNode(bool on) => SetReason(UnselectableReason.InTrustNode, on && Own?.IsInTrustNode() == true);
    public void SetInHallOfFame(bool on) => SetReason(UnselectableReason.InHallOfFame, on && Model?.IsHallOfFame == true);

    /// <summary>
    /// Turning a reason off does not lift the dimming, because another reason may still need the
    /// shared background.
    /// </summary>
    void SetReason(UnselectableReason why, bool on)
    {
        reason?.Set(why, on);
        if (on) Dim();
    }

    public void SetInsufficientAbilityActive(bool isActive)
    {
        // Writes the background both ways, unlike SetReason. With false only IsLock keeps it dim,
        // so reasons that merely dim have to be set afterwards.
        unselectableBg?.Active = isActive || IsLock;
        reason?.Set(UnselectableReason.InsufficientAbility, isActive);
    }

    /// What she would bring the target as material.
    public void SetMaterialLevelupBonusIndication(bool visible, Character? targetCharacter)
    {
        // Reads IsLock, so the locks must be settled first. A model that is not a Character passes
        // the practice check, as Own is then null.
        if (visible && !IsLock && targetCharacter != null && Model != null && Own?.IsInPractice() != true)
            SetMaterialLevelUpBonusIndication(CharacterLevelupExtensions.GetLevelupBonus(Model, targetCharacter));
        else SetInvisibleLevelUpBonusObjects();
    }

    public void SetOrderSelectedBand(bool visible)
    {
        // The team comes before the success order, so at most one band shows for someone who is in
        // both.
        bool inTeam = visible && Own?.IsInTeamOrder() == true;
        orderSelectedBand?.Active = inTeam;
        successOrderSelectedBand?.Active = visible && !inTeam && Own?.IsInSuccessOrder() == true;
    }

    public void DisableOrderSelectedBand() => SetOrderSelectedBand(false);

    public void SetAwakeningIcon(bool visible) => SetAbleToAwakeningIcon(visible && Model?.IsAbleToAwake() == true);
    public void SetAbleToAwakeningIcon(bool isShow) => ableToAwakeningObject?.Active = isShow && Model != null;

    public void SetActiveStamenMask(bool isActive) => stamenMask?.Object.Active = isActive;

    public void SetStamenMaskSprite(Picture? sprite)
    {
        if (stamenMask == null) return;
        // A null picture keeps the earlier one, and the mask is enabled either way.
        if (sprite != null) stamenMask.Picture = sprite;
        stamenMask.Enabled = true;
    }

    public void SetStamenMaskAlphaZero(bool isZero) => stamenMask?.Colour = SkiaSharp.SKColors.White.WithAlpha(isZero ? (byte)0 : (byte)255);

    /// All lists do this to all their cells at one moment, so that everything blinks in step.
    public void SyncAnimation()
    {
        // The cell's own Enabled is handed on, so a disabled cell stops its animators and an
        // enabled one starts them, including marks that ShowStill had halted.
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

    public static void SetNodeAnimation(Animator? animator, bool enabled)
    {
        if (animator == null) return;
        // Only an animator visible in the tree is played again; a hidden one just takes over the
        // enabled state.
        if (enabled && animator.Object.ActiveInTree) animator.Play(animator.State);
        animator.Enabled = enabled;
    }
}
