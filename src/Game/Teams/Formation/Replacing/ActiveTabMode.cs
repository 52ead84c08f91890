namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// What the tabs stand for: groups of positions, or how well somebody would play the wanted one.
public enum ActiveTabMode { Normal, Suitability }
