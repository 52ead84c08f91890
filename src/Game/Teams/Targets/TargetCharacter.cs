/*
 * Shows the current holder of a place: SetCharacter stores the character, sets the bench and
 * position marks, and leaves the rest to the base class. IsPitcher must be set before, since it
 * selects position and figures.
 */
namespace Quorvin.GUI;

/// Who has a place of a line-up now.
public sealed class TargetCharacter : TargetCharacterBase
{
    [Layout] readonly SceneObject stamenIcon = null!, benchIcon = null!;
    [Layout] readonly PositionMark positionImage = null!;

    public Character? Target { get; private set; }

    public void SetCharacter(TeamCharacter cell, uint rankingId, int competitionId)
    {
        Target = cell.Character;
        (stamenIcon.Active, benchIcon.Active) = (!cell.IsBenchMember, cell.IsBenchMember);
        positionImage.Object.Active = !cell.IsBenchMember;
        positionImage.Position = cell.Position;
        bool relieves = cell.PitcherPosition is Position.Index.Receiver or Position.Index.Closer;
        ShowCharacter(Target, rankingId, competitionId);
        // On the bench only a receiver or closer has a place to be judged in; an empty cell has
        // none either.
        ShowPlace(Target == null || cell.IsBenchMember && !relieves ? null : cell, cell.IsBenchMember ? cell.PitcherPosition : cell.Position);
        ShowFigures(Target, IsPitcher ? cell.PitcherPosition : cell.Position);
        DisplayMode(CharacterStatusList.Mode.Normal);
    }
}
