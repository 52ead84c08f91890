namespace Quorvin.Characters;

/// An animated figure consists of several pictures. A blink or a syllable changes only the small one, and the wind moves only her hair.
public enum Layer { Whole, Hair, Body, Face }
