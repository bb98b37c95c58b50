namespace Engine.Synthesis;

enum PhoneKind
{
    Vowel,
    Nasal,
    Liquid,
    Hiss,
    Stop,
    Trill,
    Breath,
    Silence,
}

/// <summary>One sound of speech, as a woman with a throat of average length makes it.</summary>
/// <param name="F1">The first three resonances of mouth and throat. 0 means the same as the neighbouring sound.</param>
/// <param name="Milliseconds">Its usual length.</param>
/// <param name="Voice">How loud the vocal cords are.</param>
/// <param name="Breath">How much noise the throat makes.</param>
/// <param name="Hiss">How much noise the mouth makes, at the pitch and narrowness that follow.</param>
/// <param name="Mouth">The shape of the lips, and how far they open.</param>
sealed record Phone(
    double F1,
    double F2,
    double F3,
    double Milliseconds,
    double Voice,
    double Breath,
    double Hiss,
    double HissPitch,
    double HissNarrowness,
    PhoneKind Kind,
    char Mouth,
    double Opening
)
{
    public static readonly Dictionary<char, Phone> All = new()
    {
        ['a'] = Vowel(900, 1480, 2800, 100, 1, 'a', 1),
        ['A'] = Vowel(820, 1900, 2850, 100, 1, 'a', 0.9),
        ['e'] = Vowel(580, 2250, 2950, 92, 1, 'e', 0.6),
        ['i'] = Vowel(335, 2780, 3400, 85, 0.95, 'e', 0.35),
        ['o'] = Vowel(530, 880, 2800, 98, 1, 'o', 0.75),
        ['u'] = Vowel(360, 830, 2650, 88, 0.95, 'u', 0.4),
        ['@'] = Vowel(620, 1500, 2750, 60, 0.85, 'e', 0.4),
        ['y'] = Vowel(390, 1950, 2600, 88, 0.95, 'u', 0.35),
        // A snore.
        ['R'] = new(470, 1250, 2350, 900, 1, 0.35, 0.035, 900, 0.7, PhoneKind.Vowel, 'a', 0.45),

        ['m'] = new(290, 1100, 2400, 78, 1.15, 0, 0, 950, 0, PhoneKind.Nasal, '_', 0),
        ['n'] = new(300, 1750, 2700, 70, 1.1, 0, 0, 1650, 0, PhoneKind.Nasal, 'e', 0.2),
        ['N'] = new(300, 2200, 2700, 68, 0.9, 0, 0, 3100, 0, PhoneKind.Nasal, 'e', 0.25),
        ['l'] = new(400, 1480, 3050, 74, 0.95, 0, 0, 0, 0, PhoneKind.Liquid, 'e', 0.4),
        ['w'] = new(330, 720, 2450, 62, 0.75, 0, 0, 0, 0, PhoneKind.Liquid, 'u', 0.2),
        ['j'] = new(300, 2600, 3250, 58, 0.8, 0, 0, 0, 0, PhoneKind.Liquid, 'e', 0.25),
        ['r'] = new(450, 1500, 2350, 95, 0.75, 0, 0, 0, 0, PhoneKind.Trill, 'e', 0.35),
        // Lips fluttering like a horse's.
        ['B'] = new(330, 1000, 2500, 200, 0.25, 0.5, 0.25, 900, 0.5, PhoneKind.Trill, '_', 0.15),

        ['f'] = new(340, 1150, 2600, 85, 0, 0.05, 0.085, 5200, 0.35, PhoneKind.Hiss, 'f', 0.1),
        ['v'] = new(320, 1050, 2500, 64, 0.55, 0, 0.018, 5200, 0.35, PhoneKind.Hiss, 'f', 0.1),
        ['s'] = new(330, 1800, 2800, 92, 0, 0.02, 0.5, 7400, 1.6, PhoneKind.Hiss, 'e', 0.15),
        ['z'] = new(300, 1800, 2800, 62, 0.36, 0, 0.24, 7000, 1.6, PhoneKind.Hiss, 'e', 0.15),
        ['S'] = new(330, 1950, 2650, 95, 0, 0.03, 0.55, 3700, 1.5, PhoneKind.Hiss, 'u', 0.25),
        ['x'] = new(480, 1300, 2500, 80, 0, 0.25, 0.16, 1500, 1.6, PhoneKind.Hiss, 'e', 0.3),

        ['p'] = new(290, 850, 2400, 76, 0, 0, 0.22, 800, 0.5, PhoneKind.Stop, '_', 0),
        ['b'] = new(290, 850, 2400, 62, 0.16, 0, 0.1, 700, 0.5, PhoneKind.Stop, '_', 0),
        ['t'] = new(290, 1950, 2900, 68, 0, 0, 0.55, 5200, 1, PhoneKind.Stop, 'e', 0.15),
        ['d'] = new(290, 1950, 2900, 52, 0.13, 0, 0.3, 4600, 1, PhoneKind.Stop, 'e', 0.15),
        ['k'] = new(300, 0, 2100, 74, 0, 0, 1.1, 0, 2.2, PhoneKind.Stop, 'e', 0.25),
        ['g'] = new(300, 0, 2100, 60, 0.16, 0, 0.55, 0, 2.2, PhoneKind.Stop, 'e', 0.25),

        ['h'] = new(0, 0, 0, 58, 0, 0.75, 0, 0, 0, PhoneKind.Breath, LikeNext, 0.5),
        // A breath taken in.
        ['H'] = new(0, 0, 0, 160, 0, 1, 0, 0, 0, PhoneKind.Breath, LikeNext, 0.5),
        ['_'] = new(0, 0, 0, 90, 0, 0, 0, 0, 0, PhoneKind.Silence, '_', 0),
    };

    /// <summary>The mouth already has the shape of the next vowel.</summary>
    public const char LikeNext = 'x';

    static Phone Vowel(double f1, double f2, double f3, double milliseconds, double voice, char mouth, double opening) =>
        new(f1, f2, f3, milliseconds, voice, 0, 0, 0, 0, PhoneKind.Vowel, mouth, opening);
}
