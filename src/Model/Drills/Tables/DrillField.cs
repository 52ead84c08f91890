namespace Quorvin.Model.Master;

public class DrillField : MasterRecord;

public class DrillFieldContainer : ArrayContainer<DrillField>;
