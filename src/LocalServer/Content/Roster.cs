namespace Quorvin.LocalServer;

/// The girls of a school, whatever they can: first the nine, by their positions, then the bench.
/// <param name="Captain">Her profile, as those of the girls.</param>
public sealed record Roster(int Captain, int[] Girls, Uniform Uniform);
