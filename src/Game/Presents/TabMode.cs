/*
 * Lists the tabs; GiftViewUnreceived uses the numbers as tab indexes.
 */
namespace Quorvin.Scene.Gift;

public enum TabMode { All, Character, Item, Star }
