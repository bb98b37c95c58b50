using Content.Pictures;

namespace Content.People;

/// <summary>Puffs, drops or bubbles that come out of a thing one after the other and vanish on their way.</summary>
/// <param name="Count">So many are on their way at a time.</param>
/// <param name="Way">Metres up, or down below 0.</param>
/// <param name="Spread">How far aside they drift.</param>
/// <param name="Seconds">From the first breath to the end.</param>
sealed record Stream(int Count, Color Color, double Size, double Way, double Spread, double Seconds)
{
    const int Moments = 8;

    /// <summary>They leave on both sides, this far from the middle.</summary>
    public float Sides { get; init; }

    public void Flow(SceneObject from)
    {
        var mesh = MeshBuilder.Later(
            $"Puff {Color} {Size}",
            m =>
            {
                m.Use(Surfaces.Satin, Color);
                m.Ball(0, 0, 0, Size, 2);
            }
        );
        var moves = new List<string> { "loop" };
        for (var i = 0; i < Count; i++)
        {
            var puff = new SceneObject("Puff" + i) { LocalScale = default };
            puff.Add(new Model { Mesh = mesh, CastsShadow = false });
            puff.SetParent(from, keepWorldPose: false);
            for (var k = 0; k <= Moments; k++)
                moves.AddRange(Moment(i, k));
        }
        from.Add(new ClipPlayer { Clips = [PartsClip.Read("flow", string.Join(" | ", moves))], PlayOnStart = "flow" });
    }

    /// Where one of them is, and how big, at an eighth of the time.
    IEnumerable<string> Moment(int puff, int eighth)
    {
        var side = Sides == 0 ? Math.Sin(puff * 2.4) : puff % 2 * 2 - 1;
        var share = (eighth / (double)Moments + puff / (double)Count) % 1;
        double x = side * (Sides + Spread * share * 0.6),
            y = Way * share,
            z = Spread * 0.5 * Math.Cos(puff * 3.1) * share;
        var time = eighth * Seconds / Moments;
        yield return FormattableString.Invariant($"{time:0.###} Puff{puff} at {x:0.###} {y:0.###} {z:0.###} lin");
        yield return FormattableString.Invariant($"{time:0.###} Puff{puff} size {Math.Sin(share * Math.PI):0.###} lin");
    }
}
