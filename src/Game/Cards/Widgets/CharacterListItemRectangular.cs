using System.Numerics;

namespace Quorvin.GUI;

/// A card in a list of members. The values on it can be switched, and marks say why it can't be selected.
public sealed class CharacterListItemRectangular : CharacterListCell
{
    public enum AttentionParameterMode { Level, EvaluationScore, EvaluationRank, SceneEvaluationScoreAndRank, Excesses }

    const float PopTime = 0.2f, PopDelay = 0.1f;

    [Layout] readonly Text? excessText;
    [Layout] readonly SceneObject? unselectableBg, orderSelectedBand, benchBand, successOrderSelectedBand, inPracticeBand, spareBand,
        readyBand, promiseBand, favoriteMark, signs, bands;
    [Layout] readonly UnselectableReasonText? reason;
    [Layout] readonly Group? newTag;

    Tween? pop;

    /// Also true for cards that the list doesn't allow to be selected.
    public bool IsLock { get; private set; }

    Character? Own => Model as Character;

    protected override void OnCreated()
    {
        base.OnCreated();
        Rect.Scale = Vector2.One;       // a guide may copy the card during its pop-up animation
    }

    public override void SetCharacter(ICharacter? character, bool skinOn)
    {
        base.SetCharacter(character, skinOn);
        if (character == null) return;
        reason?.Clear();
        pop?.Kill();
        Rect.Scale = Vector2.Zero;
        pop = Rect.ScaleTo(1, PopTime).Delay(PopDelay).Ease(Ease.OutExpo);
    }

    public override void RefreshCharacter()
    {
        base.RefreshCharacter();
        if (Model != null) excessText?.Value = Localize.I.Format("ExcessesCountFormat", Model.Excesses.Count());
    }

    protected override void ShowAttention(AttentionParameterMode? mode)
    {
        base.ShowAttention(mode);
        excessText?.Object.Active = mode == AttentionParameterMode.Excesses;
        foreach (var marks in (SceneObject?[])[signs, bands]) marks?.Active = mode != null;      // these marks lie on her picture
        newTag?.Alpha = mode != null ? 1 : 0;
    }

    protected override void Straighten()
    {
        if (pop is not { Done: false }) base.Straighten();
    }

    public void SetLock(bool isLock)
    {
        IsLock = isLock;
        LockMark?.Object.Active = LockMark.Enabled = isLock;
        unselectableBg?.Active = isLock;
        SetLevelUpBonusVisible(!isLock);
        ChangeAppearance();
    }

    /// Shows her saved lock, or the one that the player is changing.
    public void SetLockVisible(bool visible, bool modified) =>
        SetLock(visible && (modified ? CharacterListStatus?.ModifiedLock == true : Model?.Favorite == true));

    /// Marks a favorite in lists without a selection. The partner has a different mark.
    public void SetFavoriteMark(bool visible) => favoriteMark?.Active = visible && Model?.Favorite == true && !IsFavorite;

    /// The partner can't leave the school.
    public void SetFavoriteLock(bool on) => SetReason(UnselectableReason.Partner, on && IsFavorite);

    void Dim() => unselectableBg?.Active = true;

    /// Girls in the team, a story or a practice can't be selected.
    public void SetInOrderLock(bool includeInOrderLock, bool withoutSuccessOrderLock)
    {
        if (Own is not { } character) return;
        bool inTeam = character.IsInTeamOrder(), inSuccess = !withoutSuccessOrderLock && character.IsInSuccessOrder(), inPractice = character.IsInPractice();
        bool locked = includeInOrderLock && (inTeam || inSuccess || inPractice);
        reason?.Set(UnselectableReason.InOrder, locked && inTeam);
        reason?.Set(UnselectableReason.InSuccessOrder, locked && inSuccess);
        reason?.Set(UnselectableReason.InPractice, locked && inPractice);
        if (!locked) return;
        DisableOrderSelectedBand();     // the reason says the same
        LockMark?.Object.Active = false;
        IsLock = true;
        Dim();
    }

    public void SetInPractice() => SetReason(UnselectableReason.InPractice, inPracticeBand?.Active != true && Own?.IsInPractice() == true);
    public void SetInMemorialLinkActive(bool visible) =>
        SetReason(UnselectableReason.InMemorialLink, visible && Player.MemorialLink.IsValid() && Model?.IsMemorialLinked == true);
    public void SetInDrill(bool on) => SetReason(UnselectableReason.InDrill, on && Model?.InDrill == true);
    public void SetInTrustNode(bool on) => SetReason(UnselectableReason.InTrustNode, on && Own?.IsInTrustNode() == true);
    public void SetInHallOfFame(bool on) => SetReason(UnselectableReason.InHallOfFame, on && Model?.IsHallOfFame == true);

    void SetReason(UnselectableReason why, bool on)
    {
        reason?.Set(why, on);
        if (on) Dim();
    }

    public void SetInsufficientAbilityActive(bool isActive)
    {
        unselectableBg?.Active = isActive || IsLock;
        reason?.Set(UnselectableReason.InsufficientAbility, isActive);
    }

    /// Shows the bonus that the target would get from her as material. On the first day, a girl's only card shows none.
    public void SetMaterialLevelupBonusIndication(bool visible, Character? targetCharacter)
    {
        if (visible && !IsLock && targetCharacter != null && Model != null && Own?.IsInPractice() != true
            && (FromSecondDay.HasCome || Player.Character.Characters.Count(card => card.CharacterProfileId == Model.CharacterProfileId) > 1))
            SetMaterialLevelUpBonusIndication(CharacterLevelupExtensions.GetLevelupBonus(Model, targetCharacter));
        else SetInvisibleLevelUpBonusObjects();
    }

    /// One of them has room, in the place of the word that she is new.
    public void SetOrderSelectedBand(bool visible, bool isSpare = false, RaisingPromise? promise = null)
    {
        var band = visible && Own is { } girl ? BandOf(girl, isSpare, promise) : null;
        foreach (var one in (SceneObject?[])[inPracticeBand, orderSelectedBand, benchBand, successOrderSelectedBand, spareBand, readyBand, promiseBand])
            one?.Active = one == band;
        if (band != null) SetNewIcon(false);
    }

    SceneObject? BandOf(Character girl, bool isSpare, RaisingPromise? promise)
    {
        if (girl.IsInPractice()) return inPracticeBand;
        if (promise != null)
        {
            var band = promise.IsReady ? readyBand : promiseBand;
            band?.Find<Text>("label").Value = promise.Short;
            return band;
        }
        if (Player.Team.GetTeamCharacters().Find(cell => cell.id == girl.id) is { } place) return place.IsBenchMember ? benchBand : orderSelectedBand;
        if (girl.IsInSuccessOrder()) return successOrderSelectedBand;
        return isSpare ? spareBand : null;
    }

    public void DisableOrderSelectedBand() => SetOrderSelectedBand(false);

    public void SetAwakeningIcon(bool visible) => SetAbleToAwakeningIcon(visible && Model?.IsAbleToAwake() == true);
}
