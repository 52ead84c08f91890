namespace Quorvin.Model.Master;

public class BattingForm : MasterRecord
{
    public string title = "";
}

public class BattingFormContainer : ArrayContainer<BattingForm>;
