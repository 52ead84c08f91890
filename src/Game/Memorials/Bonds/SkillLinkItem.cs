namespace Quorvin.Scene;

/// A link through which a card borrows skills.
public class SkillLinkItem : MemorialBaseItem
{
    /// In the order of the link's values.
    [Layout] readonly List<LinkSkillItem> skillTitles = [];

    protected override string GuidePath => "help/191";

    protected override void Show()
    {
        foreach (var (i, plate) in skillTitles.Index())
        {
            plate.Object.Active = Model.LinkCharacter != null && i < Model.SkillCountCanBeSet;
            plate.Set(Model, i + 1);
        }
    }
}
