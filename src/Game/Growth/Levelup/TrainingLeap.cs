/*
 * Plays the scene for a gain of ten levels or more: panels of practice days appear one by one
 * while a counter runs up, then a result screen shows the new level and plays a voice line.
 * Prepare gives each portrait its pose, and it has to run first, because Play leaves the portraits
 * as they are. Play is a coroutine that must be run to its end, since it calls Triumph only after
 * the last wait.
 */
using System.Collections;
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Match;

namespace Quorvin.Scene;

/// Gaining many levels at once: days of practice pass while her level counts up, then she stands there, stronger than ever.
public sealed class TrainingLeap : Component
{
    /// The smallest number of levels for this animation.
    const int LeastLevels = 10;

    const float DayTime = 0.42f, LastDayTime = 1.1f, PanelTime = 0.2f;

    static readonly string[] PitcherDays = ["sprint", "pitch-coil", "pitch-release"], FielderDays = ["sprint", "catch-jump", "bat-hit"],
        Joys = ["fist-pump", "to-sky", "leap", "roar", "to-heart"];

    [Layout] readonly List<Portrait> days = [];
    [Layout] readonly List<Shape> panels = [];
    [Layout] readonly SceneObject practice = null!, triumph = null!, gained = null!, atTop = null!, bubble = null!;
    [Layout] readonly Shape sky = null!;
    [Layout] readonly Portrait champion = null!;
    [Layout] readonly Gauge way = null!;
    [Layout] readonly Text racing = null!, highest = null!, reached = null!, words = null!;

    public static bool IsOne(Character before, Character after) => after.level - before.level >= LeastLevels;

    /// Lets worker threads draw all her pictures in advance.
    public void Prepare(Character who)
    {
        string[] poses = who.IsPitcherForThumbnail ? PitcherDays : FielderDays;
        // Portraits and poses are paired by position, so the layout can hold at most three days; a
        // fourth would index past the end of the array.
        foreach (var (i, day) in days.Index()) Take(day, poses[i]);
        Take(champion, Feelings.PoseOf(who, Joys, []));

        void Take(Portrait portrait, string pose)
        {
            portrait.Shot = portrait.Shot.Of(who, isOwn: true) with { Pose = pose };
            if (World.Drawn) portrait.Picture?.Prepare(portrait.Rect.Size * World.PixelScale);
        }
    }

    public IEnumerator Play(Character before, Character after)
    {
        (practice.Active, triumph.Active, highest.Value) = (true, false, $"/{after.GetMaxLevel()}");
        foreach (var panel in panels) panel.Object.Active = false;
        Object.Active = true;
        AudioManager.I.PlaySeWithLoopAndFade(Sound.Gauge);
        try
        {
            // The count lasts exactly as long as the panels below: with three of them, 0.42 × 2 +
            // 1.1 = 1.94 seconds. A change to the waits has to be made here too.
            Tweens.Number(before.level, after.level, DayTime * (panels.Count - 1) + LastDayTime, level =>
            {
                // The cast cuts off the fraction, so 19.9 still reads 19, while the gauge moves
                // smoothly.
                racing.Value = $"{(int)level}";
                way.Value = level / after.GetMaxLevel();
            }, this).Ease(Ease.InQuad);
            foreach (var panel in panels)
            {
                panel.Object.Active = true;
                panel.Rect.MoveTo(panel.Rect.Position + new Vector2(170, 760), PanelTime).From().Ease(Ease.OutCubic);
                AudioManager.I.PlaySe(Sound.CardDealt);
                racing.Rect.ScaleTo(1.3f, DayTime / 2).From().Ease(Ease.OutBack);
                yield return Wait.Seconds(panel == panels[^1] ? LastDayTime : DayTime);
            }
        }
        finally { AudioManager.I.StopLoopAndFadeSe(); }
        Triumph(before, after);
    }

    void Triumph(Character before, Character after)
    {
        (practice.Active, triumph.Active) = (false, true);
        sky.Fill = Fill.Parse($"rarity.{after.Rarity}.sky");
        (reached.Value, gained.Get<Text>()!.Value, atTop.Active) = ($"{after.level}", $"+{after.level - before.level}", after.IsMaxLevel());
        // Picked once for both text and sound, so that the bubble shows the line that is heard.
        // Without a text the bubble stays hidden.
        string voice = AudioManager.I.PickVoice(after.CharacterProfileId, AudioManager.LeapVoice);
        words.Value = AudioManager.I.ProfileLine(after.CharacterProfileId, voice)?.Text ?? "";
        bubble.Active = words.Value != "";
        reached.Rect.ScaleTo(2, 0.4f).From().Ease(Ease.OutBack);
        AudioManager.I.PlaySe(Sound.LevelUp);
        AudioManager.I.PlaySe(Sound.Roar);
        AudioManager.I.PlayVoiceProfile(after.CharacterProfileId, voice, withDucking: false);
    }
}
