namespace Quorvin.Model.Master;

public class LoginBonusSheet : MasterRecord
{
    public int loginBonusId;
    public int sheetNumber;
    public string backgroundImagePath = "";
}

public class LoginBonusSheetContainer : ArrayContainer<LoginBonusSheet>;
