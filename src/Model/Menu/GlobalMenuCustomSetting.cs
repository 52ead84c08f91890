namespace Quorvin.Model;

/// The position of a button in the menu, and whether it is visible.
public class GlobalMenuCustomSetting
{
    public int gridIndex;
    public string gridName = "";
    public bool gridState;

    public GlobalMenuCustomSetting Clone() => (GlobalMenuCustomSetting)MemberwiseClone();
}
