/*
 * Builds the cat that the player steers, seen from inside its own head. `Build` puts a head at eye
 * height on a hidden body, hangs the camera, paws and muzzle from it, and then adds the walker,
 * the item picker and the controller. The paws move by the text clips in `clips`, which `Rules`
 * chooses between, and those clips find the paws, claws and slash by their names in the scene. The
 * remaining methods draw the meshes, apart from `LandingSign`, which makes the marker for a jump.
 */
using Content.Pictures;
using Whiskrun;
using static Content.CatMode.CatWords;

namespace Content.CatMode;

/// <summary>Mr Ink, the cat, as he sees himself: a nose, whiskers and two paws.</summary>
static class CatPlayer
{
    static readonly Color fur = "9684BC",
        stripe = "5F4F88",
        cream = "FBF0DE",
        pink = "F0958C";

    /// <summary>Each paw's position and rotation, keyed by time in seconds.
    /// The right paw mirrors the left one, at a different time.</summary>
    static readonly Dictionary<string, string> clips = new()
    {
        ["rest"] =
            "loop | 0 Left at -.105 -.118 .2 | 1.6 Left at -.105 -.113 .2 io | 3.2 Left at -.105 -.118 .2 io | 0 Right at .105 -.115 .2 | 1.6 Right at .105 -.12 .2 io | 3.2 Right at .105 -.115 .2 io"
            + " | 0 Left turn -12 10 0 | 0 Right turn -12 -10 0 | 0 Right/Claws show 0 | 0 Left/Claws show 0",
        ["trot"] =
            "loop | 0 Left at -.105 -.118 .2 | .12 Left at -.1 -.098 .225 out | .23 Left at -.1 -.135 .225 in | .35 Left at -.11 -.145 .17 lin | .46 Left at -.105 -.118 .2 lin"
            + " | 0 Right at .1 -.135 .225 | .12 Right at .11 -.145 .17 lin | .23 Right at .105 -.118 .2 lin | .35 Right at .1 -.098 .225 out | .46 Right at .1 -.135 .225 in"
            + " | 0 Left turn -18 10 0 | .23 Left turn 0 8 0 io | .46 Left turn -18 10 0 io | 0 Right turn 0 -8 0 | .23 Right turn -18 -10 0 io | .46 Right turn 0 -8 0 io | 0 Right/Claws show 0 | 0 Left/Claws show 0",
        ["leap"] =
            "loop .5 | 0 Left at -.105 -.118 .2 | .16 Left at -.095 -.06 .225 out | .5 Left at -.09 -.085 .235 io | 0 Right at .105 -.118 .2 | .2 Right at .095 -.065 .225 out | .5 Right at .09 -.09 .235 io"
            + " | 0 Left turn -12 10 0 | .16 Left turn -32 8 -10 out | 0 Right turn -12 -10 0 | .2 Right turn -32 -8 10 out | 0 Right/Claws show 1 | 0 Left/Claws show 1 | 1",
        ["scratch"] =
            "0 Right at .105 -.118 .2 | .07 Right at .15 .06 .21 out | .19 Right at -.06 -.08 .22 in | .42 Right at .105 -.118 .2 io | 0 Right turn -12 -10 0 | .07 Right turn -55 -20 30 | .19 Right turn -20 -45 60 | .42 Right turn -12 -10 0"
            + " | 0 Left at -.105 -.118 .2 | .2 Left at -.15 .05 .21 out | .32 Left at .05 -.08 .22 in | .5 Left at -.105 -.118 .2 io | 0 Left turn -12 10 0 | .2 Left turn -55 20 -30 | .32 Left turn -20 45 -60 | .5 Left turn -12 10 0"
            + " | 0 Right/Claws show 1 | 0 Left/Claws show 1 | 0 Slash show 0 | .13 Slash show 1 | .34 Slash show 0 | .08 @CatScratchSFX | .49 @AttackAnimationComplete",
        ["toss"] =
            "0 Left at -.105 -.118 .2 | .08 Left at -.07 -.055 .23 out | .3 Left at -.105 -.118 .2 io | 0 Right at .105 -.118 .2 | .08 Right at .07 -.055 .23 out | .3 Right at .105 -.118 .2 io | 0 Slash show 0 | .29 @AttackAnimationComplete",
    };

    const string Rules = """
        switch Walk Jump
        trigger Attack Throw
        layer Paws
        on:Attack Attack = scratch
        on:Throw Throw = toss
        Jump=1 Jump = leap
        Walk=1 Walk = trot
        Idle = rest
        """;

    /// <summary>
    /// Needs the `ui` and `pad` that `CatHud.Build` makes, because it reads the buttons and the
    /// joystick straight away. The cat is still hidden on return.
    /// </summary>
    public static FirstPersonController Build(SceneObject parent, UIManager ui, LookPad pad)
    {
        var cat = parent.Part("Mr Ink").Hidden();
        cat.Tag = InCatGame.PlayerTag;
        var head = cat.Part("Head", new(0, FirstPersonController.EyeHeight, 0));
        head.Tag = "MainCamera";
        // The clips address these children by path, such as `Left`, `Right/Claws` and `Slash`, so
        // the names must stay in step with the text. The slash starts hidden, and "scratch" shows
        // it from .13 to .34 seconds.
        var paws = Group("Paws", default, Leg("Left"), Leg("Right"), Prop(Slash).Hidden());
        paws.Add<AnimationHandler>();
        // The paws and the muzzle are small and close to his eye.
        // They look full size, but don't poke into a wall in front of him.
        Group("Himself", default, paws, Prop(Muzzle)).Under(head).LocalScale = new(0.55f);
        // This must come after the paws and muzzle are in place, because it reaches only what
        // hangs under the cat by now. The small camera that films Dame Vorla leaves out the
        // player's layer, so loose paws don't float through her picture.
        foreach (var part in HouseParts.Parts.All(cat))
        {
            part.Layer = Layers.Number(Constant.LAYER.PLAYER);
            // Parts without a model, such as plain groups, are passed over.
            part.Get<Model>()?.CastsShadow = false;
        }

        // The shift makes a mask with one bit set, for the layer `Things`. The dog's root object
        // and Dame Vorla's body are on that layer.
        var picker = cat.Add(new ObjectPicker { handPosition = head.Part("Mouth", new(0, -0.082f, 0.13f)), rayLayer = 1 << Things });
        // `CatHud` makes these three buttons without any action, because the picker doesn't exist
        // yet at that point. Here they get one.
        ui.buttons.pickButton.Get<Button>()!.OnClick.Add(Call.To(picker, p => p.pickItem()));
        ui.buttons.AbilityButton.Get<Button>()!.OnClick.Add(Call.To(picker, p => p.UnlockPowerUp()));
        ui.buttons.pickItemCanvas.Get<Button>()!.OnClick.Add(Call.To(picker, p => p.ThrowItem()));
        cat.Add(CatHud.Hiding(ui));
        // The parts in the initialiser are added before the controller itself. The walker's centre
        // is half its height, so it reaches from 0 to 0.5 and stands on the floor. `Near` has to
        // be tiny, because the nose is only about 0.09 × 0.55 = 0.05 in front of the eye and would
        // otherwise be cut away.
        return cat.Add(
            new FirstPersonController
            {
                m_CharacterController = cat.Add(
                    new Walker
                    {
                        Height = 0.5f,
                        Radius = 0.17f,
                        StepHeight = 0.22f,
                        Center = new(0, 0.25f, 0),
                    }
                ),
                m_Camera = head.Add(new Camera { FieldOfView = 70, Near = 0.02f }),
                catAnimator = paws.Add(
                    new Animator { Rules = AnimatorRules.Read("Paws", Rules, name => PartsClip.Read(name, clips[name])) }
                ),
                ballontrigger = cat.Add<BurstBallon>(),
                jumpAim = cat.Add(new JumpAim { sign = LandingSign(parent) }),
                cNAbstractController = ui.buttons.joyStick,
                RotateJoystick = pad,
                m_JumpSound = Clip("jump"),
            }
        );
    }

    /// <summary>Marks where the cat's jump will land, with the arrow and the key of the button "Jump".
    /// The sign hangs above the spot, because a tabletop can't be seen from the floor.</summary>
    static SceneObject LandingSign(SceneObject parent)
    {
        var sign = School.Effects.Marker("Landing place", CatPictures.Landing, 120).Under(parent).Hidden();
        // The key is repeated here by hand, so it must change together with the one of the button
        // "Jump" in `CatHud`.
        sign.Child("Picture")!.Cap(Key.Space.Cap());
        sign.Add<HangsClear>();
        // The sign hangs under `parent` and not under the cat, so the loop in `Build` doesn't
        // reach it and it needs its layer set here.
        sign.Layer = Layers.Number(Constant.LAYER.PLAYER);
        return sign;
    }

    /// <summary>
    /// The paw starts far below the view, and the first key of whichever clip plays brings it up.
    /// The claws start hidden, and the clips show or hide them.
    /// </summary>
    static SceneObject Leg(string side) => Prop(Paw, (0, -1, 0)).Named(side).With(Prop(Claws).Hidden());

    static void Paw(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, fur);
        m.Puff(0, 0, -0.008, 0.058, 0.04, 0.056, 2.2);
        m.Use(Surfaces.Matt, stripe);
        m.Puff(0, 0.001, -0.02, 0.055, 0.044, 0.012, 2, 4);
        m.Use(Surfaces.Matt, cream);
        // These four toes have the same x and z as the claws in `Claws`. Move both together, or
        // the claws will grow beside the toes.
        foreach (var (x, z) in new[] { (-0.021, 0.014), (-0.0075, 0.024), (0.0075, 0.024), (0.021, 0.014) })
            m.Puff(x, 0.004, z, 0.019, 0.027, 0.028, 2, 4);
        m.Use(Surfaces.Matt, fur);
        m.Bar((0, 0, -0.02), (0, -0.003, -0.04), 0.0215, 14);
        // Nine rings alternate between fur and stripe, each starting where the last one ends, so
        // there is no gap. `Ring` gives 0.038, 0.062 and 0.074 for 0, 1 and 2, which makes a light
        // ring 0.024 long and a dark one 0.012.
        for (var i = 0; i < 9; i++)
        {
            m.Use(Surfaces.Matt, i % 2 == 0 ? fur : stripe);
            double from = Ring(i),
                to = Ring(i + 1);
            // The leg sinks by a tenth of its length as it runs back, and thickens from 0.022 to
            // 0.0284 at the last ring.
            m.Bar((0, -from * 0.1, -from), (0, -to * 0.1, -to), 0.022 + i * 0.0008, 14);
        }

        // Where ring `i` round the striped leg begins. The dark rings are narrower than the light ones.
        static double Ring(int i) => 0.038 + i * 0.018 + i % 2 * 0.006;
    }

    static void Claws(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        // Each claw bends outwards, since x grows by 1.35 towards the tip: 0.021 becomes about
        // 0.028. The swell falls from 1.05 to 0.05, which leaves a fine point but not a width of
        // zero.
        foreach (var (x, z) in new[] { (-0.021, 0.014), (-0.0075, 0.024), (0.0075, 0.024), (0.021, 0.014) })
            m.Tube(
                Curve.Through(2, (x, 0.008, z + 0.008), (x * 1.2, 0.013, z + 0.026), (x * 1.35, 0.004, z + 0.042)),
                0.004,
                6,
                swell: t => 1.05 - t
            );
    }

    static void Slash(MeshBuilder m)
    {
        m.Use(CatLooks.Shining, Color.White);
        // Three strokes run from upper right to lower left, the way the right paw swipes in
        // "scratch". At z 0.27 they lie in front of the paws, which stay near .2. The swell is
        // 0.05 at both ends and 1.05 in the middle.
        foreach (var x in (double[])[-0.035, 0, 0.035])
            m.Tube(
                Curve.Through(4, (x + 0.07, 0.08, 0.27), (x + 0.012, -0.005, 0.27), (x - 0.07, -0.07, 0.27)),
                0.005,
                5,
                swell: t => 0.05 + Math.Sin(t * Math.PI)
            );
    }

    static void Muzzle(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, pink);
        m.Puff(0, -0.0605, 0.09, 0.017, 0.01, 0.012, 2, 4);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Matt, cream);
            m.Puff(side * 0.013, -0.069, 0.088, 0.034, 0.02, 0.026, 2, 5);
            // The whiskers share one root and fan out: their tips are at -0.04, -0.05 and -0.06,
            // while the middles drop by only 0.004 each.
            for (var i = 0; i < 3; i++)
                m.Tube(
                    Curve.Through(
                        3,
                        (side * 0.022, -0.063, 0.09),
                        (side * 0.06, -0.052 - i * 0.004, 0.094),
                        (side * 0.105, -0.04 - i * 0.01, 0.096)
                    ),
                    0.0004,
                    4,
                    swell: t => 1.1 - t * 0.7
                );
        }
    }
}
