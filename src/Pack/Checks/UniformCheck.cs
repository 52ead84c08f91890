/*
 * Looks up the palette and the badge of each school and namesake, the palette among the team
 * colors of the kit and the badge as an SVG file. Each miss is reported at the row of the school.
 */
using System.Text.Json.Nodes;

namespace Quorvin.Pack;

/// Checks that each school has colors and a badge that the art kit supports.
sealed class UniformCheck(SourceFiles sources)
{
    const string Kit = "art/characters/kit.json", Badges = "art/characters/parts/badges";
    static readonly string[] Tables = ["server/schools.csv", "server/namesakes.csv"];

    public Job Job() => new("uniforms", [Kit, .. Tables, .. sources.Below(Badges)], Check);

    void Check(Faults faults)
    {
        // Both tables must exist, or neither is checked.
        if (!Tables.All(sources.Has)) return;
        var palettes = JsonNode.Parse(sources.Text(Kit))!["palettes"]!["team"]!.AsObject();
        foreach (string path in Tables)
        {
            var schools = new Table(sources, path, faults);
            // Looked up for each table, since the two may order their columns differently.
            int palette = schools.Column("palette"), badge = schools.Column("badge");
            foreach (var row in schools.Rows)
            {
                if (!palettes.ContainsKey(row.Fields[palette])) faults.Add(path, row.Line, $"there are no colors '{row.Fields[palette]}'");
                if (!sources.Has($"{Badges}/{row.Fields[badge]}.svg")) faults.Add(path, row.Line, $"there is no badge '{row.Fields[badge]}'");
            }
        }
    }
}
