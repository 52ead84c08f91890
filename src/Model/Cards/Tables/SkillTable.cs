namespace Quorvin.Model;

/// A table whose rows refer to skills. Rows of hidden skills are hidden, too.
public abstract class SkillTable<T>(Func<T, int> skillOf) : Table<T> where T : Master.MasterRecord, new()
{
    List<T>? all, shown;

    public override List<T> ObjectList
    {
        get
        {
            var rows = base.ObjectList;
            if (shown != null && rows == all) return shown;
            var hidden = Manager.Master.Skill.HideSkillIds.ToHashSet();
            all = rows;
            return shown = hidden.Count == 0 ? rows : rows.FindAll(row => !hidden.Contains((uint)skillOf(row)));
        }
    }

    protected override void OnHidingChanged()
    {
        base.OnHidingChanged();
        shown = null;
    }
}
