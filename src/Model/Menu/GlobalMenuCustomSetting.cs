namespace Quorvin.Model;

/// Where a button stands in the menu, and whether it is shown.
public class GlobalMenuCustomSetting
{
    public int gridIndex;
    public string gridName = "";
    public bool gridState;

    public GlobalMenuCustomSetting Clone() => (GlobalMenuCustomSetting)MemberwiseClone();
}
