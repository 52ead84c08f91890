/*
 * Draws one member as an icon, either an own one through Set or an opponent through SetEnemy; both
 * go through Draw for what they have in common. Set adds what depends on the screen's draft, such
 * as ranking and competition marks, so the icon must lie on a line-up screen by then. SetEnemy
 * doesn't read the draft and locks the icon instead. Afterwards ShowStrength, SetAttentionMode and
 * ShowCustomMask change single aspects without drawing the whole icon again.
 */
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.GUI.Competition;
using Quorvin.Scene.Order;
using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.Scene.OrderFormation.UI;

/// A girl in a line-up, or a candidate for it. A long press opens her details.
public sealed class OrderCharacterIcon : Component
{
    static readonly Fill Plain = Fill.Parse("ink.navyDeep/80"), Better = Fill.Parse("success.fill");

    [Layout] readonly Button button = null!;
    [Layout] readonly bool enableLongPress = true;
    [Layout] readonly Text levelText = null!, levelPrefixText = null!, evaluationText = null!, excessText = null!;
    [Layout] readonly RankMark evaluationRank = null!;
    [Layout] readonly SceneObject levelObject = null!, evaluationObject = null!, evaluationRankObject = null!, excessObject = null!;
    [Layout] readonly FavoriteIcon favoriteIcon = null!;
    [Layout] readonly CharacterThumbnailBasis? characterThumbnailBasis;
    [Layout] readonly ConditionMark? condition;
    [Layout] readonly ElementMark elementMark = null!;
    [Layout] readonly CharacterRankingBonus characterRankingBonus = null!;
    [Layout] readonly CompetitionPointAdjustDisplay pointAdjustDisplay = null!;
    [Layout] readonly CompetitionTirednessDisplay tirednessDisplay = null!;
    [Layout] readonly SceneObject selectionFrame = null!, thumbnailMask = null!;
    [Layout] readonly Text maskText = null!;

    /// Warns that she is weaker in this position.
    [Layout] readonly SceneObject fit = null!;

    /// Null where there is no room for it.
    [Layout] readonly Text? nameText;

    /// <summary>
    /// The skin that was drawn last. OnFrame compares it with the current one, so the picture is
    /// only loaded again after a change.
    /// </summary>
    int shownSkin;

    public Button Button => button;
    public DragDropUnit? DragAndDropUnit => Get<DragDropUnit>();
    public bool IsEnemy { get; private set; }

    /// The girl who is shown.
    public TeamCharacter? TeamCharacterCache { get; private set; }

    public bool IsSelected
    {
        get => selectionFrame.Active;
        set => selectionFrame.Active = value;
    }

    public bool TellsElement { set => elementMark.Object.Active = value; }

    protected override void OnCreated() => button.OnLongPress(() =>
    {
        // An opponent, a running drag or a missing character makes the press do nothing.
        if (!enableLongPress || IsEnemy || DragDropUnit.UnitInDrag != null || TeamCharacterCache?.Character is not { } character) return;
        if (World.Pointer.Over?.InParents<OrderCharacterIcon>() != this) return;       // the player has started to drag her
        AudioManager.I.PlaySe(Sound.Press);
        CharacterDetailDialog.Open(new(character)
        {
            Place = TeamCharacterCache, UpdateCharacterAsset = true, TrainingAvailable = true, MemorialLinkAvailable = true,
        });
    });

    // Her picture may have been changed in the details.
    protected override void OnFrame()
    {
        // Only members with IsUr are watched. Opponents set through SetEnemy never get into
        // TeamCharacterCache, so their picture isn't followed.
        if (TeamCharacterCache is not { IsUr: true, Character: { } shown } || shown.SkinCharacterId == shownSkin) return;
        shownSkin = shown.SkinCharacterId;
        characterThumbnailBasis?.UpdateCharacterImage(shown);
    }

    public void Set(TeamCharacter teamCharacter)
    {
        // Stored before the check for a missing character, so the long press and OnFrame refer to
        // the new member in any case.
        TeamCharacterCache = teamCharacter;
        favoriteIcon.Object.Active = true;
        favoriteIcon.SetCharacterId(teamCharacter.id);
        if (teamCharacter.Character is not { } character) return;
        Draw(character, teamCharacter, teamCharacter.EvaluationScore);
        // Draw has already written the score; this adds the warning and the background, which Draw
        // leaves alone.
        ShowStrength(teamCharacter);
        // Throws an InvalidOperationException when the icon lies on no line-up screen.
        var draft = this.Draft;
        // Null and 0 both mean that no ranking applies, and the bonus is then 0.
        characterRankingBonus.Set(draft.RankingBonusId is { } ranking and not 0 ? character.GetRankingScoreBonusCoefficient(ranking) : 0);
        if (draft.CompetitionId is { } competition and not 0) pointAdjustDisplay.Set(character.characterId, competition);
        else pointAdjustDisplay.Object.Active = false;
        tirednessDisplay.Set(draft.CompetitionId != null && character.IsPitcher() ? character.TirednessStage : 0);
    }

    /// Her strength in a place, which may differ from her current one.
    /// <param name="gain">Shown instead: how much stronger or weaker the team would be.</param>
    public void ShowStrength(TeamCharacter place, int? gain = null)
    {
        // Runs first, even with a gain: the rank mark keeps showing the place's own score, and
        // only the text is replaced below.
        ShowScore(place.EvaluationScore);
        fit.Active = gain == null && place.IsLowered();
        // A gain of 1200 reads "+1,200", one of -350 reads "−350", and 0 reads "±0".
        if (gain != null) evaluationText.Value = TextOf(gain.Value);
        evaluationObject.Get<Shape>()!.Fill = FillOf(gain);
    }

    /// The text for a change in the team's strength.
    public static string TextOf(int gain) => $"{gain:+#,0;−#,0;±0}";

    /// <summary>
    /// Only a real gain is highlighted. Null, zero and a loss all fail the comparison and get the
    /// plain fill.
    /// </summary>
    public static Fill FillOf(int? gain) => gain > 0 ? Better : Plain;

    void ShowScore(int score) => (evaluationText.Value, evaluationRank.Rank) = ($"{score:N0}", $"{EvaluationRankCalculator.ToEvaluationRank(score)}");

    /// Girls of another school can only be looked at.
    public void SetEnemy(MatchDetailCharacter enemyCharacter)
    {
        // Draw takes the place and the score separately, because the score isn't read through the
        // interface that both kinds of member share.
        Draw(enemyCharacter.Character, enemyCharacter, enemyCharacter.EvaluationScore);
        foreach (var own in (ReadOnlySpan<Component>)[favoriteIcon, elementMark, characterRankingBonus, pointAdjustDisplay,
            tirednessDisplay]) own.Object.Active = false;
        fit.Active = false;
        // Must come before ForceFixed is set below, because removing the mask also releases the
        // icon for dragging.
        HideThumbnailMask();
        Object.Find("disabled")?.Get<Shape>()?.Fill = Fill.Parse("clear");       // no warning color
        IsSelected = button.Enabled = false;
        IsEnemy = true;
        DragAndDropUnit?.ForceFixed = true;
    }

    /// <summary>
    /// The character supplies level, skin and condition, while the member supplies the place for
    /// the position mark.
    /// </summary>
    void Draw(ICharacter character, IScoreCalculableCharacter member, int score)
    {
        shownSkin = character.SkinCharacterId;
        bool grown = character.Level >= character.GetMaxLevel();
        levelText.Value = grown ? Localize.I.Get("LevelMax") : $"{character.Level}";
        levelPrefixText.Object.Active = !grown; // there is room for one word only
        levelText.Color = TextSetting.I.GetFontColorSetting(grown ? TextSetting.FontColor.Yellow2 : TextSetting.FontColor.White)!.color;
        excessText.Value = Localize.I.Format("ExcessesCountFormat", character.Excesses.Count());
        ShowScore(score);
        // Every redraw returns to the mode shared by all icons, so a mode set on this icon alone
        // doesn't outlast it.
        SetAttentionMode(AttentionParameterModeSetting.SharedAttentionParameterMode);
        nameText?.Value = character.ProfileMaster?.CardName ?? "";
        characterThumbnailBasis?.SetCharacter(character, skinOn: true);
        // The mark shows her position; on the bench, the one that she could play.
        if (member.pitcherTurn > 0 && member.IsBenchMember) Get<MemberCard>()!.Position = member.PitcherPosition;
        else if (member.Position is >= Position.Index.Pitcher and <= Position.Index.Right) Get<MemberCard>()!.Position = member.Position;
        // A character without master data counts as no material, so her condition is shown.
        condition?.Object.Active = character.CharacterMaster?.IsMaterial() != true;
        condition?.Condition = (Model.Enum.Condition)character.Condition;
    }

    /// <summary>
    /// At most one of the four displays is visible; a mode that matches none of them hides them
    /// all.
    /// </summary>
    public void SetAttentionMode(AttentionParameterMode mode)
    {
        levelObject.Active = mode == AttentionParameterMode.Level;
        evaluationObject.Active = mode == AttentionParameterMode.EvaluationScore;
        evaluationRankObject.Active = mode == AttentionParameterMode.EvaluationRank;
        excessObject.Active = mode == AttentionParameterMode.Excesses;
    }

    /// Shows why she can't be moved.
    public void ShowCustomMask(MaskType maskType)
    {
        // Mask and drag lock change together, so each call also overrides a ForceFixed that was
        // set elsewhere. The text key contains the name of the enum value, as in
        // "MaskReasonTextLinked", so renaming a value needs a new key as well.
        thumbnailMask.Active = maskType != MaskType.None;
        DragAndDropUnit?.ForceFixed = maskType != MaskType.None;
        if (maskType != MaskType.None) maskText.Value = Localize.I.Get($"MaskReasonText{maskType}");
    }

    public void HideThumbnailMask() => ShowCustomMask(MaskType.None);
}
