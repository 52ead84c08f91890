namespace Quorvin.Engine;

public enum Tone { Grey, Sepia, Red, Green, Blue, Invert }
