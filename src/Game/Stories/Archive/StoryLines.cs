using System.Numerics;
using Quorvin.Model.Master;
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Scene;

/// The stories on a page of the book. Below a short list there is room for a picture of readers.
public sealed class StoryLines : Component
{
    const int MostBesideReaders = 2;

    [Layout] readonly ScrollView list = null!;
    [Layout] readonly StorySectionListItem line = null!;
    [Layout] readonly SceneObject? readers;

    int count;

    public void Clear()
    {
        list.Content!.Object.DestroyChildren();
        list.NormalizedPosition = Vector2.UnitY;
        Count(0);
    }

    /// Shows the stories of a story training. Unknown ones are left out.
    public void Show(List<Section> sections, Func<Section, string> prefix)
    {
        Clear();
        foreach (var section in sections)
            if (Master.Episode.Get(section.episodeId) is not { } episode) continue;
            else if (section.IsUnlocked()) Add(prefix(section), episode.title, episode);
            else AddLocked(episode.title);
    }

    public void Add(string prefix, string title, Episode? episode) => Add().Set(prefix, title, episode);

    public void AddLocked(string words) => Add().SetLocked(words);

    StorySectionListItem Add()
    {
        Count(count + 1);
        return line.Object.Copy<StorySectionListItem>(list.Content!.Object);
    }

    void Count(int lines)
    {
        count = lines;
        readers?.Active = lines <= MostBesideReaders;
    }
}
