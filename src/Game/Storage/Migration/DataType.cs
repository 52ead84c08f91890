/*
 * The value types of a migrated setting, which PreferenceMigrator uses to convert it to text and
 * back.
 */
namespace Quorvin.Migration;

public enum DataType { Int, Float, Long, String, BoolArray }
