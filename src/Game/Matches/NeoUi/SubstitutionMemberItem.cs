namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// A candidate for a substitution, with her main argument as one number. Her card shows the rest.
public sealed class SubstitutionMemberItem : Component
{
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly SceneObject cursor = null!;
    [Layout] readonly Text chance = null!;

    public PlayerBase? CharacterModel { get; private set; }
    public Action<PlayerBase>? OnSelect { get; set; }

    protected override void OnCreated() => characterListItem.GetButton().OnOneClick(SelectCurrent);

    public void SelectCurrent() => OnSelect?.Invoke(CharacterModel!);

    /// Hidden without a player.
    public void SetCharacter(PlayerBase? player)
    {
        CharacterModel = player;
        Object.Active = player != null;
        if (player == null) return;
        characterListItem.SetCharacter(player.PlayerCharacter, skinOn: true);
        position.Position = player.Place;
    }

    /// Null if the chance isn't about her alone.
    public void ShowChance(int? percent) => chance.Value = percent == null ? "" : $"{percent}%";

    public void ShowSelection(PlayerBase? target, PlayerBase? former) =>
        cursor.Active = CharacterModel != null && (CharacterModel == target || CharacterModel == former);
}
