using Quorvin.Characters;

namespace Quorvin.Scene.Competition;

/// Makes the portrait beside it that of the team's captain.
public sealed class CompetitionCaptain : Component
{
    protected override void OnCreated() =>
        Watch(() => Player.Team.Data?.order?.Captain?.CharacterProfileId, girl => Get<Portrait>()!.Person = girl is { } id ? PersonIds.Of(id) : "");
}
