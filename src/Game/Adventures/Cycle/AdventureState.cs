namespace Quorvin.Adventure;

/// How far a journey has come: packing, choosing the first companions, on the way.
public enum AdventureState { SetUp, FirstScout, InPlay }
