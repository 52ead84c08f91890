using Quorvin.Characters;

namespace Quorvin.Scene.Stair;

/// The player's captain, who stands on the selected stage.
public sealed class SelectedPinController : Component
{
    [Layout] readonly SmallFigure figure = null!;

    public void Play() => figure.Person = Player.Team.Data?.order?.CreateMyOrder().GetCaptainCharacter().Character is { } captain
        ? PersonIds.Of(captain.CharacterProfileId) : "";
}
