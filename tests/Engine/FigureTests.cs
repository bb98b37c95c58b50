namespace Tests;

/// A posed body: things attached to its bones move with them, OnLateFrame can turn the bones, and the head follows its target.
public class FigureTests : IDisposable
{
    public FigureTests() => Session.Begin([], []);

    public void Dispose() => Session.End();

    static readonly Moves moves = new(
        """
        stand: arm .16 -.95 .06
        reach: from stand; armr .1 .3 .8
        twist: from stand; pelvis 0 20 0; head 0 10 0
        """,
        ""
    );

    static readonly Biped bones = new(
        new()
        {
            Ankle = 0.1f,
            Knee = 0.5f,
            Hip = 0.9f,
            Waist = 1,
            Chest = 1.2f,
            Shoulder = 1.4f,
            Neck = 1.5f,
            Head = 1.6f,
            Face = 1.7f,
            HipWidth = 0.1f,
            ShoulderWidth = 0.2f,
            UpperArm = 0.3f,
            Forearm = 0.3f,
            Hand = 0.2f,
            Foot = 0.25f,
        }
    );

    /// Turns a part of the body after the animation has moved it, as the game turns the player's upper body to where he looks.
    class Bends : Component
    {
        public SceneObject? Part;
        public Vector3 By;

        protected override void OnLateFrame() => Part!.LocalAngles += By;
    }

    [Fact]
    public void A_child_has_its_own_form_of_a_pose_even_within_other_poses()
    {
        var moves = new Moves(
            """
            sulk: head 0 0 0
            young sulk: head 40 0 0
            sits: from sulk; hip 0 -.1 0
            """,
            ""
        );
        foreach (var pose in new[] { "sulk", "sits", "sits+head:sulk" })
            Assert.True(Struck(pose, isYoung: true).Y < Struck(pose, isYoung: false).Y - 0.01f, pose);

        Vector3 Struck(string pose, bool isYoung)
        {
            var shape = new FaceShape
            {
                IsYoung = isYoung,
                Eye = default,
                EyeSize = Vector3.One,
                Mouth = default,
                Surface = new(default, Vector2.One, 1, at => at.Z),
            };
            return new SceneObject("person")
                .Add(
                    new Figure
                    {
                        Skeleton = bones,
                        Face = new() { Shape = shape },
                    }
                )
                .Strike(moves.Pose(pose));
        }
    }

    static SceneObject Person(string pose)
    {
        var person = new SceneObject("person") { Position = new(3, 0, 0) };
        person.Add(new Animator { Rules = AnimatorRules.Of(moves.Clip(pose)) });
        person.Add(new Figure { Skeleton = bones });
        foreach (var bone in new[] { Bone.Chest, Bone.Head, Bone.RightHand })
        {
            var mount = new SceneObject(bone.ToString());
            mount.Add(new OnBone { Bone = bone });
            mount.SetParent(person);
            new SceneObject("thing").SetParent(mount);
        }
        World.Place(person);
        return person;
    }

    [Fact]
    public void What_is_in_a_hand_goes_where_the_pose_puts_it()
    {
        var person = Person("reach");
        GameLoop.Step();
        var held = person.Child("RightHand")!.Child(0).Position;
        // The shoulder's position plus the pose's reach, which is given in arm lengths.
        // What is held lies in the palm, a little farther out.
        Assert.InRange(Vector3.Distance(held, new Vector3(3 + 0.2f + 0.06f, 1.4f + 0.18f, 0.48f)), 0, 0.1f);
    }

    [Fact]
    public void A_bone_turned_in_a_late_frame_carries_what_hangs_on_it()
    {
        var person = Person("stand");
        GameLoop.Step();
        var before = person.Child("Head")!.Position;
        person.Add(new Bends { Part = person.Child("Chest"), By = new(30, 0, 0) });
        for (var i = 0; i < 5; i++)
            GameLoop.Step();
        var bent = person.Child("Head")!.Position - before;
        Assert.InRange(bent.Z, 0.15f, 0.25f); // 0.4 m above the chest joint, bent forward by 30 degrees once, not once more in each step
        Assert.InRange(person.Child("Head")!.LocalAngles.X, 29, 31);
    }

    [Theory]
    [InlineData(2, 1.7f, 3, "stand")]
    [InlineData(-3, 0.5f, 2, "stand")]
    [InlineData(2, 1.7f, 3, "twist")]
    public void A_head_turns_towards_what_it_watches(float x, float y, float z, string pose)
    {
        var person = Person(pose);
        var target = new SceneObject("target") { Position = person.Position + new Vector3(x, y, z) };
        World.Place(target);
        GameLoop.Step();
        var head = person.Child("Head")!;
        float Off() => MathF.Acos(Vector3.Dot(head.Forward, Vector3.Normalize(target.Position - head.Position))) * 180 / MathF.PI;
        var before = Off();
        person.Get<Figure>()!.LooksAt = target;
        for (var i = 0; i < 15; i++)
            GameLoop.Step();
        Assert.InRange(Off(), 0, before * 0.5f); // the head turns only part of the way, and the eyes do the rest

        target.Position = person.Position - new Vector3(0, -1.7f, 3);
        for (var i = 0; i < 15; i++)
            GameLoop.Step();
        Assert.InRange(Vector3.Dot(head.Forward, person.Forward), 0.8f, 1);
    }
}
