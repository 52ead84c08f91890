/*
 * Describes an emblem by group and rank, with the skill it refers to.
 */
namespace Quorvin.Model.Master;

public class Emblem : MasterRecord
{
    public int groupId;
    public int rank;
    public string title = "";
    public int skillId;
    public string shape = "";
}

public class EmblemContainer : ArrayContainer<Emblem>;
