/*
 * Shows the art's text and picture, and starts its sound when the scene becomes active. SetArt has
 * to run before that, because OnEnabled reads the ids it stores. PlayMusic is static so that
 * TacticArtStageSet can change the music without a scene.
 */
namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Model.Master;

/// An art that one girl adds to an order, with her voice and her music.
public sealed class TacticsArtAnimationController : StageSetAnimationController
{
    const string ArtVoice = "voice_023";

    [Layout] readonly Image character = null!;
    [Layout] readonly Text caption = null!, title = null!, summary = null!;

    int soundId, bgmId;

    /// <param name="music">0 leaves the music unchanged.</param>
    public void SetArt(Character card, CharacterTacticArt art, int music)
    {
        (soundId, bgmId) = (card.soundId, music);
        character.Picture = card.GetCharacterListLargeSprite();
        (title.Value, summary.Value) = (art.title, art.description);
        // A card without a profile gets an empty name instead of failing.
        caption.Value = Localize.I.Format("MatchFieldBrief", Master.CharacterProfile.Get(card.characterProfileId)?.MatchName ?? "",
            Localize.I.Get("MatchCutinTacticsArt"));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        PlayMusic(bgmId);
        // A sound id of 0 means no voice is played.
        if (soundId > 0) AudioManager.I.PlayVoiceCard(soundId, ArtVoice);
    }

    public static void PlayMusic(int bgmId)
    {
        if (bgmId > 0) AudioManager.I.PlayBgm(bgmId);
    }
}
