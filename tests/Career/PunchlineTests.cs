/*
 * Builds a tiny scene with a person, some props and a short film, plays the film and checks
 * bodies, props and camera at chosen moments. Each test gives Pilot.Starts a function that makes
 * the objects and returns those that the scene needs. The variables declared as null are filled in
 * there, so they can be used only after that call. The waits are fitted to the times in the film,
 * so whoever changes one has to look at the other.
 */
using Content.Gags;
using static Content.Assembling;
using static Content.Gags.GagWords;

namespace Tests;

/// The beats of a film and its camera, in a small world without a level.
public class PunchlineTests
{
    /// <summary>
    /// The width of 2.4 is centred on X, and the camera test counts on half of it, 1.2, on either
    /// side. The two have to change together.
    /// </summary>
    static void Wall(MeshBuilder m)
    {
        m.Use(new("Plaster"));
        m.Box(0, 0, 0, 2.4, 3, 0.1);
    }

    static void Ball(MeshBuilder m) => m.Ball(0, 0, 0, 0.2);

    [Fact]
    public void A_punchline_plays_on_anybody_anywhere_and_what_it_leaves_can_be_wiped_off()
    {
        SceneObject ball = null!,
            pudrick = null!;
        Punchline gag = null!;
        var pilot = Pilot.Starts(() =>
        {
            pudrick = Copy("People/Pudrick", On(20, 0, 5, 90));
            ball = Prop(Ball, (0, 1, 2));
            gag = Film(1, At(0, Plays("fright"), Soot()), At(0.1, Flies(ball, (0, 0, 1), 0.2)), At(0.6, Hangs(ball, Bone.Head)))
                .Build("Gag", takesScreen: true);
            return [pudrick, gag.Object];
        });
        var skin = pudrick.Get<SkinnedModel>()!;
        // Kept from before the first run, to show that wiping brings back this very material and
        // not just one that looks like it.
        var clean = skin.Material;

        // The second run shows that the first left nothing behind that gets in the way.
        for (var time = 0; time < 2; time++)
        {
            gag.PlayOn(pudrick);
            // The flight lasts from 0.1 to 0.3 seconds and the ball is hung on his head at 0.6, so
            // at 0.5 it lies where it landed.
            pilot.Waits(0.5f);
            // The film's places are relative to the actor. He stands at X = 20 and is turned by 90
            // degrees, so one metre ahead of him is X = 21.
            Assert.True(Vector3.Distance(new(21, 0, 5), ball.Position) < 0.01f);
            Assert.Equal(("fright", true), (pudrick.Get<Animator>()!.State(), gag.Lens != null));
            pilot.Waits(0.7f);
            Assert.NotEqual("fright", pudrick.Get<Animator>()!.State());
            // After 1.2 seconds the film is over: the camera has been given back, but the ball and
            // the soot stay on him until they are wiped off.
            Assert.Equal((null, true, true), (gag.Lens, ball.IsInside(pudrick), skin.Material!.Dirt is { Share: > 0 }));
            Traces.Of(pudrick).Wipe();
            Assert.Equal((clean, false), (skin.Material, ball.ActiveInScene));
        }
    }

    [Theory]
    [InlineData(0.5f)] // something else needs her in the middle of the film
    [InlineData(1.5f)]
    public void Somebody_shrunk_by_a_film_is_full_size_again_when_it_is_over(float wipedAfter)
    {
        SceneObject she = null!,
            lamp = null!,
            hat = null!;
        Punchline gag = null!;
        var pilot = Pilot.Starts(() =>
        {
            she = Copy("People/Vorla");
            lamp = Group("Lamp", default);
            hat = Prop(Ball);
            // Refers by name to an object that stands in the scene on its own and is not one of
            // the film's props, so it has to get its size back too.
            Role theLamp = "Lamp";
            gag = Film(
                    1,
                    Hangs(hat, Bone.Head),
                    Grows(hat, 0.5, 0),
                    Grows(Actor, 0.1, 0),
                    At(0.4, Grows(theLamp, 3, 2), Wobbles(Actor, seconds: 2))
                )
                .Build("Gag", takesScreen: true);
            return [she, lamp, gag.Object];
        });

        gag.PlayOn(she);
        pilot.Waits(0.45f);
        // Makes sure that both have really changed size, or the check at the end would pass even
        // if the film did nothing.
        Assert.True(she.LocalScale.X < 0.2f && lamp.LocalScale.X > 1);
        // Takes off the time already waited, so that the wipe comes at 0.5 or 1.5 seconds after
        // the start.
        pilot.Waits(wipedAfter - 0.45f);
        Traces.Of(she).Wipe();
        pilot.Waits(1);
        Assert.Equal((Vector3.One, Vector3.One), (she.LocalScale, lamp.LocalScale));
        Assert.Equal(0.5f, hat.LocalScale.X, 0.01f); // the film's own props stay as it left them
    }

    [Theory]
    [InlineData(Bone.RightHand, 0.3, 1.5, 0.4)]
    [InlineData(Bone.LeftHand, -0.5, 1, 0.2)]
    [InlineData(Bone.LeftFoot, -0.1, 0.3, 0.4)]
    public void A_limb_reaches_its_goal_in_any_pose_and_lets_go_at_the_end(Bone limb, double right, double up, double ahead)
    {
        SceneObject she = null!;
        Punchline gag = null!;
        var pilot = Pilot.Starts(() =>
        {
            she = Copy("People/Vorla", On(3, 0, 2, 120));
            gag = Film(1, Plays("fume"), Reaches(limb, On(right, up, ahead))).Build("Gag");
            return [she, gag.Object];
        });
        var end = Role.Mount(she.Get<Figure>()!, limb);
        // Works out the goal in the world from her place and her turn, independently of the film,
        // which is given it relative to her.
        var goal = On(3, 0, 2, 120).Shifted(right, up, ahead).At;
        gag.PlayOn(she);
        pilot.Waits(0.6f);
        // The foot's bone is at the ankle, so it stays further from the goal than a palm.
        Assert.InRange(Vector3.Distance(goal, end.Position), 0, limb == Bone.LeftFoot ? 0.14f : 0.02f);
        pilot.Waits(1);
        // Her arm or leg has to return to its pose, so its end must have moved clearly away from
        // the goal.
        Assert.True(Vector3.Distance(goal, end.Position) > 0.25f);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0)] // a wall is where the camera would like to be
    [InlineData(false, 3)] // she shoots up
    public void The_camera_has_a_clear_view_of_her_whole_head_and_the_thing(bool isWalled, float rises)
    {
        SceneObject she = null!,
            ball = null!;
        Punchline gag = null!;
        var pilot = Pilot.Starts(() =>
        {
            she = Copy("People/Vorla");
            ball = Prop(Ball, (0.7, 0.4, 0.2));
            gag = Film(2, Medium(ball).From(0), At(0.2, Slides((0, rises, 0), 0.2))).Build("Gag", takesScreen: true);
            // Without a wall in the way, it stands 3 metres behind her, where it cannot come
            // between her and a camera in front.
            return [she, gag.Object, Prop(Wall, (0, 0, isWalled ? 0.9 : -3))];
        });
        gag.PlayOn(she);
        // Twenty steps of 0.03 seconds cover 0.6 seconds, which includes the whole slide from 0.2
        // to 0.4.
        for (var step = 0; step < 20; step++)
        {
            pilot.Waits(0.03f);
            var camera = gag.Lens!.Get<Camera>()!;
            // The points at her face and just above her head are taken from where she is now, so
            // they rise with her.
            foreach (var point in new[] { ball.Position, she.Position + new Vector3(0, 1.6f, 0), she.Position + new Vector3(0, 2.2f, 0) })
            {
                var seen = camera.ToScreen(point);
                Assert.True(
                    seen is { Z: > 0.3f, X: > 0, Y: > 0 } && seen.X < Screen.Width && seen.Y < Screen.Height,
                    $"{point} is at {seen}"
                );
                // The share of the way from the point to the camera at which the line meets the
                // wall at Z = 0.9. From Z = 0.2 to a camera at Z = 3 that is 0.7 / 2.8 = 0.25.
                var toWall = (0.9f - point.Z) / (camera.Position.Z - point.Z);
                // A share between 0 and 1 means that the wall's plane lies between them. The wall
                // hides the point only if the line also crosses it within its width.
                var isHidden = toWall is > 0 and < 1 && MathF.Abs(Vector3.Lerp(point, camera.Position, toWall).X) < 1.2f;
                Assert.False(isWalled && isHidden, $"From {camera.Position} the wall hides {point}");
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // she holds a tray in front of her face
    public void The_camera_sees_her_face_past_smoke_and_past_what_she_holds(bool isHeld)
    {
        Vector3 face = new(0, 1.6f, 0),
            before = new(0, 1.6f, 0.5f);
        SceneObject she = null!;
        Punchline gag = null!;
        var pilot = Pilot.Starts(() =>
        {
            she = Copy("People/Vorla");
            var tray = Prop(Tray, (0, 1.6, 0.5));
            var smoke = Effect(Trace.Smoke, (0, 1.3, 0.5), 1.6);
            // In the other case the tray is hidden and smoke takes its place, and the camera has
            // to avoid that in the same way.
            gag = Film(1, CloseUp().From(0, above: 0), isHeld ? Sticks(tray, Bone.LeftHand) : At(0, Hide(tray), Show(smoke)))
                .Build("Gag", takesScreen: true);
            return [she, gag.Object];
        });
        gag.PlayOn(she);
        pilot.Waits(0.1f);

        var eye = gag.Lens!.Position;
        // With a direction of length 1, the cross product below gives the distance of the tray's
        // centre from the line of sight. A camera straight ahead gets 0 and fails. As the tray is
        // 0.5 metres from her face, it has to look from at least 21 degrees to the side, above or
        // below.
        var way = Vector3.Normalize(eye - face);
        // The tray's edge is 0.2 metres from its centre, but a slanting line of sight may pass a little closer.
        Assert.True(Vector3.Cross(before - face, way).Length() > 0.18f, $"From {eye} it is in front of her face");
    }

    [Fact]
    public void A_puff_of_dust_does_not_drive_the_camera_from_its_place()
    {
        SceneObject she = null!;
        Punchline gag = null!;
        var pilot = Pilot.Starts(() =>
        {
            she = Copy("People/Vorla");
            gag = Film(1, Burst(Trace.Dust, (0, 1.6, 0.7)), At(0.2, CloseUp().From(0, above: 0))).Build("Gag", takesScreen: true);
            return [she, gag.Object];
        });
        gag.PlayOn(she);
        pilot.Waits(0.3f);

        var eye = gag.Lens!.Position;
        // Allows about 14 degrees to either side: at 2 metres ahead of her, the camera has to be
        // less than 0.5 metres off the middle.
        Assert.True(eye.Z > 4 * MathF.Abs(eye.X), $"It films her from {eye}");
    }

    /// <summary>
    /// The box begins 0.2 below its origin and is 0.4 high, so the tray is centred on the place
    /// where it is put.
    /// </summary>
    static void Tray(MeshBuilder m)
    {
        m.Use(new("Tin"));
        m.Box(0, -0.2, 0, 0.4, 0.4, 0.02);
    }
}
