namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// The meaning of the tabs: groups of positions, or the suitability for a certain one.
public enum ActiveTabMode { Normal, Suitability }
