using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Sparks, smoke, bubbles, stars: many small pictures that fly for a while, upwards from the object.</summary>
public sealed class Particles : Component
{
    internal static readonly List<Particles> Running = [];

    /// <summary>Null draws a soft round dot.</summary>
    public Picture? Picture;

    public SurfaceKind Kind = SurfaceKind.Clear;
    public float Rate = 20,
        Life = 1,
        Size = 0.1f,
        EndSize = 0.1f,
        Speed = 0.5f,
        Spread = 25,
        Gravity;

    /// <summary>If above 0, the specks don't spin, and are this many times as high as they are wide, like streaks of rain.</summary>
    public float Upright;

    /// <summary>
    /// The fraction of their speed that the specks lose per second. Steam, for example, shoots out and then hangs in the air.
    /// </summary>
    public float Drag;

    /// <summary>
    /// If above 0, the specks point in the direction of flight, and stretch by
    /// this many times their size for each metre per second. Drops and sparks do this.
    /// </summary>
    public float Stretch;

    /// <summary>This many specks in a row form one strand, which tapers and breaks up into drops.</summary>
    public int Strand;

    /// <summary>The picture on the strands: as wide as a strand, and repeated along it. Null leaves them plain.</summary>
    public Picture? StrandPicture;

    /// <summary>The value of <see cref="Strand"/> for a strand that has no end, such as the jet of a hose.</summary>
    public const int Jet = int.MaxValue;

    /// <summary>The fraction of its life after which a strand has broken up.</summary>
    public float Holds = 0.55f;

    /// <summary>True if the specks pop up and shrink away instead of fading.</summary>
    public bool Swells;

    /// <summary>
    /// True if the picture's red channel sets how bright the specks' colour is, and its green channel adds a white shine.
    /// </summary>
    public bool Glossy;

    /// <summary>Parts of the world where no specks can be seen: rain stays out of houses.</summary>
    public Box[] Shelters = [];

    /// <summary>How many specks fly out at once at the start.</summary>
    public int Burst;

    public Color Color = Color.White,
        EndColor = Color.Clear;

    /// <summary>The size of the box in which the specks start.</summary>
    public Vector3 Area;

    /// <summary>Specks that are closer to the viewer than this many metres aren't drawn.</summary>
    public float Nearest;

    /// <summary>
    /// True if specks keep coming until <see cref="Stop"/> is called; otherwise they stop after <see cref="Duration"/>.
    /// </summary>
    public bool Loops = true;

    public float Duration = 1;
    public bool PlaysOnWake = true;

    float? begun;
    bool isEmitting;

    /// <summary>True while specks are in the air, or more are still to come.</summary>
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

    /// <summary>Stops new specks from coming; those in the air fly on.</summary>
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

    /// <summary>
    /// If the specks form a cloud that hides what is behind it, adds a few spheres that mark where the cloud is.
    /// </summary>
    internal void NoteClouds(List<(Vector3 At, float Radius)> clouds)
    {
        const float Thick = 0.2f,
            Lasting = 1;
        const int Many = 4;
        var across = MathF.Max(Size, EndSize);
        // Only lasting clouds, such as smoke, hide anything. Bubbles, stars and letters don't, and a puff of dust is soon gone.
        if (!Glossy || across < Thick || !IsPlaying || ended + Life < Time.Now + Lasting || MathF.Max(Burst, Rate * Life) < Many)
            return;
        // Specks that slow down cover most of their path early on.
        var flies = Speed * (Drag > 0 ? (1 - MathF.Exp(-Drag * Life)) / Drag : Life);
        foreach (var share in (ReadOnlySpan<float>)[0.2f, 0.5f, 0.8f])
            clouds.Add(
                (
                    Object.Position + Object.Up * flies * share * MathF.Cos(MathF.Min(Spread, 90) * MathF.PI / 180),
                    float.Lerp(Size, EndSize, share) / 2
                        + MathF.Max(Area.X, Area.Z) / 2
                        + flies * share * MathF.Sin(MathF.Min(Spread, 90) * MathF.PI / 180) * 0.7f
                )
            );
    }

    // -- the flight of the specks, which is computed only while they are in sight

    internal record struct Speck(Vector3 Place, Vector3 Speed, float Age, float Turn, uint Number);

    internal readonly List<Speck> flying = [];
    float owed,
        seenAt;
    bool wantsBurst;
    uint count;
    Vector3 lastWay;

    internal void Fly()
    {
        const float Longest = 0.05f;
        // If the specks were out of sight for a while, they are put where they would have flown by now.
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
        // The specks stay in the order in which they started, because strands run from one to the next.
        var kept = 0;
        foreach (var speck in CollectionsMarshal.AsSpan(flying))
            if (speck.Age + passed < Life)
                flying[kept++] = Moved(speck, passed);
        flying.RemoveRange(kept, flying.Count - kept);
        if (!isEmitting || now > ended)
            return;
        owed += Rate * passed;
        // Specks that start within the same step are spaced as evenly as those from different steps.
        for (; owed >= 1; owed--)
            flying.Add(Moved(Fresh(), passed * MathF.Min(1, (owed - 1) / (Rate * passed))));
        for (var i = 0; wantsBurst && i < Burst; i++)
            flying.Add(Fresh());
        wantsBurst = false;
    }

    Speck Moved(Speck speck, float passed)
    {
        speck.Age += passed;
        speck.Speed *= MathF.Max(0, 1 - Drag * passed);
        speck.Speed -= new Vector3(0, Gravity * passed, 0);
        speck.Place += speck.Speed * passed;
        return speck;
    }

    Speck Fresh()
    {
        var number = count++;
        var seed = (Strand > 1 ? number / (uint)Strand : number) * 8;
        float lean = MathF.Sqrt(Noise.Of(seed)) * Spread * MathF.PI / 180,
            turn = Noise.Of(seed + 1) * MathF.Tau,
            pace = 0.7f + 0.6f * Noise.Of(seed + 5);
        if (Strand == Jet)
        {
            // A jet sways like a hose in somebody's hand, and never jumps.
            lean = Spread * MathF.PI / 180 * MathF.Sin(number * 0.19f);
            turn = number * 0.07f;
            pace = 1 + 0.05f * MathF.Sin(number * 0.9f);
        }
        else if (Strand > 1)
        {
            pace *= 0.5f + 0.5f * Along(number);
            // No strand is quite straight.
            lean += (Noise.Of(seed + 9) - 0.5f) * Along(number) * Along(number);
        }
        var way = new Vector3(MathF.Sin(lean) * MathF.Cos(turn), MathF.Cos(lean), MathF.Sin(lean) * MathF.Sin(turn));
        way = Vector3.Transform(way, Object.Rotation);
        // Even when the hand that holds it jerks, a jet doesn't bend sharply.
        if (Strand == Jet && flying.Count > 0)
            way = Vector3.Normalize(Vector3.Lerp(lastWay, way, 0.3f));
        lastWay = way;
        var from = (new Vector3(Noise.Of(seed + 2), Noise.Of(seed + 3), Noise.Of(seed + 4)) - new Vector3(0.5f)) * Area;
        return new(Object.ToWorldPoint(from), way * Speed * pace, 0, Noise.Of(seed + 6) * MathF.Tau, number);
    }

    /// <summary>Where a speck is in its strand: 0 is the tail, 1 the tip.</summary>
    float Along(uint number) => number % (uint)Strand / (Strand - 1f);

    /// <summary>Half the current width of a speck.</summary>
    internal float HalfWidth(in Speck speck)
    {
        var share = speck.Age / Life;
        var half = float.Lerp(Size, EndSize, share) / 2;
        if (Swells)
            half *= MathF.Sin(MathF.PI / 2 * MathF.Min(1, 0.25f + share * 5)) * MathF.Min(1, (1 - share) * 3);
        // No two drops are alike.
        return Stretch > 0 && Strand < Jet ? half * (0.7f + 0.8f * Noise.Of(speck.Number / (uint)Math.Max(Strand, 1) * 8 + 7)) : half;
    }

    /// <summary>Half the width of a speck once it is a drop in the air. Drops are narrower than the strand that they come from.</summary>
    internal float HalfDrop(in Speck speck) => HalfWidth(speck) * (Strand > 1 ? 0.3f + 0.35f * Noise.Of(speck.Number * 8 + 6) : 1);

    /// <summary>Half the width of a speck as part of a strand. The strand gets thin between the specks that will become drops.</summary>
    internal float HalfStrand(in Speck speck)
    {
        var half = HalfWidth(speck);
        var thin = MathF.Min(1, speck.Age / Life / Holds);
        // The tongues of a splash have a heavy head and a long thin tail. A jet bulges here and there; otherwise it would look like a hose.
        if (Strand < Jet)
            half *= 0.15f + MathF.Pow(Along(speck.Number), 1.4f);
        else
            half *= 0.72f + 0.5f * Noise.Of(speck.Number / 2 * 8 + 7);
        return IsDrop(speck) ? half : half * (1 - thin * thin * 0.8f);
    }

    /// <summary>True if a speck becomes a separate drop when its strand breaks up.</summary>
    internal bool IsDrop(in Speck speck) => Strand <= 1 || speck.Number % (uint)Strand == Strand - 1 || speck.Number % 3 == 0;

    internal bool IsHeld(in Speck speck) => Strand > 1 && speck.Age < Life * Holds;

    /// <summary>True if two consecutive specks are still joined.</summary>
    internal bool AreJoined(in Speck one, in Speck next) =>
        next.Number == one.Number + 1 && next.Number % (uint)Strand != 0 && IsHeld(one) && IsHeld(next);
}
