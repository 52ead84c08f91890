/*
 * Maps the table of fields, whose rows add nothing to MasterRecord.
 */
namespace Quorvin.Model.Master;

[MasterTable("drill_fields")]
public class DrillField : MasterRecord;
