namespace Quorvin.Scene.MyPage.EasterEgg;

public enum PlaceType { Front, Behind }

/// A clip that suits everybody.
public sealed class CommonAsset
{
    public string name = "";

    /// Of its layout.
    public string path = "";

    /// In front of the girl at home, or behind her.
    public PlaceType place;

    /// One of those that follow each other all day.
    public bool useForRandom;
}
