namespace Quorvin.Model;

/// What a material raises that is used up for a girl, by the numbers of the tables.
public enum SupplyKind { None, Levels, Potentials, ExtraPotentials, Limits }
