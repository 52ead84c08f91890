namespace Quorvin.Model.Master;

public class CommonEvaluationParameter : MasterRecord
{
    public float value1;
    public float value2;
    public float value3;
    public float value4;
}

public class CommonEvaluationParameterContainer : ArrayContainer<CommonEvaluationParameter>;
