/*
 * Shows one starter's face and position; a member without a character changes only the position
 * and leaves the face as it was.
 */
namespace Quorvin.Scene.MatchResult;

/// One of the nine starters in the newspaper.
public sealed class ClassUpExtraStartingMemberDisplay : Component
{
    [Layout] readonly RoundSdFace face = null!;
    [Layout] readonly PositionMark positionIcon = null!;

    public void Set(TeamCharacter member)
    {
        if (member.Character is { } card) face.Load(card.CharacterProfileId, 1);
        positionIcon.Position = member.Position;
    }
}
