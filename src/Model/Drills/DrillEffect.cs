namespace Quorvin.Model;

/// What a drill has done for one of its members.
public class DrillEffect
{
    public ulong userCharacterId;
    public List<DrillEffectBase> effects = [];

    Character? before;

    /// As she was before the drill, once <see cref="CacheUserCharacter"/> has seen her.
    public Character? UserCharacter => before ??= Player.Character.GetCharacterById(userCharacterId);

    public List<DrillEffectOrigin> Effects => field ??= [.. effects.SelectMany(effect => effect.ParseEffect())];

    public DrillEffectSkill? SkillEffects => Effects.OfType<DrillEffectSkill>().FirstOrDefault();
    public DrillEffectOriginalSkill? OriginalSkillEffects => Effects.OfType<DrillEffectOriginalSkill>().FirstOrDefault();

    /// To be called before her new state is stored.
    public void CacheUserCharacter() => before = Player.Character.GetCharacterById(userCharacterId)?.DeepCopy();

    /// For somebody who has gained nothing.
    public static DrillEffect CreateDummy(ulong userCharacterId) => new() { userCharacterId = userCharacterId };
}
