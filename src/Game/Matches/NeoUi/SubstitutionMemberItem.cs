namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// One of those between whom the player chooses.
public sealed class SubstitutionMemberItem : Component
{
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly SceneObject cursor = null!;

    /// How well she would do in the place that becomes free.
    [Layout] readonly SuitabilityMark? positionSuitability;

    /// With the bat.
    [Layout] readonly StatusSpriteSelector? meetRank, powerRank;
    [Layout] readonly SceneObject? batting;

    /// On the mound.
    [Layout] readonly Gauge? stamina;
    [Layout] readonly Text chance = null!;

    public PlayerBase? CharacterModel { get; private set; }
    public Action<PlayerBase>? OnSelect { get; set; }

    protected override void OnCreated() => characterListItem.GetButton().OnOneClick(SelectCurrent);

    public void SelectCurrent() => OnSelect?.Invoke(CharacterModel!);

    /// Without anybody it is away.
    public void SetCharacter(PlayerBase? player)
    {
        CharacterModel = player;
        Object.Active = player != null;
        if (player == null) return;
        characterListItem.SetCharacter(player.PlayerCharacter, skinOn: true);
        position.Position = player.Place;
        batting?.Active = !player.IsPitcher;
        stamina?.Object.Active = player.IsPitcher;
        if (player.LuaModel is not { } now) return;
        meetRank?.SetStatus((int)now.Meet);
        powerRank?.SetStatus((int)now.Power);
        stamina?.Value = (float)now.PercentageOfStamina() / 100;
    }

    /// Null where it isn't about her alone.
    public void ShowChance(int? percent) => chance.Value = percent == null ? "" : $"{percent}%";

    public void ShowSelection(PlayerBase? target, PlayerBase? former)
    {
        cursor.Active = CharacterModel != null && (CharacterModel == target || CharacterModel == former);
        if (positionSuitability == null) return;
        var suitability = CharacterModel == null ? null : SubstitutionList.SuitabilityInPlaceOf(former, CharacterModel);
        positionSuitability.Object.Active = suitability != null;
        positionSuitability.Suitability = suitability ?? 0;
    }
}
