namespace Quorvin.Engine;

/// The position of an object and everything below it among the items of its canvas.
/// <param name="Round">The round of the draw list in which it was there.</param>
readonly record struct Footprint(int Round, Surroundings Outer, int First, int Count);
