namespace Quorvin.Characters;

/// A person whom the art kit can draw, as described in the files of people. Hands are "L" or
/// "R"; switch-hitters have "S". The mascot has its own kind of figure.
public sealed record Person(
    string Id, Look Look, string Name = "", string Latin = "", int? Number = null, string Throws = "R", string Bats = "R",
    string Outfit = "match", string Team = "home", string? Badge = null, Build? Build = null, string? Figure = null, string? Position = null, int School = 0);
