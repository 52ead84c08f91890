/*
 * Gives a memorial link its type and its group of required materials.
 */
namespace Quorvin.Model.Master;

public class MemorialLink : MasterRecord
{
    public string type = "";
    public int memorialLinkRequireMaterialGroupId;
}

public class MemorialLinkContainer : ArrayContainer<MemorialLink>;
