/*
 * Shows one member in a row of a line-up; the position and the played state come from the caller,
 * not from the member, so they may differ from her own data.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Position = Quorvin.Model.Position;

/// A member with her position, and whether she has played already.
public sealed class MemberlistRow : Component
{
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Text fullName = null!;
    [Layout] readonly SceneObject mask = null!, changeAnimation = null!;

    public void Set(Member member, Position.Index position, bool isPlayed)
    {
        characterListItem.SetCharacter(member.PlayerCharacter, skinOn: true);
        fullName.Value = member.PlayerCharacter?.ProfileMaster?.FullName ?? "";
        this.position.Position = position;
        mask.Active = isPlayed;
    }

    public void PlayChangeAnimation()
    {
        // Switched off first so that it is activated anew, even if the last change left it active.
        changeAnimation.Active = false;
        changeAnimation.Active = true;
    }
}
