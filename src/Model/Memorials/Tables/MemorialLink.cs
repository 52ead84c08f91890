/*
 * Describes a kind of link by its type and its group of required materials.
 */
namespace Quorvin.Model.Master;

/// A kind of link between two cards.
[MasterTable("memorial_links")]
public class MemorialLink : MasterRecord
{
    public enum Type { Unknown, Status, Skill, Suitability }

    public string type = "";
    public int memorialLinkRequireMaterialGroupId;

    /// <summary>
    /// Parsed again on each access. The text has to match exactly, prefix and case included;
    /// anything else is logged and becomes Unknown, for which TypeDescription throws.
    /// </summary>
    public Type LinkType
    {
        get
        {
            switch (type)
            {
                case "MemorialLink::Status": return Type.Status;
                case "MemorialLink::Skill": return Type.Skill;
                case "MemorialLink::Suitability": return Type.Suitability;
            }
            Log.ErrorOnce("There is no such kind of bond");
            return Type.Unknown;
        }
    }
}
