namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Model;

/// Moves a leaving player out of her slot. The animation removes her.
public sealed class ChangeTeamMember : Component
{
    [Layout] readonly CharacterListItem previousPlayer = null!;

    public void SetCharacter(ICharacter previous) => previousPlayer.SetCharacter(previous, skinOn: true);

    protected override void OnDisabled() => Object.Destroy();

    public void Finish() => Object.Destroy();
}
