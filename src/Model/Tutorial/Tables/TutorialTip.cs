/*
 * Holds one tutorial tip, a text with the id of its image.
 */
namespace Quorvin.Model.Master;

[MasterTable("tutorial_tips")]
public class TutorialTip : MasterRecord
{
    public int imageId;
    public string description = "";
}
