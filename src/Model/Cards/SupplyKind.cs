namespace Quorvin.Model;

/// What a material raises when it is used up, by the numbers of the tables.
public enum SupplyKind { None, Levels, Potentials, ExtraPotentials, Limits }
