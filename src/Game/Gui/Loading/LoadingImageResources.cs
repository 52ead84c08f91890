namespace Quorvin.GUI;

/// The pictures for long downloads.
public sealed class LoadingImageResources
{
    public sealed class ResourceSet
    {
        /// The path of the background, and the girl's profile id.
        public string texture = "";
        public int profileId;
    }

    public List<ResourceSet> resources = [];

    public void Join(LoadingImageResources other) => resources.AddRange(other.resources);
}
