namespace Quorvin.Match.Game.NeoUi;

/// When a gadget updates: at every reload, or only after an at-bat has been shown.
public enum ReloadType { All, Immediate, Delay }
