/*
 * Holds one row of the common_evaluation_parameters table, which consists of four float values.
 */
namespace Quorvin.Model.Master;

[MasterTable("common_evaluation_parameters")]
public class CommonEvaluationParameter : MasterRecord
{
    public float value1;
    public float value2;
    public float value3;
    public float value4;
}
