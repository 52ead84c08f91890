namespace Quorvin.Iap;

/// The public keys of the stores, by the program's name there.
public sealed class IapParameterStore : DataLibrary<IapParameterStore>, IDataLibrary
{
    public static string Path => "Iap/IapParameterStore";

    public List<SerializablePair> Parameters = [];

    public string? GetGooglePlayDeveloperKey() => Parameters.Find(pair => pair.key == DeviceInfo.Instance.PackageName())?.value;

    public sealed class SerializablePair
    {
        public string key = "", value = "";
    }
}
