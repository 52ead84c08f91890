namespace Quorvin.Engine;

/// Where an object and all below it stand among the items of their canvas.
/// <param name="Round">Of the draw list, when it was there.</param>
readonly record struct Footprint(int Round, Surroundings Outer, int First, int Count);
