/*
 * Turns a box-shaped room into an echo that is mixed into stereo buffers. The constructor does the
 * costly work once, deriving taps, filter strengths and delay lengths from a Space. Add then runs
 * sample by sample: it stores the input in ring buffers, sums the taps, and circulates the tail
 * through the delay lines. Buffers, filter states and write positions carry over between calls, so
 * each stream of sound needs its own Reverb and its blocks must arrive in order.
 */
namespace Engine;

/// <summary>A box-shaped room with an echo.</summary>
/// <param name="Ring">Seconds until the echo of a clap has died away.</param>
/// <param name="Dull">The walls absorb everything above this pitch, in Hz.</param>
/// <param name="Early">The strength of the first reflections.
/// <paramref name="Tail"/> is the strength of the echo after them.</param>
public readonly record struct Space(
    float Width,
    float Depth,
    float Height,
    float Ring,
    float Dull = 5000,
    float Early = 0.5f,
    float Tail = 0.95f
)
{
    /// <summary>
    /// Tail may exceed 1, as here, because it scales only what is heard, not what the delay lines
    /// feed back.
    /// </summary>
    public static readonly Space Parlour = new(6, 5, 3, 0.42f, 4200, 0.55f, 1.05f);
    public static readonly Space Outdoors = new(30, 18, 40, 0.5f, 2500, 0.22f, 0.09f);
    public static readonly Space Stage = new(13, 17, 8, 1.25f, 5200, 0.38f, 0.62f);
}

/// <summary>
/// Adds the echo of a room to a sound.
/// Mirror images of source and listener give the early reflections, and eight delay lines that feed each other give the tail.
/// </summary>
public sealed class Reverb
{
    /// <summary>
    /// LongestTap times AudioClip.Rate must stay below the buffer length, or a tap would wrap
    /// around and read a newer sample.
    /// </summary>
    const float SoundSpeed = 343,
        LongestTap = 0.085f;
    /// <summary>
    /// Buffer length in samples, unlike the Ring of a Space, which is in seconds. It must be a
    /// power of two, because Ring - 1 serves as the index mask.
    /// </summary>
    const int Ring = 4096,
        Lines = 8;
    static readonly float[] spread = [0.61f, 0.73f, 0.83f, 0.97f, 1.13f, 1.29f, 1.47f, 1.69f];

    /// <summary>A reflection: its delay, its loudness in each ear, and how many walls it has bounced off.</summary>
    readonly record struct Tap(int Delay, float Left, float Right, int Walls);

    readonly Tap[] taps;
    readonly float[][] reflected = [new float[Ring], new float[Ring], new float[Ring]];
    readonly float[] reflectedState = new float[3],
        reflectedPass = new float[3];
    readonly float[][] lines = new float[Lines][];
    readonly float[] gains = new float[Lines],
        dampened = new float[Lines];
    readonly int[] places = new int[Lines];
    readonly float pass,
        tail;
    readonly int tailDelay;
    readonly float[] input = new float[Ring];
    float low;
    int at;

    public Reverb(Space space)
    {
        float x = space.Width,
            y = space.Depth,
            z = space.Height;
        // The average way between two walls is 4 × volume / surface. The 6 × 5 × 3 parlour gives
        // 360 / 126 = 2.86 m, or about 8.3 ms.
        var meanWay = 4 * x * y * z / (2 * (x * y + y * z + x * z)) / SoundSpeed;
        var bounce = MathF.Min(0.92f, MathF.Sqrt(MathF.Exp(-6.9078f * meanWay / space.Ring)));
        taps = [.. Reflections(space, bounce)];
        pass = Pass(space.Dull);
        for (var walls = 0; walls < 3; walls++)
            reflectedPass[walls] = Pass(space.Dull * 1.6f / (walls + 1));
        tail = space.Tail;
        tailDelay = (int)(MathF.Min(0.012f, meanWay) * AudioClip.Rate);
        for (var i = 0; i < Lines; i++)
        {
            // Unequal prime lengths keep the lines' repeats from coinciding, which would sound
            // like a pitch.
            var length = NextPrime(Math.Max(60, (int)(Math.Clamp(meanWay * 2.6f, 0.004f, 0.05f) * spread[i] * AudioClip.Rate)));
            lines[i] = new float[length];
            // Each pass loses just enough that the echo falls to a thousandth after space.Ring
            // seconds. A line of 0.021 s with a Ring of 0.42 keeps 10^-0.15, about 0.71.
            gains[i] = MathF.Pow(10, -3f * length / AudioClip.Rate / space.Ring);
        }
    }

    /// <summary>Adds the room's echo of this sound to both ears.</summary>
    public void Add(ReadOnlySpan<float> sound, Span<float> left, Span<float> right, float gain = 1)
    {
        Span<float> line = stackalloc float[Lines];
        for (var i = 0; i < sound.Length; i++)
        {
            var now = sound[i];
            input[at] = now;
            // One low-pass copy per wall count, duller with each bounce.
            for (var walls = 0; walls < 3; walls++)
                reflected[walls][at] = reflectedState[walls] += reflectedPass[walls] * (now - reflectedState[walls]);

            float l = 0,
                r = 0;
            foreach (var tap in taps)
            {
                // The mask also wraps negative positions: -1 becomes 4095.
                var heard = reflected[tap.Walls][(at - tap.Delay) & (Ring - 1)];
                l += heard * tap.Left;
                r += heard * tap.Right;
            }

            var late = input[(at - tailDelay) & (Ring - 1)];
            // Follows only the deep tones, which the next line subtracts to keep them out of the
            // tail.
            low += 0.017f * (late - low);
            late -= low;
            float sum = 0,
                tailLeft = 0,
                tailRight = 0;
            for (var k = 0; k < Lines; k++)
            {
                dampened[k] += pass * (lines[k][places[k]] - dampened[k]);
                var echo = line[k] = dampened[k] * gains[k];
                sum += echo;
                tailLeft += (k & 1) == 0 ? echo : -echo * 0.35f;
                tailRight += (k & 2) == 0 ? -echo * 0.35f : echo;
            }
            // Needs the finished sum, hence a second loop. Subtracting 2 / Lines of it, here 0.25,
            // mixes the lines without changing their total energy, so only gains and damping make
            // the tail fade. Change the factor along with Lines.
            for (var k = 0; k < Lines; k++)
            {
                // Without this tiny constant, fading values would become so small that processors slow down.
                lines[k][places[k]] = line[k] - sum * 0.25f + ((k & 4) == 0 ? late : -late) * 0.5f + 1e-20f;
                if (++places[k] == lines[k].Length)
                    places[k] = 0;
            }
            left[i] += (l + tailLeft * tail) * gain;
            right[i] += (r + tailRight * tail) * gain;
            at = (at + 1) & (Ring - 1);
        }
    }

    static IEnumerable<Tap> Reflections(Space space, float bounce)
    {
        float sourceX = space.Width * 0.37f,
            sourceY = space.Depth * 0.61f,
            sourceZ = MathF.Min(1.1f, space.Height * 0.4f);
        float earX = space.Width * 0.58f,
            earY = space.Depth * 0.23f,
            earZ = MathF.Min(1.25f, space.Height * 0.45f);
        var direct = Distance(sourceX - earX, sourceY - earY, sourceZ - earZ);
        for (var i = -3; i <= 3; i++)
        for (var j = -3; j <= 3; j++)
        for (var k = -2; k <= 2; k++)
        {
            var walls = Math.Abs(i) + Math.Abs(j) + Math.Abs(k);
            // Zero walls is the direct path, not an echo, and reflected has rows for only one to
            // three.
            if (walls is 0 or > 3)
                continue;
            var x = Mirror(sourceX, space.Width, i) - earX;
            var way = Distance(x, Mirror(sourceY, space.Depth, j) - earY, Mirror(sourceZ, space.Height, k) - earZ);
            var later = (way - direct) / SoundSpeed;
            if (later > LongestTap)
                continue;
            var gain = MathF.Pow(bounce, walls) * direct / way * space.Early;
            // Stays within ±0.42, so both roots below are valid, and the squares of the two ear
            // factors add up to 1.
            var side = x / way * 0.42f;
            yield return new(
                Math.Max(1, (int)(later * AudioClip.Rate)),
                gain * MathF.Sqrt(0.5f - side),
                gain * MathF.Sqrt(0.5f + side),
                walls - 1
            );
        }

        // Odd images are flipped: in a width of 6, place 2 has image 1 at 10 and image -1 at -2.
        static float Mirror(float place, float size, int image) => image % 2 == 0 ? image * size + place : image * size + size - place;
        static float Distance(float x, float y, float z) => MathF.Sqrt(x * x + y * y + z * z);
    }

    static float Pass(float hertz) => 1 - MathF.Exp(-2 * MathF.PI * hertz / AudioClip.Rate);

    static int NextPrime(int from)
    {
        for (var n = from | 1; ; n += 2)
        {
            var isPrime = true;
            for (var d = 3; d * d <= n && isPrime; d += 2)
                isPrime = n % d != 0;
            if (isPrime)
                return n;
        }
    }
}
