namespace Quorvin.Model;

/// The effects of a drill on one of its members.
public class DrillEffect
{
    public ulong userCharacterId;
    public List<DrillEffectBase> effects = [];

    Character? before;

    /// The girl before the drill, if <see cref="CacheUserCharacter"/> was called.
    public Character? UserCharacter => before ??= Player.Character.GetCharacterById(userCharacterId);

    public List<DrillEffectOrigin> Effects => field ??= [.. effects.SelectMany(effect => effect.ParseEffect())];

    public DrillEffectSkill? SkillEffects => Effects.OfType<DrillEffectSkill>().FirstOrDefault();
    public DrillEffectOriginalSkill? OriginalSkillEffects => Effects.OfType<DrillEffectOriginalSkill>().FirstOrDefault();

    /// Has to be called before her new state is saved.
    public void CacheUserCharacter() => before = Player.Character.GetCharacterById(userCharacterId)?.DeepCopy();

    /// For a girl who has gained nothing.
    public static DrillEffect CreateDummy(ulong userCharacterId) => new() { userCharacterId = userCharacterId };
}
