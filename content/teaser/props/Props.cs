/*
 * Builds the props that the player uses on her in the teaser, and the things that go into her
 * hands. A prop's table entry calls its Make method, which brings together an action, the visible
 * parts and, for many props, a key text that moves them. Props that fly go through Thrown and
 * props that work on the spot go through Placed; both end in Voiced, which SlingShot calls
 * directly. Key texts find the parts by object name, so a part and its keys must be renamed
 * together. Falling makes the things for her hands, and also the sling's berries.
 */
using Content.Gags;
using Content.People;
using static Content.Levels.Searching;
using static Content.Teaser.PropLooks;
using static Content.Teaser.Stagecraft;

namespace Content.Teaser;

/// <summary>One of the props on the prop bar.</summary>
/// <param name="Name">The name under which its count is saved.</param>
/// <param name="Sound">Heard when it is chosen.</param>
sealed record TeaserProp(string Name, string Title, Key Key, string Sound, Func<SceneObject> Make, Func<SceneObject> Look)
{
    /// <summary>
    /// The initialiser runs once for each record, while All is being built, so later reads get the
    /// same picture. It uses Name for the picture's own name, so two props shouldn't share one.
    /// </summary>
    public Picture Picture { get; } = ModelPicture.Of("teaser's " + Name, Look, pitch: 16).Sticker();
}

/// <summary>The fifteen props, each a template "Teaser/NAME", and what they put into her hands.</summary>
static class Props
{
    // csharpier-ignore
    public static readonly TeaserProp[] All =
    [
        new("Chalk",            "Chalk",      Key.D1, "scribble",     ChalkStick,  () => Prop(Chalk)),
        new("Paper",            "Plane",      Key.D2, "page",         PaperPlane,  () => Group("Plane", default, Prop(Plane, On(0, 0, 0, -50)).Tipped(-15, -35))),
        new("Egg",              "Egg",        Key.D3, "pick_up",      Egg,         () => Prop(WhiteEgg)),
        new("Cake",             "Cake",       Key.D4, "pick_up",      Cake,        () => Prop(ItemName.CAKE)),
        new("BurgerBomb",       "Burger",     Key.D5, "match",        BurgerBomb,  () => Prop(Burger)),
        new("ElectricShock",    "Shock",      Key.D6, "light_switch", Shock,       () => Group("Shock", default, Prop(Paddle, On(-0.06, 0, 0, 100)), Prop(Paddle, On(0.06, 0, 0, 260)), Prop(Bolt, (0, 0, 0.12)))),
        new("Cockroaches",      "Roaches",    Key.D7, "scratch",      Cockroaches, () => Prop(Cockroach)),
        new("IceBucket",        "Ice",        Key.D8, "ice_crack",    IceBucket,   () => Prop(FullBucket)),
        new("Dance",            "Dance",      Key.Q,  "light_switch", Dance,       () => Prop(BoomBox)),
        new("Rat",              "Rats",       Key.W,  "mouse",        Rats,        () => Prop(SittingRat)),
        new("FacePaint",        "Paint",      Key.E,  "glue",         FacePaint,   () => Group("Paint", default, Prop(Paints), Prop(PaintBrush, (0.13, 0.15, 0.05)).Tipped(0, 135))),
        new("GiftBoxWithPunch", "Present",    Key.R,  "poof",         PunchBox,    () => Group("Present", default, Prop(OpenPresent), Prop(Glove, (0, 0.37, 0)).Tipped(-90))),
        new("HoneyBeeHive",     "Bees",       Key.A,  "creak_floor",  Bees,        () => Group("Bees", default, Hive(), Thing(School.Looks.Bees, "Bees", (0, 0.18, 0), 0.6))),
        new("SlingShot",        "Sling",      Key.S,  "spring",       SlingShot,   () => Group("Sling", default, Prop(Fork), Prop(Rubber, (0, 0.135, 0)))),
        new("RevolvingChair",   "Spin",       Key.D,  "toy_car",      Chair,       () => Prop(OfficeChair)),
    ];

    /// <summary>
    /// Gives two entries for each prop, such as "Teaser/Egg" and "Teaser/Pictures/Egg". No prop is
    /// built here: an entry only holds a function, and Make runs when that function is called.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Table()
    {
        foreach (var prop in All)
        {
            // Each call builds a new object, whereas the picture below is the one kept in the
            // record. The name replaces the general one from the builders, such as Thrown or
            // Placed. Key texts call this outer object ".", so the new name doesn't upset them.
            yield return ("Teaser/" + prop.Name, () => prop.Make().Named(prop.Name));
            yield return ("Teaser/Pictures/" + prop.Name, () => prop.Picture);
        }
        yield return ("Teaser/Pictures/Reflection", () => Reflection);
        yield return ("Teaser/Pictures/Aghast", () => Aghast);
        yield return ("Teaser/Pictures/Winking", () => Winking);
        yield return ("Teaser/Pictures/Dancing", () => Dancing);
    }

    /// <summary>
    /// The keys in Bees show and move this object by the name Hive.
    /// </summary>
    static SceneObject Hive(Spot at = default) => Thing(School.Looks.Beehive, "Hive", at);

    // -- props that the player throws at her

    static SceneObject ChalkStick() => Thrown(new ChalkAction(), "chalk", "glass_clink", 4.4f, 0.03f, Prop(Chalk));

    /// <summary>
    /// Of the props that go through Thrown, only this one sets forceToHit. The others keep the
    /// default of their action.
    /// </summary>
    static SceneObject PaperPlane() =>
        Thrown(new PaperAction { forceToHit = 150 }, "paper", "page", 4.3f, 0.04f, Prop(Plane, On(0, 0, 0, -40)).Tipped(-20, -30));

    static SceneObject Egg() => Thrown(new EggAction(), "egg", "egg_splat", 4.4f, 0.04f, Prop(WhiteEgg).Tipped(0, 15));

    static SceneObject Cake()
    {
        // A throw turns the cake to 90 degrees. Until then it leans by only 60 degrees, so that it can be recognised as a cake.
        var cake = Thrown(
            new CakeAction(),
            "cake",
            "splat",
            4.8f,
            0.1f,
            Group("Tipped", default, Prop(ItemName.CAKE, (0, -0.04, 0), 0.8).With(Prop(Underside)).Tipped(-60)).Tipped(60)
        );
        // Thrown sets a bounce of 0.3, so this has to come after it. The Body is on the outer
        // object, which is the one that Thrown returns.
        cake.Get<Body>()!.Bounce = 0;
        return cake;
    }

    /// <summary>
    /// Makes a prop that hovers until it is thrown. The text in lines is a prefix for two sets of
    /// dialogue: "egg" gives "egg_face" and "egg_body". The time in seconds applies to a hit on the
    /// face and on the body alike.
    /// </summary>
    static SceneObject Thrown(ThrownProp action, string lines, string hit, float seconds, float radius, SceneObject look)
    {
        // The look gets a group round it, so that the collider, the body and the effects work on
        // the group while the look keeps the tilt that its maker gave it.
        var prop = Group("Thrown", default, look);
        // The look must contain a Model, or this line throws.
        look.InChildren<Model>()!.Highlight = Color.White;
        prop.Layer = Layers.IgnoresRays;
        prop.Add(new SphereCollider { Radius = radius, IsTrigger = true });
        // Without gravity the prop doesn't sink while it waits to be thrown.
        prop.Add(new Body { HasGravity = false, Bounce = 0.3f });
        prop.Add(new FloatingEffect { speed = 4, height = 0.002f });
        // The type of the action decides this, so the cake turns about its upright axis without
        // any code for it in Cake.
        if (action is CakeAction)
            prop.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 50 });
        action.throwItemClip = Clip("throw");
        action.destroyTimeForFaceHit = action.destroyTimeForBodyHit = seconds;
        return Voiced(prop, action, hit, face: lines + "_face", body: lines + "_body");
    }

    static SceneObject SlingShot()
    {
        // There is one hidden berry for each colour. They are put into an array at once because
        // the loop below, the Pouch and ThrowItemFromSling must all see the same objects. Their
        // radius of 0.03 is under the limit in Falling, so each has a mass of 1.
        SceneObject[] berries = [.. Stains.Berries.Select(color => Falling(Thing(Berry(color), "Berry"), 0.03f).Hidden())];
        foreach (var berry in berries)
            berry.Get<Collider>()!.IsTrigger = true;
        // The clip moves this group itself, under the name ".", so it gets an outer group at the
        // end, which carries the action and isn't moved by the clip. The clip's drop starts from
        // -.06 0 0, the same place as here, so the sling doesn't jump.
        var sling = Group(
            "Sling",
            On(-0.06, 0, 0, -25),
            Prop(Fork),
            Levels.Searching.OfTheChild(JorysFist, WelnasFist).Shown(),
            Prop(Rubber, (0, 0.135, 0)),
            Group("Pouch", (0, 0.13, -0.14), berries)
        );
        sling.InChildren<Model>()!.Highlight = Color.White;
        var action = new SlingShotAction
        {
            forceToHit = 400,
            destroyTimeForFaceHit = 3.9f,
            destroyTimeForBodyHit = 3.9f,
            DisableTimeForFace = 0.5f,
            DisableTimeForBody = 0.5f,
        };
        // The action and this component refer to each other. So the action is made first, and this
        // field is filled once the component exists.
        action.throwItemFromSlingObj = sling.Add(new ThrowItemFromSling { items = berries, slingShotAction = action });
        // The trigger Shoot plays the clip "shot". Rubber and Pouch are drawn back at 0, the
        // berry's event comes at .05, and only then does the rubber spring back. The sling drops
        // away between .2 and .5, so the event must stay before that.
        action.slingAnimator = sling.Add(
            new Animator
            {
                Rules = AnimatorRules.Read(
                    "Sling",
                    "trigger Shoot\non:Shoot Shoot = shot",
                    name =>
                        PartsClip.Read(
                            name,
                            "0 Rubber size 1 1 1.5 | 0 Pouch at 0 .13 -.22 | .05 @ThrowItemToTeacher | .05 Rubber size 1 1 1.5 | .6 Rubber size 1 1 .2 spring"
                                + "| .2 . at -.06 0 0 | .5 . at .2 -1 -.3 in"
                        )
                ),
            }
        );
        return Voiced(Group("Slingshot", default, sling), action, "boing_small", face: "berry_face", body: "berry_body");
    }

    // -- props that work as soon as they are chosen; the positions of their parts are relative to her

    static SceneObject BurgerBomb() => Placed(new BombAction { destroyTimeForFaceHit = 7.4f }, "fuse", "burger");

    /// <summary>
    /// With no keys and no parts, the group starts empty and its clip only holds it in place.
    /// </summary>
    static SceneObject PunchBox() => Placed(new PunchBoxAction { destroyTimeForFaceHit = 7.2f }, "hint", "present");

    /// <summary>
    /// The paddles arrive at .4 and rub from .5 to 1.4, and the sparks show during that time. A
    /// sudden change is written as two keys close together: Sparks show 0 at .5 and 1 at .51. The
    /// names Right, Left and Sparks tie the parts to these keys.
    /// </summary>
    static SceneObject Shock()
    {
        var action = new DefibrillatorAction
        {
            takeAShotNerd = Line("scoff"),
            whileItComes = Cast.Moves.Clip("tz_scoffs"),
            destroyTimeForBodyHit = 4.5f,
        };
        return Placed(
            action,
            "teaser_charge",
            "zap",
            Rubs("Right", "", 0)
                + Rubs("Left", "-", 1)
                + "| 0 Sparks show 0 | .5 Sparks show 0 | .51 Sparks show 1 | 1.5 Sparks show 1 | 1.6 Sparks show 0",
            HeldPaddle(On(0, 0, 0, 250)).Named("Right"),
            HeldPaddle(On(0, 0, 0, 110)).Named("Left"),
            Prop(Lightning, (0, 0.95, 0.62), 0.3).Named("Sparks")
        );

        // Writes the keys for one paddle. The text in side goes straight before each x, so "-"
        // mirrors the path. The numbers 5 to 14 become the times 0.5 to 1.4. At 12, which is 1.2,
        // the right paddle (upAt 0) is at 1.07 and the left one (upAt 1) at .97; a step later they
        // change places. Only whole numbers are formatted, so a culture with decimal commas can't
        // spoil the text.
        static string Rubs(string paddle, string side, int upAt) =>
            $"| 0 {paddle} at {side}1.2 .7 .7 | .4 {paddle} at {side}.03 1.02 .62 out"
            + string.Concat(
                Enumerable.Range(5, 10).Select(i => $"| {i / 10}.{i % 10} {paddle} at {side}.02 {(i % 2 == upAt ? "1.07" : ".97")} .62 ")
            )
            + $"| 1.75 {paddle} at {side}.42 1 .55 out | 2 {paddle} at {side}.15 .8 .1 in | 0 {paddle} show 1 | 2 {paddle} show 1 | 2.01 {paddle} show 0 ";
    }

    /// <summary>A paddle in one of the player's hands.</summary>
    public static SceneObject HeldPaddle(Spot at) => Prop(WiredPaddle, at, 1.2).With(OfTheChild(JorysGrip, WelnasGrip).Shown());

    static SceneObject Cockroaches()
    {
        // Runners overwrites the angles of the object it is given. The tilt is therefore on the
        // prop inside the group, where it survives.
        var (keys, roaches) = Runners(8, () => Group("Roach", default, Prop(Cockroach, default, 1.5).Tipped(-90)), yaw: 0);
        return Placed(
            new CockroachAction { thatsNasty = Line("nasty"), destroyTimeForFaceHit = 7.2f },
            "teaser_scuttle",
            "nasty",
            keys,
            roaches
        );
    }

    static SceneObject Rats()
    {
        // The tilt is inside the group for the same reason as in Cockroaches. The yaw turns the
        // rats half round compared with the roaches.
        var (keys, rats) = Runners(3, () => Group("Rat", default, Prop(SittingRat, (0, 0.05, -0.1), 1.3).Tipped(50)), yaw: 180);
        return Placed(new RatsAction { destroyTimeForFaceHit = 8.1f }, "mouse", "rats", keys, rats);
    }

    /// <summary>Vermin that come running over the rug from both sides, and disappear under her skirt.</summary>
    static (string Keys, SceneObject[] Runners) Runners(int count, Func<SceneObject> make, float yaw)
    {
        var keys = "";
        var runners = new SceneObject[count];
        for (var i = 0; i < count; i++)
        {
            var side = i % 2 == 0 ? 1 : -1;
            // Each run lasts 1, and the starts are spread over the first 0.5. With a count of 8,
            // runner 3 sets off from x -1.1 and z 0.625 at 0.1875, and arrives at 1.1875. A count
            // of 0 gives an empty text and an empty array.
            var (from, until) = (i * 0.5f / count, 1 + i * 0.5f / count);
            runners[i] = make().Named($"Runner{i}");
            // The sign of side turns the two groups towards each other, since they start at
            // opposite ends of x.
            runners[i].LocalAngles = new(0, yaw + side * 85, 0);
            // The keys are written with decimal points, so the numbers must not follow the culture
            // of the player's computer. All runners end at the same spot and are hidden 0.01 after
            // they reach it.
            keys += FormattableString.Invariant(
                $"| {from} Runner{i} at {side * 1.1} .02 {0.55 + i * 0.2 / count} | {until} Runner{i} at 0 .02 .42 lin | 0 Runner{i} show 1 | {until} Runner{i} show 1 | {until + 0.01} Runner{i} show 0"
            );
        }
        return (keys, runners);
    }

    static SceneObject IceBucket()
    {
        // `IceBucketAction` turns the first child about the world's x axis. The bucket sits askew in it, so it seems to tip sideways.
        var askew = Quaternion.Inverse(Turn.Of(-250, 0)) * Turn.Of(0, 0, 125);
        var tipper = Group("Tipper", default, Prop(Bucket, default, 0.9));
        // At first the two rotations cancel out, so the bucket stands upright. When the tipper has
        // turned to Turn.Of(-250, 0), the inverse within askew takes that turn out again, and
        // Turn.Of(0, 0, 125) is left: a roll of 125 degrees to the side.
        tipper.Child(0).LocalRotation = askew;
        tipper.LocalRotation = Quaternion.Inverse(askew);
        // A penguin looks out of the bucket before it is tipped.
        var full = Group("Full", default, Prop(FullBucket, default, 0.9), Prop(GuestLooks.Penguin, On(0, 0.1, 0), 1.2));

        // The two water objects are also among the parts below, so the action holds the very
        // objects that the prop carries.
        var action = new IceBucketAction
        {
            destroyTimeForFaceHit = 6,
            WaterParticle = Group("Water", (0, 2.25, 0), Giving(Trace.Douse)).Hidden(),
            WaterSplatter = Group("Splatter", (0, 1.9, 0.15), Giving(Trace.Splash, default, 0.9)).Hidden(),
        };
        // The array makes the cubes only once, though both the keys and the list of parts go
        // through it. The multiples of 37 and 71 give the cubes different tilts.
        var cubes = Enumerable.Range(0, 8).Select(i => Prop(IceCube).Tipped(i * 37, i * 71).Named($"Cube{i}")).ToArray();
        // A cube is tiny until its turn comes, grows within 0.05 and falls for 0.6. Cube 3 starts
        // at 0.6 and lands at 1.2, at x 0.58 and z 0.35. Even cubes go to negative x, odd ones to
        // positive x, and later ones land further out.
        var falls = cubes.Select(
            (cube, i) =>
                FormattableString.Invariant(
                    $"| 0 {cube.Name} size .001 | {0.3 + i * 0.1} {cube.Name} size .001 | {0.35 + i * 0.1} {cube.Name} size 1 | {0.3 + i * 0.1} {cube.Name} at 0 2.3 .2 | {0.9 + i * 0.1} {cube.Name} at {(i % 2 * 2 - 1) * (0.4 + i * 0.06)} .06 {0.35 + i % 3 * 0.08} in"
                )
        );
        // The tipper must be first in the list, because the action turns the first child. Full
        // gives way to the tipper's bucket between .54 and .55, when both are at -.32 2.45 .1. If
        // one of them is moved there, the other has to follow.
        return Placed(
            action,
            "splash_big",
            "ice",
            "| 0 Full at -.24 1.92 .1 | .2 Full at -.24 2 .1 out | .36 Full at -.24 2 .1 | .54 Full at -.32 2.45 .1 | 0 Full size 1.4 | .36 Full size 1.4 | .54 Full size 1"
                + "| 0 Full turn 0 0 0 | .2 Full turn 12 0 -20 back | .36 Full turn 12 0 -26 | .54 Full turn 0 0 -115 in"
                + "| 0 Full show 1 | .54 Full show 1 | .55 Full show 0 | 0 Tipper/Bucket show 0 | .54 Tipper/Bucket show 0 | .55 Tipper/Bucket show 1"
                + "| 0 Tipper at -.32 2.45 .1 | 1.3 Tipper at -.32 2.45 .1 | 1.6 Tipper at -.5 3.4 .1 in"
                + "| 1.4 Water at 0 2.25 .14 | 1.41 Water at 0 -9 0"
                + string.Concat(falls),
            [tipper, full, action.WaterParticle, action.WaterSplatter, .. cubes]
        );
    }

    static SceneObject Dance()
    {
        var ball = Prop(MirrorBall).Named("Ball").With(Giving(Trace.Glints, default, 4));
        ball.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 90 });
        ball.Add(
            new Gleam
            {
                // Yellow light would look a dull green on her wallpaper.
                Colors = ["FF6AB8", "8A7AFF", "FF8A7A"],
                Strength = 1.6f,
                Reach = 4,
            }
        );
        // The boom box has the same size at .5 and at 1, so the loop shows no jump in it. The keys
        // at .749 hold the lights and the floor still, so that they change on the beat at .75
        // instead of gliding.
        return Placed(
            new BoomBoxAction { DanceMusics = [Clip("teaser_dance_1"), Clip("teaser_dance_2")] },
            "disco_bar",
            "dance",
            "| loop .5 | 0 Ball at 1.42 3.2 -.3 | .5 Ball at 1.42 1.88 -.3 back | 0 BoomBox size .1 | .5 BoomBox size 1.25 1.05 1.25 back"
                + "| .75 BoomBox size 1.1 1.3 1.1 out | 1 BoomBox size 1.25 1.05 1.25 in"
                + "| .5 LightSpots at 0 0 -1.1 | .749 LightSpots at 0 0 -1.1 | .75 LightSpots at .3 .1 -1.1 | 1 LightSpots at .3 .1 -1.1"
                + "| .5 DanceFloor turn 0 0 0 | .749 DanceFloor turn 0 0 0 | .75 DanceFloor turn 0 90 0 | 1 DanceFloor turn 0 90 0",
            Prop(BoomBox, On(-0.95, 0.6, -0.08, 20)),
            ball,
            Prop(LightSpots, (0, 0, -1.1)),
            Prop(LitFloor, (0, 0.03, 0.3)).Named("DanceFloor")
        );
    }

    static SceneObject FacePaint()
    {
        var action = new FacePaintAction
        {
            whileItComes = Cast.Moves.Clip("tz_nods_off"),
            destroyTimeForBodyHit = 4.2f,
            destroyTimeForFaceHit = 4.6f,
        };
        // A path such as Set/Paints goes through the group, so the name Set matters as much as the
        // names of its children. The three texture events, at 1, 2.1 and 3, come while the brush
        // is at her face. If the strokes are retimed, the events must move too.
        var prop = Placed(
            action,
            "scribble",
            "paint",
            "| 0 Set/Paints at 1 .8 .4 | .5 Set/Paints at .42 1.12 .35 back | 3.7 Set/Paints at .42 1.12 .35 | 4.1 Set/Paints at 1.4 .5 .4 in"
                + "| 0 Set/PaintBrush at -1 1 .5 | .7 Set/PaintBrush at -.14 1.34 .24 out | .9 Set/PaintBrush at 0 1.33 .26 | 1.1 Set/PaintBrush at .14 1.36 .22"
                + "| 1 @EnableFirstFaceTexture | 1.4 Set/PaintBrush at -.25 1.25 .4 | 1.8 Set/PaintBrush at -.12 1.38 .22 | 1.95 Set/PaintBrush at -.2 1.36 .35"
                + "| 2.1 Set/PaintBrush at 0 1.4 .34 in | 2.1 @EnableSecondFaceTexture | 2.4 Set/PaintBrush at -.25 1.3 .4 | 2.7 Set/PaintBrush at .08 1.6 .22"
                + "| 2.85 Set/PaintBrush at .08 1.42 .25 | 3 Set/PaintBrush at -.08 1.6 .22 | 3 @EnableThirdFaceTexture | 3.15 Set/PaintBrush at -.08 1.42 .25"
                + "| 3.5 Set/PaintBrush at -.3 1.3 .4 | 4 Set/PaintBrush at -1.3 .8 .5 in",
            Group(
                "Set",
                default,
                Prop(PaintBrush).With(OfTheChild(JorysFist, WelnasFist, (0, 0.2, 0)).Tipped(40, 180).Shown()).Tipped(20, 115),
                Prop(Paints).With(OfTheChild(JorysFingers, WelnasFingers, (0.06, -0.02, 0)).Tipped(0, 60).Shown()).Tipped(-20, 15)
            )
        );
        prop.Add(new PaintTexturesOnFace { PaintTextures = FacePaints.Clown });
        // Placed has set both dialogues to "paint", so this must come after it. A hit on the body
        // keeps "paint".
        action.propHitOnFaceDialogue = Lines("dream");
        return prop;
    }

    static SceneObject Bees()
    {
        // Each flap is in a group at one edge of the crate, x -0.22 or 0.22, so that turning the
        // group swings the flap about that edge. The right flap is the same model turned by 180
        // degrees, and the two angles mirror each other.
        var action = new HoneyBeeAction
        {
            whileItComes = Cast.Moves.Clip("tz_hears_humming"),
            destroyTimeForFaceHit = 10,
            LeftHand = Group("Left flap", (-0.22, 0, 0), Prop(Flap)),
            RightHand = Group("Right flap", (0.22, 0, 0), Prop(Flap, On(0, 0, 0, 180))),
            leftHandAngle = new(0, 0, -120),
            rightHandAngle = new(0, 0, 120),
        };
        // The returned object isn't kept, because the action's Object gives it below, once Voiced
        // has attached the action. The hive is shown only from 3.51 to 3.9. It starts at the
        // crate's place, so it must go while the crate hangs still, between 1.2 and 4.6.
        Placed(
            action,
            "drawer",
            "tea",
            "| 0 Crate at .6 3.3 .2 | 1.2 Crate at .6 1.92 .15 back | 4.6 Crate at .6 1.92 .15 | 5.2 Crate at .6 3.6 .2 in"
                + "| 0 Hive show 0 | 3.5 Hive show 0 | 3.51 Hive show 1 | 3.9 Hive show 1 | 3.91 Hive show 0 | 3.5 Hive at .6 1.92 .15 | 3.9 Hive at .42 1.05 .3 lin",
            Prop(Crate).With(action.LeftHand, action.RightHand),
            Hive()
        );
        action.propHitOnFaceDialogue = Lines("humming");
        return action.Object;
    }

    static SceneObject Chair()
    {
        var action = new RevolvingChairAction
        {
            whileItComes = Cast.Moves.Clip("tz_changes_chairs"),
            destroyTimeForBodyHit = 1.2f,
            chairSpinTutorial = TeaserLesson.Swipe("Pull quickly to spin her!", new(0, 0.9f, 0.3f)),
            sleepOnRevolvingChair = Clip("vorla_snore"),
            screamOnRotatingChair = Clip("vorla_scream_long"),
            headSpinningAfterChairSpin = Clip("vorla_dizzy"),
            sitToStandOnRotatingChair = Line("own_chair"),
        };
        // The tutorial is both a field of the action and the prop's only part, so the action can
        // reach the object that the prop carries.
        return Placed(action, "whoosh_big", "chair", "", action.chairSpinTutorial);
    }

    /// <summary>A prop that goes to her feet and faces the way she does, wherever the prop bar puts it.</summary>
    static SceneObject Placed(PlacedProp action, string sound, string line, string keys = "", params SceneObject[] parts) =>
        Voiced(Group("Placed", On(0, 0, 0, 180), parts).Acting("0 . at 0 0 0 " + keys), action, sound, face: line, body: line);

    /// <summary>
    /// The last step for every prop. It overwrites hitSource and both dialogues, so a caller that
    /// wants other lines has to set them afterwards, as FacePaint and Bees do.
    /// </summary>
    static SceneObject Voiced(SceneObject prop, PropGenericReaction action, string sound, string face, string body)
    {
        action.hitSource = prop.Add(new AudioSource { Clip = Clip(sound) });
        action.propHitOnFaceDialogue = Lines(face);
        action.propHitOnBodyDialogue = Lines(body);
        return prop.With(action);
    }

    // -- in her hands

    [Template("Teaser/Held/Mirror")]
    static SceneObject HandMirror() =>
        Falling(Prop(LookingGlass, On(0, 0, 0, -25), 1.35).Named("Mirror").With(Prop(HerSmile), Prop(HerGape), Prop(HerWink)), 0.05f)
            .Acting(
                "0 HerGape show 0 | 1 HerGape show 0 | 1.01 HerGape show 1 | 2.4 HerGape show 1 | 2.41 HerGape show 0"
                    + " | 0 HerSmile show 1 | 1 HerSmile show 1 | 1.01 HerSmile show 0 | 2.4 HerSmile show 0 | 2.41 HerSmile show 1 | 3.2 HerSmile show 1 | 3.21 HerSmile show 0"
                    + " | 0 HerWink show 0 | 3.2 HerWink show 0 | 3.21 HerWink show 1"
            );

    /// <summary>
    /// The lid goes through Falling too, so it has a body of its own and can part from the box.
    /// </summary>
    [Template("Teaser/Held/Present")]
    static SceneObject Present() =>
        Falling(
            Prop(OpenPresent).Named("Present").With(Falling(Prop(Lid, (0, 0.24, 0)), 0.05f), Prop(SpringGlove, (0, 0.02, 0)).Tipped(-108)),
            0.1f
        );

    [Template("Teaser/Held/Hive")]
    static SceneObject HiveInHand() => Falling(Hive((0.02, 0.02, 0.02)), 0.14f);

    [Template("Teaser/Held/Cup")]
    static SceneObject Cup() => Falling(Prop(ItemName.COFFECUP, (-0.08, -0.05, 0.03), 1.2).Named("Cup"), 0.05f);

    [Template("Teaser/Held/Biscuit")]
    static SceneObject TeaBiscuit() => Falling(Prop(Biscuit), 0.05f);

    /// <summary>A thing that stays where it is until she lets go of it, and then falls.</summary>
    static SceneObject Falling(SceneObject thing, float radius)
    {
        thing.Layer = Layers.IgnoresRays;
        // The centre is raised by the radius, so the sphere stands on the thing's origin. A radius
        // of 0.05 reaches from 0 up to 0.1.
        thing.Add(new SphereCollider { Radius = radius, Center = new(0, radius, 0) });
        // The limit is exclusive: the berries, at 0.03, get a mass of 1, while a radius of 0.04 or
        // more gives 0.6.
        thing.Add(new Body { IsFixed = true, Mass = radius < 0.04f ? 1 : 0.6f });
        return thing;
    }
}
