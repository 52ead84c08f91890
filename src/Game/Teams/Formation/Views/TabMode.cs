/*
 * The values double as indexes into the buttons of FormationTab.
 */
namespace Quorvin.Scene.OrderFormation.UI;

public enum TabMode { Formation, PitcherRelief, BattingOrder, PolicyNote }
