using Quorvin.Characters;

namespace Quorvin.GUI;

/// The starters of the player's team, happy about its success.
public sealed class CheeringTeam : Component
{
    [Layout] readonly List<SmallFigure> figures = [];

    protected override void OnEnabled()
    {
        int[] profiles = [.. (Player.Team.Data?.order?.GetStartingMembers() ?? []).Select(cell => cell.Character?.CharacterProfileId).OfType<int>()];
        figures.Fill(profiles, (figure, profile) => figure.Person = PersonIds.Of(profile));
    }
}
