/*
 * One exported setting: its preference key, and its value as text whatever its type.
 */
namespace Quorvin.Migration;

public sealed class MigrationKeyValue
{
    public string key = "", value = "";
}
