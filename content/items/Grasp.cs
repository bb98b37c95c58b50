using System.Runtime.InteropServices;
using Gloomhall_5;

namespace Content.Items;

/// <summary>
/// How a thing sits in the hands that hold it. Arms and fingers have a pose for each grip:
/// own_fist, own_clasp and so on.
/// </summary>
/// <remarks>
/// For a thing in one hand, positions are relative to the centre of the palm:
/// x points out of the back of the hand, y past the thumb, and z along the fingers.
/// For a thing between both hands, x, y and z are right, up and forward in the player's view.
/// </remarks>
/// <param name="At">Where the thing touches the palm or, if both hands hold it, where its centre is.</param>
/// <param name="Turned">Pitch, yaw and roll that make the thing stand upright in front of the player.</param>
sealed record Grasp(Vector3 At, Vector3 Turned = default)
{
    /// <summary>
    /// How thick a thing the fingers can close around, in metres. Thicker things are shown smaller.
    /// A thing held between both hands is always shown this wide.
    /// </summary>
    public float Room { get; init; } = float.PositiveInfinity;

    /// <summary>How far the thumb reaches over the edge of a wide thing.</summary>
    public float Reach { get; init; } = float.PositiveInfinity;

    /// <summary>True if the thing rests on the hands; otherwise they hold it by its sides.</summary>
    public bool Carries { get; init; }

    static readonly Dictionary<Grip, Grasp> all = new()
    {
        [Grip.Fist] = new(new(0.005f, 0, 0.01f), new(0, 65, 0)) { Room = 0.032f },
        [Grip.Clasp] = new(new(0.005f, 0, 0.016f), new(0, 70, 0)) { Room = 0.058f },
        [Grip.Palm] = new(new(0.003f, 0, 0.02f), new(-42, 47, 46)) { Carries = true },
        [Grip.Pinch] = new(new(0.005f, 0.034f, 0.03f), new(7, 77, 40)) { Room = 0.034f, Reach = 0.018f },
        [Grip.Between] = new(Vector3.Zero) { Room = 0.17f },
        [Grip.Tray] = new(Vector3.Zero) { Carries = true },
        [Grip.Poles] = new(new Vector3(0, 0, 0.02f)) { Room = 0.18f },
    };

    /// <summary>How far a thing can stick up above both hands, so that it doesn't block the middle of the view.</summary>
    const float HighestAboveBoth = 0.125f;

    /// <param name="look">The thing, upright and facing the player.</param>
    /// <param name="size">The length of the thing's longest side in metres, or less if the hand has no room for that.</param>
    /// <param name="from">Where along its height the thing is held, from 0 at the bottom to 1 at the top.</param>
    public static SceneObject Hold(SceneObject look, Grip grip, float size, float from)
    {
        var (grasp, inBoth) = (all[grip], grip.TakesBothHands());
        var whole = Things.Bounds(look).Size;
        look.LocalScale *= size / MathF.Max(whole.X, MathF.Max(whole.Y, whole.Z));
        if (!grasp.Carries)
        {
            var thick = Outline(look, from).Size;
            look.LocalScale /= inBoth ? thick.X / grasp.Room : MathF.Max(1, MathF.Min(thick.X, thick.Z) / grasp.Room);
        }
        if (inBoth)
            from = MathF.Max(from, 1 - HighestAboveBoth / Things.Bounds(look).Size.Y);

        var held = grasp.Carries ? Underside(look) : Outline(look, from);
        // Two palms hold a thing by its nearer half, so that the player sees the thumbs.
        var besidePalm =
            grasp.Carries ? default
            : inBoth ? new Vector3(0, 0, held.Size.Z / 4)
            : new(-held.Size.Z / 2, 0, 0);
        var overEdge = MathF.Max(0, held.Size.X / 2 - grasp.Reach);
        look.LocalPosition -= held.Center + new Vector3(overEdge, 0, 0);
        var place = new SceneObject("Place") { LocalPosition = grasp.At + besidePalm, LocalRotation = Turn.Of(grasp.Turned) };
        return new SceneObject().With(place.With(look));
    }

    static Box Underside(SceneObject look)
    {
        var all = Things.Bounds(look);
        return all with { Max = all.Max with { Y = all.Min.Y } };
    }

    /// <summary>The outline of a thing at the height where a hand holds it, from 0 at the bottom to 1 at the top.</summary>
    static Box Outline(SceneObject look, float share)
    {
        var whole = Things.Bounds(look);
        var height = whole.Min.Y + whole.Size.Y * share;
        List<Vector3> cut = [];
        foreach (var model in look.AllInChildren<Model>())
        {
            var (points, corners, place) = (model.Mesh!.Positions, model.Mesh.Triangles, model.Object.ToWorld);
            for (var i = 0; i < corners.Length; i++)
            {
                Vector3 a = Vector3.Transform(points[corners[i]], place),
                    b = Vector3.Transform(points[corners[i % 3 == 2 ? i - 2 : i + 1]], place);
                if (a.Y <= height != b.Y <= height)
                    cut.Add(Vector3.Lerp(a, b, (height - a.Y) / (b.Y - a.Y)));
            }
        }
        if (cut.Count == 0)
            throw new InvalidOperationException(
                $"{look.Name} has nothing to hold at {share} of its height; let the hand hold it at another height"
            );
        return Box.Around(CollectionsMarshal.AsSpan(cut));
    }
}
