/*
 * Maps rows of point resources to PointResourceType and finds rows by id or type. The type is kept
 * as text and parsed on each access, so a search by type parses row after row until one matches.
 */
namespace Quorvin.Model.Master;

[MasterTable("point_resources")]
public class PointResource : MasterRecord
{
    const string Prefix = "PointResource::";

    public string title = "";
    public string type = "";
    public string description = "";

    /// <summary>
    /// "PointResource::Star" becomes "Star" and then the enum value; a text that doesn't parse
    /// gives Unknown.
    /// </summary>
    public PointResourceType EnumType =>
        System.Enum.TryParse(type.Replace(Prefix, ""), out PointResourceType kind) ? kind : PointResourceType.Unknown;

    /// Determined by the row, regardless of the type in the text.
    public static PointResourceType GetPointResourceType(string giftableType, int giftableId)
    {
        GiftableTypeHelper.Parse(giftableType, out var category, out _);
        if (category != GiftableType.PointResource) return PointResourceType.Unknown;
        // An id without a row gives Unknown too.
        return Manager.Master.PointResource.Get(giftableId)?.EnumType ?? PointResourceType.Unknown;
    }
}

public class MasterPointResourceController : Table<PointResource>
{
    public PointResource? GetById(int id) => ObjectList.Find(row => row.id == id);

    public PointResource? GetByType(PointResourceType type) => ObjectList.Find(row => row.EnumType == type);

    /// <summary>
    /// A known type takes precedence, and the id is then ignored.
    /// </summary>
    public PointResource? GetInferredFromTypeOrId(PointResourceType type, int id) => type == PointResourceType.Unknown ? GetById(id) : GetByType(type);
}
