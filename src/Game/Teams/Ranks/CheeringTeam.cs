using Quorvin.Characters;

namespace Quorvin.GUI;

/// Those who start for the player's team, glad of what it has reached.
public sealed class CheeringTeam : Component
{
    [Layout] readonly List<SmallFigure> figures = [];

    protected override void OnEnabled()
    {
        int[] profiles = [.. (Player.Team.Data?.order?.GetStartingMembers() ?? []).Select(cell => cell.Character?.CharacterProfileId).OfType<int>()];
        figures.Fill(profiles, (figure, profile) => figure.Person = PersonIds.Of(profile));
    }
}
