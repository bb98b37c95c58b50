using System.Numerics;

namespace Engine;

/// <summary>Sparks, smoke, bubbles, stars: many small pictures that fly for a while, upwards from the object.</summary>
public sealed class Particles : Component
{
    internal static readonly List<Particles> Running = [];

    /// <summary>Nothing is a soft round dot.</summary>
    public Picture? Picture;

    public SurfaceKind Kind = SurfaceKind.Clear;
    public float Rate = 20,
        Life = 1,
        Size = 0.1f,
        EndSize = 0.1f,
        Speed = 0.5f,
        Spread = 25,
        Gravity;

    /// <summary>Above 0 they don't spin, and are so many times as high as wide: notes, streaks of rain.</summary>
    public float Upright;

    /// <summary>The share of their speed that they lose in a second: steam shoots out, and then hangs.</summary>
    public float Drag;

    /// <summary>None is seen in these parts of the world: rain stays out of houses.</summary>
    public Box[] Shelters = [];

    /// <summary>So many at once when it begins.</summary>
    public int Burst;

    public Color Color = Color.White,
        EndColor = Color.Clear;

    /// <summary>The size of the box that they come from.</summary>
    public Vector3 Area;

    /// <summary>Goes on until it is stopped; else it ends after <see cref="Duration"/>.</summary>
    public bool Loops = true;

    public float Duration = 1;
    public bool PlaysOnWake = true;

    float? begun;
    bool isEmitting;

    /// <summary>Some still fly, or come.</summary>
    public bool IsPlaying => begun is { } start && (isEmitting && (Loops || Time.Now < start + Duration) || Time.Now < ended + Life);

    float ended;

    public bool IsSheltered(Vector3 place)
    {
        foreach (var shelter in Shelters)
            if (shelter.Contains(place))
                return true;
        return false;
    }

    public void Play()
    {
        begun = Time.Now;
        isEmitting = true;
        ended = Loops ? float.MaxValue : Time.Now + Duration;
        owed = 0;
        wantsBurst = Burst > 0;
    }

    /// <summary>No more come; those in the air fly on.</summary>
    public void Stop()
    {
        isEmitting = false;
        ended = MathF.Min(ended, Time.Now);
    }

    protected internal override void OnEnabled()
    {
        Running.Add(this);
        if (PlaysOnWake)
            Play();
    }

    protected internal override void OnDisabled()
    {
        Running.Remove(this);
        flying.Clear();
        begun = null;
    }

    // -- their flight, which is only worked out while somebody looks

    internal record struct Speck(Vector3 Place, Vector3 Speed, float Age, float Turn);

    internal readonly List<Speck> flying = [];
    float owed,
        seenAt;
    bool wantsBurst;
    uint count;

    internal void Fly()
    {
        const float Longest = 0.05f;
        // Who looks for the first time in a while finds them where they would be by now.
        var at = MathF.Max(seenAt, MathF.Max(begun ?? Time.Now, Time.Now - Life));
        if (at > seenAt + Longest)
        {
            flying.Clear();
            wantsBurst &= at <= begun;
        }
        seenAt = Time.Now;
        for (; Time.Now - at > Longest; at += Longest)
            Fly(at, Longest);
        Fly(at, Time.Now - at);
    }

    void Fly(float now, float passed)
    {
        for (var i = flying.Count - 1; i >= 0; i--)
        {
            var speck = flying[i];
            speck.Age += passed;
            speck.Speed *= MathF.Max(0, 1 - Drag * passed);
            speck.Speed -= new Vector3(0, Gravity * passed, 0);
            speck.Place += speck.Speed * passed;
            flying[i] = speck;
            if (speck.Age < Life)
                continue;
            flying[i] = flying[^1];
            flying.RemoveAt(flying.Count - 1);
        }
        if (!isEmitting || now > ended)
            return;
        owed += Rate * passed + (wantsBurst ? Burst : 0);
        wantsBurst = false;
        for (; owed >= 1; owed--)
            flying.Add(Fresh());
    }

    Speck Fresh()
    {
        var seed = count++ * 8;
        float lean = MathF.Sqrt(Noise.Of(seed)) * Spread * MathF.PI / 180,
            turn = Noise.Of(seed + 1) * MathF.Tau;
        var way = new Vector3(MathF.Sin(lean) * MathF.Cos(turn), MathF.Cos(lean), MathF.Sin(lean) * MathF.Sin(turn));
        var from = (new Vector3(Noise.Of(seed + 2), Noise.Of(seed + 3), Noise.Of(seed + 4)) - new Vector3(0.5f)) * Area;
        return new(
            Object.ToWorldPoint(from),
            Vector3.Transform(way, Object.Rotation) * Speed * (0.7f + 0.6f * Noise.Of(seed + 5)),
            0,
            Noise.Of(seed + 6) * MathF.Tau
        );
    }
}
