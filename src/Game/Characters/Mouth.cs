namespace Quorvin.Characters;

/// The mouth of the current speaker.
public static class Mouth
{
    const double SyllableTime = 0.17, OpenTime = 0.09;

    public static bool Open => AudioManager.I.IsAnyVoicePlaying() && World.Current.Time % SyllableTime < OpenTime;
}
