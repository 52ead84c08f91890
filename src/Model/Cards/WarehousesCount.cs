/*
 * Carries a single number, the count of warehouses.
 */
namespace Quorvin.Model;

public class WarehousesCount
{
    public int count;
}
