namespace Quorvin.LocalServer;

/// The girls of a school, independent of their abilities: first the nine, by their positions, then the bench.
/// <param name="Captain">Her profile id, like those of the girls.</param>
public sealed record Roster(int Captain, int[] Girls, Uniform Uniform);
