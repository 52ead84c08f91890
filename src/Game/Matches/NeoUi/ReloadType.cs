namespace Quorvin.Match.Game.NeoUi;

/// When a gadget shows what has changed: at every reload, or only after an at-bat has been played.
public enum ReloadType { All, Immediate, Delay }
