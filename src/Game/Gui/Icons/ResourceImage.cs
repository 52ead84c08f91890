namespace Quorvin.GUI;

/// Shows one of the pictures whose paths differ in a name.
public sealed class ResourceImage : Component
{
    [Layout] readonly string RgbPathFormat = "{0}";

    public void Set(string filename)
    {
        string path = string.Format(RgbPathFormat, filename);
        var picture = ResourceManager.I.LoadObject<Picture>(path);
        Get<Image>()!.Picture = picture;
        if (picture == null) Log.ErrorOnce($"There is no picture {path}");
    }
}
