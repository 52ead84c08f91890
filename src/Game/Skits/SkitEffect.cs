namespace Quorvin.Skit;

/// The symbols beside a face that show an emotion.
public sealed class SkitEffect : Component
{
    const string PathBase = "AnimationPrefabs/Skit/Pre_Skit_Character_";

    /// Indexed by the numbers in the scripts, starting at 1.
    static readonly string[] Names =
        ["Exclamation", "Question", "Doubledare", "Notice", "Gloomy", "Sad", "Anger", "Impatience", "Smile", "Suprise", "MusicNote", "Shine"];

    readonly Dictionary<int, SceneObject> pool = [];
    int effectKey;

    /// The symbol for the face's next animation.
    public void SetEffect(int effect)
    {
        Hide();
        effectKey = effect;
        if (pool.ContainsKey(effect) || Names.ElementAtOrDefault(effect - 1) is not { } name) return;
        if (ResourceManager.I.LoadObject<SceneObject>(PathBase + name) is not { } layout) return;
        pool[effect] = layout.Copy(Object);
        pool[effect].Active = false;
    }

    public void PlayEffect()
    {
        if (pool.TryGetValue(effectKey, out var effect)) effect.Active = true;
    }

    public void Hide()
    {
        foreach (var effect in pool.Values) effect.Active = false;
    }
}
