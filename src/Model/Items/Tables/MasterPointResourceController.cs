/*
 * Finds point resource rows by scanning the table; the first match wins, null means none.
 */
namespace Quorvin.Model;

public class MasterPointResourceController : Table<Master.PointResource>
{
    public Master.PointResource? GetById(int id) => ObjectList.Find(row => row.id == id);

    public Master.PointResource? GetByType(PointResourceType type) => ObjectList.Find(row => row.EnumType == type);

    /// <summary>
    /// The id counts only when the type is Unknown.
    /// </summary>
    public Master.PointResource? GetInferredFromTypeOrId(PointResourceType type, int id) => type == PointResourceType.Unknown ? GetById(id) : GetByType(type);
}
