namespace Quorvin.PlayProfileVoice;

/// Who has the lines that everybody says in the same places.
public sealed class CharacterSystemVoice : DataLibrary<CharacterSystemVoice>, IDataLibrary
{
    public static string Path => "UI/CharacterSystemVoice";

    public List<int> profileIds = [];

    public static IReadOnlyList<int> ProfileIds => I?.profileIds ?? [];
}
