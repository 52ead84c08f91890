/*
 * Hides all parts of an opening when it is created, then shows and hides them by number, from part
 * 0 in Play until Finish calls OnFinished.
 */
namespace Quorvin.Tutorial;

/// An opening in parts; its animation shows one after the other.
public sealed class OpeningMoviePlayer : Component
{
    [Layout] readonly List<SceneObject> movieSet = [];

    public Action? OnFinished { get; set; }

    protected override void OnCreated()
    {
        for (int part = 0; part < movieSet.Count; part++) Hide(part);
    }

    public void Play() => Show(0);
    public void Show(int part) => Switch(part, true);
    public void Hide(int part) => Switch(part, false);
    public void Finish() => OnFinished?.Invoke();

    /// <summary>
    /// A number outside the list, such as -1 or movieSet.Count, changes nothing.
    /// </summary>
    void Switch(int part, bool shown) => movieSet.ElementAtOrDefault(part)?.Active = shown;
}
