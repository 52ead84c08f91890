/*
 * Describes a point resource by title, text type and description.
 */
namespace Quorvin.Model.Master;

public class PointResource : MasterRecord
{
    public string title = "";
    public string type = "";
    public string description = "";
}

public class PointResourceContainer : ArrayContainer<PointResource>;
