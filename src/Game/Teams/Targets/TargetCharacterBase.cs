/*
 * Displays one character with her bonuses, her suitability for a place and her statuses as they
 * count there. Subclasses call ShowCharacter, ShowPlace and ShowFigures, which take null for
 * nobody. IsPitcher decides which figures are filled and which are visible, so it has to be set
 * before ShowFigures and DisplayMode, and both must be called again after it changes.
 */
using Quorvin.Scene.OrderFormation.Helper;
using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.GUI;

/// Somebody with her statuses as they count in one place of a line-up.
public abstract class TargetCharacterBase : Component
{
    /// <summary>
    /// A lower limit for the display only; comparisons use the real value.
    /// </summary>
    const int BallSpeedMin = 55;

    /// The first two hold the figures, in the order of <see cref="StatusesOf"/>.
    [Layout] readonly SceneObject statusObject = null!, pitStatusObject = null!, skillGradeObject = null!;
    [Layout] readonly RankMark skillGradeImage = null!;
    [Layout] readonly CharacterListItemSquareWithLevel characterListItemSquare = null!;
    [Layout] readonly FavoriteIcon favoriteIcon = null!;
    [Layout] readonly CharacterRankingBonus rankingBonus = null!;
    [Layout] readonly PositionMark positionIcon = null!;
    [Layout] readonly SuitabilityMark adjustmentIcon = null!;

    /// Shows her as a pitcher.
    public bool IsPitcher { get; set; }

    public void DisplayMode(CharacterStatusList.Mode mode)
    {
        bool status = mode is CharacterStatusList.Mode.Normal or CharacterStatusList.Mode.Status;
        pitStatusObject.Active = status && IsPitcher;
        statusObject.Active = status && !IsPitcher;
        skillGradeObject.Active = mode == CharacterStatusList.Mode.SkillGrade;
    }

    public void InActiveAll() => statusObject.Active = pitStatusObject.Active = skillGradeObject.Active = false;

    public void SetAttentionMode(AttentionParameterMode mode) => characterListItemSquare.SetAttentionMode(mode);

    protected void ShowCharacter(Character? character, uint rankingId, int competitionId)
    {
        characterListItemSquare.SetCharacter(character);
        favoriteIcon.SetCharacterId(character?.id ?? 0);
        rankingBonus.Set(character?.GetRankingScoreBonusCoefficient(rankingId) ?? 0);
        skillGradeImage.Rank = character == null ? "" : character.AvailableSkills.GetSkillRank();
        // The marks above are already reset for nobody; the rest needs a character.
        if (character == null) return;
        characterListItemSquare.CharacterListItem.SetCompetitionAdjustPoint(competitionId);
        if (competitionId > 0) characterListItemSquare.CharacterListItem.ShowTiredness();
    }

    /// Without a place, nobody judges her.
    protected void ShowPlace(TeamCharacter? member, Position.Index position)
    {
        // Relies on the order of the enum: Bench and the values before it get no mark.
        positionIcon.Object.Active = member != null && position > Position.Index.Bench;
        positionIcon.Position = position;
        adjustmentIcon.Suitability = member == null ? PositionSuitabilityEnum.None : SuitabilityHelper.GetSuitabilityForTargetPosition(member, position);
    }

    /// <param name="changeOf">Compares a status, told by its place in the list, with somebody else's.</param>
    protected void ShowFigures(Character? character, Position.Index position, Func<int, int, int>? changeOf = null)
    {
        // Includes inactive figures, because DisplayMode may have hidden them. Their order must
        // match StatusesOf, and there may be no more of them than it returns: three for a pitcher,
        // four for a fielder.
        foreach (var (i, figure) in (IsPitcher ? pitStatusObject : statusObject).AllInChildren<StatusFigure>(inactive: true).Index())
        {
            int value = character == null ? 0 : StatusesOf(character, position)[i];
            // A ball speed of 40 is shown as 55, but changeOf receives 40. Nobody is shown as 0,
            // without the limit.
            figure.Show(character != null && IsPitcher && i == 0 ? Math.Max(BallSpeedMin, value) : value, changeOf?.Invoke(i, value) ?? 0);
        }
    }

    /// <summary>
    /// The order is a contract: figures and comparisons pair the values by index, and ShowFigures
    /// expects a pitcher's ball speed at 0.
    /// </summary>
    protected int[] StatusesOf(Character character, Position.Index position)
    {
        if (IsPitcher)
        {
            var pitcher = character.GetSuitabilityAppliedPitcherStatus(position);
            return [pitcher.ballSpeed, pitcher.accuracy, pitcher.stamina];
        }
        var fielder = character.GetSuitabilityAppliedFielderStatus(position);
        return [fielder.meet, fielder.power, fielder.agility, fielder.defence];
    }
}
