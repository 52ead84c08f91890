/*
 * Describes a skill book by its texts and image override.
 */
namespace Quorvin.Model.Master;

[MasterTable("item_skill_books")]
public class ItemSkillBook : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}
