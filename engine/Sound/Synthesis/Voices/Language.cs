/*
 * Builds lines of invented speech from a person's own syllables, as words and punctuation marks
 * separated by spaces. Translate replaces each written word through Word, whose dice depend on the
 * name and the spelling alone, while Babble draws freely from the dice it is given. Both mark a
 * stressed syllable through Stress, which writes its vowel as a capital.
 */
using System.Text;

namespace Engine.Synthesis;

/// <summary>Turns words into a person's invented language.</summary>
static class Language
{
    const string Vowels = "aeiou";

    /// <summary>
    /// Translates a written line. A word always becomes the same invented word, with
    /// as many syllables as the original. Commas and full stops are kept.
    /// </summary>
    public static string Translate(Person person, string line)
    {
        var spoken = new List<string>();
        // Lower case gives "Hello" and "hello" the same dice, and lets the vowel count recognise
        // capitals.
        var words = line.ToLowerInvariant().Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < words.Length; i++)
        {
            // Marks inside a word vanish, so "don't" is looked up as "dont".
            var letters = string.Concat(words[i].Where(char.IsLetter));
            if (letters.Length > 0)
                spoken.Add(Word(person, letters));
            // Semicolons and colons become commas. A full stop after the last word is dropped, but
            // a comma there is kept.
            if (words[i][^1] is ',' or ';' or ':')
                spoken.Add(",");
            else if (words[i][^1] is '.' or '!' or '?' && i < words.Length - 1)
                spoken.Add(".");
        }
        return string.Join(' ', spoken);
    }

    static string Word(Person person, string written)
    {
        // Short words stay short and unstressed, which gives the invented language the rhythm of a real one.
        var isSmall = written.Length <= 3;
        var dice = new Dice(person.Name + written);
        var syllables = Syllables(written);
        // No syllable has index -1, so small words get no stress. Others carry it on the second
        // syllable if they have three or more, else on the first.
        var stressed =
            isSmall ? -1
            : syllables > 2 ? 1
            : 0;
        var word = new StringBuilder();
        for (var i = 0; i < syllables; i++)
        {
            var syllable = person.Syllables[dice.Below(isSmall ? Math.Min(4, person.Syllables.Length) : person.Syllables.Length)];
            word.Append(i == stressed ? Stress(syllable) : syllable);
        }
        return word.ToString();
    }

    static int Syllables(string word)
    {
        // Counts groups of vowels: "beautiful" has eau, i and u, which makes 3. A word without
        // vowels still gets one syllable.
        var count = 0;
        for (var i = 0; i < word.Length; i++)
            if (IsVowel(word[i]) && (i == 0 || !IsVowel(word[i - 1])))
                count++;
        return Math.Clamp(count, 1, 4);

        static bool IsVowel(char letter) => "aeiouyäöü".Contains(letter);
    }

    /// <summary>Returns some meaningless words.</summary>
    public static string Babble(Person person, int words, Dice dice)
    {
        var spoken = new List<string>();
        for (var i = 0; i < words; i++)
        {
            if (person.Favourites.Length > 0 && dice.Share() < 0.3)
            {
                // A favourite is used as it stands, with no comma or small word after it.
                spoken.Add(person.Favourites[dice.Below(person.Favourites.Length)]);
                continue;
            }
            var syllables = 1 + dice.Below(3);
            var stressed = dice.Below(Math.Min(2, syllables));
            spoken.Add(
                string.Concat(
                    Enumerable
                        .Range(0, syllables)
                        .Select(k =>
                        {
                            var syllable = person.Syllables[dice.Below(person.Syllables.Length)];
                            return k == stressed ? Stress(syllable) : syllable;
                        })
                )
            );
            if (i == words - 1)
                break;
            // A comma follows every third word unless it is a favourite or the last. Elsewhere a
            // small unstressed word may slip in, so the result can hold more words than asked for.
            if (i % 3 == 2)
                spoken.Add(",");
            else if (dice.Share() < 0.45)
                spoken.Add(person.Syllables[dice.Below(Math.Min(4, person.Syllables.Length))]);
        }
        return string.Join(' ', spoken);
    }

    static string Stress(string syllable)
    {
        // The first vowel takes the stress: "nai" becomes "nAi". A syllable without any of the
        // five stays unchanged.
        var vowel = syllable.IndexOfAny(Vowels.ToCharArray());
        return vowel < 0 ? syllable : syllable[..vowel] + char.ToUpperInvariant(syllable[vowel]) + syllable[(vowel + 1)..];
    }
}
