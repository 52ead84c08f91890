/*
 * Lists what each drill brings, one row per effect, and finds a drill's rows through an index by
 * drillId. The kind of effect arrives as text, and Type parses it on each read.
 */
namespace Quorvin.Model.Master;

[MasterTable("drill_effects")]
public class DrillEffect : MasterRecord
{
    public int drillId;
    public string type = "";
    public int percentage;
    /// <summary>
    /// For Exp effects, DrillField adds these up to compare the experience of two levels.
    /// </summary>
    public int changeValue;
    public int limit; // the highest level that talents can reach here
    public int value1; // the skill or value that it raises

    public DrillEffectType Type => ParseEffect(type);

    /// <summary>
    /// The text must match exactly, including case. Anything else becomes Unknown instead of
    /// throwing, so searches for a certain type pass over such rows.
    /// </summary>
    public static DrillEffectType ParseEffect(string type) => type switch
    {
        "Drill::Effect::Exp" => DrillEffectType.Exp,
        "Drill::Effect::InbornSkill" => DrillEffectType.InbornSkill,
        "Drill::Effect::Skill" => DrillEffectType.Skill,
        "Drill::Effect::Potential" => DrillEffectType.Potential,
        "Drill::Effect::StatusEffort" => DrillEffectType.StatusEffort,
        "Drill::Effect::OriginalSkill" => DrillEffectType.OriginalSkill,
        _ => DrillEffectType.Unknown,
    };
}

public class MasterDrillEffectController : Table<DrillEffect>
{
    RowIndex<int, DrillEffect> Drills => field ??= new(this, row => row.drillId);

    public IReadOnlyList<DrillEffect> GetEffectsFromId(int drillId) => Drills.All(drillId);
}
