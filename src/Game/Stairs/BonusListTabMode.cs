/*
 * Names the tabs; starting BonusListTab with NewArrival also enables that tab.
 */
namespace Quorvin.Dialog;

public enum BonusListTabMode { NewArrival, Revival }
