namespace Quorvin.Model;

/// How well a training went. The server decides.
public enum LevelupQuality { Normal, GreatSuccess, SuperSuccess }
