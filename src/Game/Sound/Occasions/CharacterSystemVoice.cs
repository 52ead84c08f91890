namespace Quorvin.PlayProfileVoice;

/// Decides which girl says the lines that exist for all girls.
public sealed class CharacterSystemVoice : DataLibrary<CharacterSystemVoice>, IDataLibrary
{
    public static string Path => "UI/CharacterSystemVoice";

    public List<int> profileIds = [];

    public static IReadOnlyList<int> ProfileIds => I?.profileIds ?? [];
}
