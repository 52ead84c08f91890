/*
 * Exposes the current adventure; SetPlay does nothing when there is none.
 */
namespace Quorvin.Model;

public class PlayerAdventureController : PlayerModelController<PlayerAdventure>
{
    public Adventure? Current => Data?.adventure;

    public void SetPlay(bool playing) => Current?.isPlaying = playing;
}
