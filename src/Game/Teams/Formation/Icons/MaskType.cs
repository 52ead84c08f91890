namespace Quorvin.Scene.OrderFormation.UI;

/// Why a girl can't be moved.
public enum MaskType { None, Stamen, SamePlayer, NotPitcher, NotFielder, Linked, AppointedPitcher }
