namespace Quorvin.Model;

/// How successful a training was. The server decides.
public enum LevelupQuality { Normal, GreatSuccess, SuperSuccess }
