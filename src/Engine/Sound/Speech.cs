using System.Text;

namespace Quorvin.Engine;

/// Turns a text into syllables: its letters choose the sounds, and its punctuation the pauses and the melody.
static class Speech
{
    const string Vowels = "aeiouy0123456789", Silent = "ぁぃぅぇぉゃゅょァィゥェォャュョ", Held = "ーっッ～";
    const string Ends = ".!?…。！？\n", Questions = "?？", Commas = ",;:、，：–—";

    /// Time is counted in steps of one syllable.
    public readonly record struct Syllable(float Time, int Sound, float Pitch);

    public static List<Syllable> Syllables(string text)
    {
        var spoken = new List<Syllable>();
        float time = 0;
        int sentence = 0, word = 0, wordStart = 0;
        bool vowel = false;
        foreach (var letter in $"{text} ".ToLowerInvariant().EnumerateRunes())
        {
            string sign = letter.ToString();
            if (!letter.IsAscii && Rune.IsLetterOrDigit(letter) || Held.Contains(sign))
            {
                if (Silent.Contains(sign)) continue;
                if (!Held.Contains(sign)) spoken.Add(new(time, letter.Value, 1));
                time++;
            }
            else if (Rune.IsLetterOrDigit(letter))
            {
                // A Latin syllable has the sound of its first vowel, including all letters before it.
                word += letter.Value;
                if (Vowels.Contains(sign) && !vowel)
                {
                    spoken.Add(new(time++, word, 1));
                    word = 0;
                }
                vowel = Vowels.Contains(sign);
                continue;
            }
            if (word > 0 && wordStart == spoken.Count) spoken.Add(new(time++, word, 1));
            (word, vowel, wordStart) = (0, false, spoken.Count);
            if (Commas.Contains(sign)) time += 1.5f;
            if (!Ends.Contains(sign)) continue;
            Sing(spoken, sentence, Questions.Contains(sign));
            if (sentence < spoken.Count) time += 3;
            sentence = spoken.Count;
        }
        Sing(spoken, sentence, question: false);
        return spoken;
    }

    /// The pitch falls slightly during a sentence and rises at the end of a question.
    static void Sing(List<Syllable> spoken, int first, bool question)
    {
        for (int i = first; i < spoken.Count; i++)
            spoken[i] = spoken[i] with { Pitch = question && i == spoken.Count - 1 ? 1.2f : 1.05f - 0.1f * (i - first) / (spoken.Count - first) };
    }
}
