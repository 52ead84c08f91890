namespace Quorvin.Scene.OrderFormation.UI;

/// Why somebody can't be moved.
public enum MaskType { None, Stamen, SamePlayer, NotPitcher, NotFielder, Linked, AppointedPitcher }
