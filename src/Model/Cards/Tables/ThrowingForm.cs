namespace Quorvin.Model.Master;

public class ThrowingForm : MasterRecord
{
    public string title = "";
}

public class ThrowingFormContainer : ArrayContainer<ThrowingForm>;
