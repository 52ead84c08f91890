using Quorvin.Characters;

namespace Quorvin.GUI;

/// Those who start for the player's team, glad of what it has reached.
public sealed class CheeringTeam : Component
{
    [Layout] readonly List<SmallFigure> figures = [];

    protected override void OnEnabled()
    {
        int[] profiles = [.. (Player.Team.Data?.order?.GetStartingMembers() ?? []).Select(cell => cell.Character?.CharacterProfileId).OfType<int>()];
        foreach (var (i, figure) in figures.Index())
        {
            figure.Object.Active = i < profiles.Length;
            if (i < profiles.Length) figure.Person = PersonIds.Of(profiles[i]);
        }
    }
}
