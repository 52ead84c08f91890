namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Model;

/// The one who leaves moves out of her slot. Her animation removes her.
public sealed class ChangeTeamMember : Component
{
    [Layout] readonly CharacterListItem previousPlayer = null!;

    public void SetCharacter(ICharacter previous) => previousPlayer.SetCharacter(previous, skinOn: true);

    protected override void OnDisabled() => Object.Destroy();

    public void Finish() => Object.Destroy();
}
