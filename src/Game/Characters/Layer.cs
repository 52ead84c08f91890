namespace Quorvin.Characters;

/// A living figure lies in two pictures on each other, so that a blink or a syllable only changes the small one.
public enum Layer { Whole, Body, Face }
