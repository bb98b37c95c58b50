using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Player;

/// <summary>
/// What a bear trap does to the player, as he sees it: his foot comes up with the trap on it and shakes in pain.
/// If his hands are free, they hold the foot.
/// </summary>
sealed class TrappedFoot : Component
{
    const float Comes = 0.14f,
        Hurts = 1.6f,
        Goes = 0.3f;

    /// Positions of the foot: held up, and down below the edge of the picture.
    static readonly Vector3 held = new(-0.05f, -0.03f, 0.44f),
        down = new(-0.06f, -0.7f, 0.3f);

    /// The toes are up and the shoe is seen half from the side; otherwise it wouldn't look like a shoe.
    static readonly Quaternion toesUp = Turn.Of(0, -40, 14) * Turn.Of(-118, 0);

    [Required]
    public Figure Arms = null!;

    public static SceneObject Of(SceneObject eye, SceneObject arms, int character)
    {
        var foot = Copy($"People/Foot{character}").Named("Foot in a trap").Under(eye).Hidden();
        foot.With(Prop(Jaws));
        foreach (var model in foot.AllInChildren<Model>())
            model.Object.Layer = Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER);
        foot.Add(new AudioSource { Clip = Clip("bear_trap"), PlaysOnWake = true });
        foot.Add(new TrappedFoot { Arms = arms.Get<Figure>()! });
        return foot;
    }

    protected override void OnEnabled()
    {
        if (!GameManager.Instance!.inventoryManager.currentItem.Exists() && !ToolInHand.IsAnyShown)
        {
            // Any closer, the fingers would sink into his leg as it shakes.
            Arms.Reaches(Bone.LeftHand, Object, new(-0.1f, 0.2f, 0));
            Arms.Reaches(Bone.RightHand, Object, new(0.08f, 0.18f, 0));
        }
        Run(Hops());
    }

    protected override void OnDisabled() => Arms.LetsGo();

    IEnumerator<Wait> Hops()
    {
        const float All = Comes + Hurts + Goes;
        for (var since = 0f; since < All; since += Time.Delta)
        {
            var up = MathF.Min(1, MathF.Min(since / Comes, (All - since) / Goes));
            Object.LocalPosition = Vector3.Lerp(down, held, up) + new Vector3(0, MathF.Sin(since * 13) * 0.015f, 0);
            Object.LocalRotation = Turn.Of(0, 0, MathF.Sin(since * 42) * 16 * MathF.Exp(-since * 1.6f)) * toesUp;
            yield return Wait.NextFrame;
        }
        Object.Active = false;
    }

    /// <summary>The trap's jaws pinch the shoe from both sides, with teeth as blunt as milk teeth.</summary>
    static void Jaws(MeshBuilder m)
    {
        const int Teeth = 4;
        foreach (var side in BothSides)
        {
            m.Use(Satin, "5E6A86");
            m.Tube([.. Enumerable.Range(0, 13).Select(i => Bow(side, i / 12.0, 1))], 0.011, 8);
            m.Use(Gloss, Ivory);
            for (var i = 0; i < Teeth; i++)
            {
                var at = (i + (side > 0 ? 0.8 : 0.4)) / Teeth;
                m.Tube([Bow(side, at, 1), Bow(side, at, 0.55)], 0.014, 8, swell: along => 1 - along * 0.6);
            }
        }

        // The curve of a jaw round the instep.
        static Vector3 Bow(double side, double share, double wide)
        {
            var (sin, cos) = Math.SinCos(share * Math.PI);
            return new((float)(side * sin * 0.085 * wide), 0.02f, (float)(0.045 - cos * 0.08 * wide));
        }
    }
}
