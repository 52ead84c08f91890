/*
 * Pairs a base character with its awakened result and the club budget required.
 */
namespace Quorvin.Model.Master;

public class Awakening : MasterRecord
{
    public int baseCharacterId;
    public int resultCharacterId;
    public int clubBudgetRequirement;
}

public class AwakeningContainer : ArrayContainer<Awakening>;
