namespace Quorvin.Scene.MyPage.EasterEgg;

public enum PlaceType { Front, Behind }

/// An animation that suits every girl.
public sealed class CommonAsset
{
    public string name = "";

    /// The path of its layout.
    public string path = "";

    /// In front of the girl on the home screen, or behind her.
    public PlaceType place;

    /// One of the animations that play all day.
    public bool useForRandom;
}
