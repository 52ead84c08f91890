namespace Quorvin.GUI;

/// The pictures that can be looked at during a long download.
public sealed class LoadingImageResources
{
    public sealed class ResourceSet
    {
        /// The path of a picture, and the profile of the girl on it.
        public string texture = "";
        public int profileId;
    }

    public List<ResourceSet> resources = [];

    public void Join(LoadingImageResources other) => resources.AddRange(other.resources);
}
