using System.Globalization;

namespace Engine.Synthesis;

/// <summary>One sound in a line: its letter, its start and length, its strength, and its pitch if that is set by hand.</summary>
sealed class Sounding(char letter, double seconds)
{
    public readonly char Letter = letter;
    public readonly Phone Phone = Phone.All[letter];
    public double At,
        Seconds = seconds,
        Strength = 1;
    public bool IsStressed;
    public Curve? Semitones;

    public PhoneKind Kind => Phone.Kind;

    /// <summary>
    /// Reads a line. Letters are sounds, a capital vowel is stressed, a comma or full stop
    /// is a breath. {seconds,semitones,strength} overrides the values of the sound before it.
    /// </summary>
    public static List<Sounding> Read(string text, Person person, Mood mood, Dice dice)
    {
        var line = new List<Sounding>();
        // Melodies that are set by hand start a little higher or lower each time.
        var transposed = 0.7 * dice.Swing();
        for (var i = 0; i < text.Length; i++)
        {
            var letter = text[i];
            if (letter is ' ' or '-')
                continue;
            if (letter is ',' or '.')
            {
                line.AddRange(Breath((letter == ',' ? 0.16 : 0.34) / mood.Speed, mood.Effort));
                continue;
            }
            var isStressed = "AEIOU".Contains(letter);
            if (isStressed)
                letter = char.ToLowerInvariant(letter);
            if (!Phone.All.TryGetValue(letter, out var phone))
                throw new FormatException($"There is no sound \"{letter}\" (in \"{text}\")");

            var sound = new Sounding(letter, phone.Milliseconds / 1000) { IsStressed = isStressed };
            // The lengths vary a little, because an even rhythm sounds mechanical.
            sound.Seconds *=
                (
                    isStressed ? 1.65
                    : sound.Kind == PhoneKind.Vowel ? 0.84
                    : 1
                ) * (1 + 0.17 * dice.Swing());
            var speed = mood.Speed * person.Speed;
            sound.Seconds /= sound.Kind is PhoneKind.Stop or PhoneKind.Hiss ? Math.Sqrt(speed) : speed;
            if (i + 1 < text.Length && text[i + 1] == '{')
            {
                var end = text.IndexOf('}', i);
                sound.SetByHand(text[(i + 2)..end].Split(','), transposed, dice);
                i = end;
            }
            line.Add(sound);
        }
        if (line.FindLast(s => s.Kind == PhoneKind.Vowel) is { Semitones: null } last)
            last.Seconds *= mood.LastVowel;
        return line;
    }

    static Sounding[] Breath(double seconds, double effort) =>
        [new('_', seconds * 0.3), new('H', seconds * 0.55) { Strength = 0.16 + 0.14 * effort }, new('_', seconds * 0.15)];

    void SetByHand(string[] parts, double transposed, Dice dice)
    {
        if (parts[0] != "")
            Seconds = Number(parts[0]) * (1 + 0.06 * dice.Swing());
        if (parts.Length > 1 && parts[1] != "")
            Semitones = Curve.Straight(
                string.Join('>', parts[1].Split('>').Select(p => (Number(p) + transposed).ToString(CultureInfo.InvariantCulture)))
            );
        if (parts.Length > 2)
            Strength = Number(parts[2]);

        static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
    }
}
