/*
 * Shows one member with icon, name, place and either fielder's or pitcher's values, plus her
 * skills. Set and SetAsEnemy both start with Begin, which fills in what the two have in common and
 * returns false for an empty place. Only after that do they fill the one list of values that
 * applies. SwitchDisplayMode depends on Available and showsPitcher, so Begin sets both before
 * calling it.
 */
namespace Quorvin.GUI;

/// A member of a line-up with her values or her skills.
public sealed class OrderMemberStatusComponent : Component
{
    /// <summary>
    /// May be absent from a layout, so Begin writes to it only if it exists.
    /// </summary>
    [Layout] readonly Text? battingOrderNumber;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly SceneObject emptyIcon = null!;
    [Layout] readonly CharacterListItem characterIcon = null!;
    [Layout] readonly PositionMark placeMark = null!;
    [Layout] readonly FielderStatusList fielderStatus = null!;
    [Layout] readonly PitcherStatusList pitcherStatus = null!;
    [Layout] readonly SkillGradeStatusList skillGradeStatus = null!;

    bool showsPitcher;

    public bool Available { get; private set; }

    public void Set(TeamCharacter cell)
    {
        if (!Begin(cell, cell.battingOrder, cell.TargetPosition)) return;
        characterIcon.SetRaycastEnabled(false);
        if (showsPitcher) pitcherStatus.SetOrderCharacter(cell);
        else fielderStatus.SetMember(cell);
    }

    public void SetAsEnemy(MatchDetailCharacter member)
    {
        // An opponent with a pitcher's turn is marked with that role, others with their position.
        if (!Begin(member, member.battingOrder, member.pitcherTurn > 0 ? member.PitcherPosition : member.Position)) return;
        characterIcon.DetailDisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter;
        if (showsPitcher) pitcherStatus.SetEnemyCharacter(member);
        else fielderStatus.SetMember(member);
    }

    /// <summary>
    /// Exactly one of the three lists is visible for a member, and none for an empty place.
    /// </summary>
    public void SwitchDisplayMode(OrderDetailedInformationDialog.DisplayMode mode)
    {
        bool status = mode == OrderDetailedInformationDialog.DisplayMode.Status;
        fielderStatus.Object.Active = Available && status && !showsPitcher;
        pitcherStatus.Object.Active = Available && status && showsPitcher;
        skillGradeStatus.Object.Active = Available && !status;
    }

    /// A pitcher with a role, or a pitcher by profession on the bench.
    public static bool ShowAsPitcher(IScoreCalculableCharacter character) =>
        character is { id: not 0, Character: { } card } && card.IsPitcher()
        && (character.pitcherTurn > 0 || character.IsBenchMember && card.IsPitcherForThumbnail);

    // False for an empty place.
    bool Begin(IScoreCalculableCharacter member, int battingOrder, Position.Index position)
    {
        // Id 0 marks an empty place. A member whose Character is null is treated the same way.
        var character = member.id == 0 ? null : member.Character;
        Available = character != null;
        // With 0, the text keeps what it had before.
        if (battingOrder > 0) battingOrderNumber?.Value = $"{battingOrder}";
        emptyIcon.Active = !Available;
        characterIcon.Object.Active = placeMark.Object.Active = nameText.Object.Active = Available;
        showsPitcher = ShowAsPitcher(member);
        SwitchDisplayMode(OrderDetailedInformationDialog.DisplayMode.Status);
        if (character == null) return false;
        characterIcon.SetCharacter(character, true);
        characterIcon.HidePosition();
        // Bench says nothing about what she plays, so her own MarkedPosition is shown instead.
        placeMark.Position = position == Position.Index.Bench ? character.MarkedPosition : position;
        nameText.Value = character.ProfileMaster?.CardName ?? "";
        skillGradeStatus.SetCharacter(character);
        skillGradeStatus.SetSkillIndicatorList(character);
        return true;
    }
}
