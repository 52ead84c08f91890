/*
 * Names the tabs, whose indexes match these numbers: All is 4.
 */
namespace Quorvin.Scene.OrderFormation.ReplaceList;

public enum ActiveTabNormalCategory { Outfielder, Infielder, Catcher, Pitcher, All }
