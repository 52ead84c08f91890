namespace Quorvin.Manager;

public static partial class Master
{
    public static Model.Table<Model.Master.AdventureSquareEventChoice> AdventureSquareEventChoice => Rows<Model.Master.AdventureSquareEventChoice>();
    public static Model.Table<Model.Master.AdventureSupportEffect> AdventureSupportEffect => Rows<Model.Master.AdventureSupportEffect>();
}
