namespace Quorvin.Characters;

/// A living figure lies in pictures on each other: a blink or a syllable only changes the small one, and the wind moves only her hair.
public enum Layer { Whole, Hair, Body, Face }
