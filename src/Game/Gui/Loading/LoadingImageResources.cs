namespace Quorvin.GUI;

/// The pictures that can be looked at during a long download.
public sealed class LoadingImageResources
{
    public sealed class ResourceSet
    {
        /// The path of the place she stands in, and her profile.
        public string texture = "";
        public int profileId;
    }

    public List<ResourceSet> resources = [];

    public void Join(LoadingImageResources other) => resources.AddRange(other.resources);
}
