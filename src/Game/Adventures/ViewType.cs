/*
 * Names the views that ViewInformation can ask for; None leaves the hub without view and header.
 */
namespace Quorvin.Scene.OrivelleAdventure.UI;

public enum ViewType { Top, Album, AlbumDetail, ChartCheck, Map, GameClear, GameOver, None }
