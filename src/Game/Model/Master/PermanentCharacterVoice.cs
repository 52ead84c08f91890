/*
 * Ties a voice to a character profile, under a title and a category.
 */
using Quorvin.Scene;

namespace Quorvin.Model.Master;

/// A line that a girl's portal always offers.
public class PermanentCharacterVoice : MasterRecord
{
    public int profileId;
    public int order;
    public string category = "";
    public string title = "";
    public int voiceId;

    /// <summary>
    /// Parsed from the text at each read; the match is case-sensitive, and an unknown name throws.
    /// </summary>
    public VoiceItem.Category Category => System.Enum.Parse<VoiceItem.Category>(category);
}

public class PermanentCharacterVoiceContainer : ArrayContainer<PermanentCharacterVoice>;
