namespace Quorvin.Characters;

/// Someone the art kit can draw, as the files of people describe her. Hands are "L" or "R"; who bats from both sides has "S".
/// The mascot has a figure of its own.
public sealed record Person(
    string Id, Look Look, string Name = "", string Latin = "", int? Number = null, string Throws = "R", string Bats = "R",
    string Outfit = "match", string Team = "home", string? Badge = null, Build? Build = null, string? Figure = null, string? Position = null, int School = 0);
