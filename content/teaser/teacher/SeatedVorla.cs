using Content.Gags;
using Content.HouseParts;
using Content.People;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Teaser.Stagecraft;
using static TeaserModeAnimations;

namespace Content.Teaser;

/// <summary>She, with all that can appear on her. Places are hers: +x is her right, which the player sees on the left, and +z is towards him.</summary>
static class SeatedVorla
{
    /// <summary>All happens in her face here, so she wears it larger than about the house.</summary>
    const float HeadScale = 1.42f;

    static readonly Biped bones = new(Vorla.Bones.Measures, Vorla.Skirt) { HeadScale = HeadScale };

    public static SceneObject Build(TeaserModeUIController teaser, Cameraman cameraman)
    {
        var her = Copy("People/Vorla", On(0, 0, 0, 180));
        her.Get<Figure>()!.Skeleton = bones;
        var animator = her.Get<Animator>()!;
        animator.Rules = AnimatorRules.Read("Teased", Rules(), Cast.Moves.Clip);
        var voice = her.Part("Voice");
        voice.Add(new TeaserDialoguePlayer { speech = voice.Add(new Speech { Source = voice.Add<AudioSource>() }) });

        var reactions = her.Add(Reactions(teaser, animator));
        var events = her.Add(new TeaserAnimationEvents { teacherAnimator = animator, teaserAnimationController = reactions });
        var stagehand = her.Add(new Stagehand { cameraman = cameraman });
        AddZones(her);
        AddSounds(events);
        AddStains(events, stagehand);
        AddHands(events);
        AddEffects(events, stagehand);
        Encores.Add(events, stagehand);
        AddChairs(events, stagehand);
        AddMarks(stagehand);
        AddWear(events, stagehand);
        stagehand.patches =
        [
            Worn(her, Stains.OverLeftThigh, Bone.LeftThigh).Shown().Get<Model>()!,
            Worn(her, Stains.OverRightThigh, Bone.RightThigh).Shown().Get<Model>()!,
        ];
        return her;
    }

    /// <summary>Each state has the clip of its name. All but the doze ask for the rest that follows them right away, and play to their end.</summary>
    static string Rules()
    {
        var states = Enum.GetValues<TeaserModeAnimations>()
            .Select(state =>
                $"State={(int)state} {state} = tz_{state}, 1, .07" + (state == RevolvingChairReaction ? "" : Ends($"tz_{state}"))
            );
        return $"""
            whole State Wear
            trigger RotateLeft RotateRight Dizzy Stand
            {string.Join('\n', states)}
            on:RotateLeft RotateLeft = tz_RotateLeft
            on:RotateRight RotateRight = tz_RotateRight
            on:Dizzy Dizzy = tz_Dizzy
            on:Stand Stand = tz_Stand, 1, .07{Ends("tz_Stand")}
            Wear=2 {Stagehand.Rest}Battered = tz_rest_battered, 1, .35
            Wear=1 {Stagehand.Rest}Ruffled = tz_rest_ruffled, 1, .35
            {Stagehand.Rest} = tz_rest, 1, .35
            """;

        static string Ends(string clip) => FormattableString.Invariant($" | 0 @ResetAnimatorState | {Cast.Moves.Clip(clip).Length}");
    }

    // csharpier-ignore
    static TeaserAnimationController Reactions(TeaserModeUIController teaser, Animator animator)
    {
        TeaserModeAnimations[] placed =
        [
            BombReaction, DefibrillatorReaction, CockroachReaction, IceBucketReaction, Dance3, Dance1, Dance2, RatReaction, FacePaintReaction,
            GiftBoxRection, HoneyBeeReaction,
        ];
        return new()
        {
            teaserModeUIController = teaser,
            teacherAnimator = animator,
            faceAnimations = [PunchOnFace],
            bodyAnimations = [PunchOnBelly],
            leftLegAnimations = [LeftFootLowHit],
            rightLegAnimations = [RightFootLowHit],
            propOnFaceAnimations = [ChalkOnFace, PaperOnFace, EggOnFace, CakeOnFace, .. placed, SlingShotReactionOnFace, RevolvingChairReaction],
            propOnBodyAnimations = [ChalkOnBody, PaperOnBody, EggOnBody, CakeOnBody, .. placed, SlingShotReactionOnBody, RevolvingChairReaction],
            faceHitDialogues = Lines("face_1", "face_2", "ow"),
            slapDialogues = Lines("slap_1", "slap_2"),
            bodyHitDialogues = Lines("body_1", "oof"),
            FootSmallHitDialogues = Lines("foot_1", "ow"),
            FootHighHitDialogues = Lines("hop"),
            fallDialogues = Lines("fall_1", "fall_2"),
            standUpDialogues = Lines("up_1", "up_2"),
            DialogueOnContinuousHits = Line("enough"),
            Slap = Clip("slap"),
            PunchOnFace = Clip("bonk"),
            PunchOnBelly = Clip("teaser_punch"),
            FootHitSound = Clip("squeak_toy"),
        };
    }

    static void AddSounds(TeaserAnimationEvents events)
    {
        events.audioSource = events.Object.Part("Noises").Add<AudioSource>();
        events.BombAudioClip = Clip("explosion");
        events.CurrentAudioClip = Clip("teaser_current");
        events.VomittingAudioClip = Clip("whoosh_big");
        events.EatingAudioClip = Clip("eat");
        events.fallingSoundEffect = Clip("fall_whistle");
        events.StarsSound = Clip("dizzy");
        events.BoxOpenSound = Clip("balloon_pop");
        events.PunchSound = Clip("teaser_punch");
        events.LaughSound = Clip("kid_laugh");
        events.StompSound = Clip("teaser_stomp");
        events.hangYouByTail = Line("tail");
        events.DisgustingSound = Line("yuck");
    }

    // -- where she can be hit

    static void AddZones(SceneObject her)
    {
        Zone(Constant.TAG.FACE, Bone.Head, new(0, 0.14f, 0.02f), 0.23f, 0.9f, new(0, 0.17f, -0.02f));
        Zone(Constant.TAG.BODY, Bone.Spine, default, 0.22f, 0.62f, new(0, 0.06f, -0.06f));
        Zone(Constant.TAG.BODY, Bone.Hips, new(0, -0.1f, 0.2f), 0.2f, 0.4f, default);
        Zone(Constant.TAG.LEFTLEG, Bone.LeftShin, default, 0.15f, 0.62f, new(-0.06f, -0.25f, 0.04f));
        Zone(Constant.TAG.RIGHTLEG, Bone.RightShin, default, 0.15f, 0.62f, new(0.06f, -0.25f, 0.04f));
        Air(Constant.TAG.LEFTSLAP, 1);
        Air(Constant.TAG.RIGHTSLAP, -1);

        void Zone(string tag, Bone bone, Vector3 offset, float radius, float height, Vector3 middle)
        {
            var zone = Cast.Mount(her, tag + " mount", bone, offset).Part(tag + " zone");
            zone.Tag = tag;
            zone.Add(
                new CapsuleCollider
                {
                    Radius = radius,
                    Height = height,
                    Center = middle,
                }
            );
        }

        // Behind her, so that it catches only what misses her.
        void Air(string tag, float side)
        {
            var air = her.Part(tag, new(side * 1.5f, 1.6f, -0.55f));
            air.Tag = tag;
            air.Add(new BoxCollider { IsTrigger = true, Size = new(3, 3.2f, 0.02f) });
        }
    }

    // -- what stays on her

    static void AddStains(TeaserAnimationEvents events, Stagehand stagehand)
    {
        var her = events.Object;
        var face = her.Child("Face")!;
        face.Tag = PaintTexturesOnFace.Face;
        events.face = face.Get<Model>()!;
        events.Body = her.Get<Model>()!;
        events.FaceNormalMaterial = Cast.FaceMaterial;
        events.BodyNormalMaterial = Vorla.Dyes.Cloth;
        events.FaceBombMaterial = FacePaints.Soot;
        events.BodyBombMaterial = FacePaints.SootyClothes;
        events.brokenEggOnFace = Worn(her, Stains.EggOnFace);
        events.Cake = Worn(her, Stains.CakeOnFace);

        (Bone, Vector3)[] onBody =
        [
            (Bone.Chest, new(0.06f, 0.07f, 0.085f)),
            (Bone.Chest, new(-0.06f, 0.04f, 0.09f)),
            (Bone.Spine, new(0, -0.03f, 0.1f)),
            (Bone.Hips, new(0.08f, 0.085f, 0.27f)),
            (Bone.Hips, new(-0.09f, 0.085f, 0.29f)),
        ];
        events.eggsOnBody = Spots(onBody, spot => spot.With(Prop(Stains.EggOnBody)).Hidden());
        events.cakesOnBody = Spots(onBody, spot => spot.With(Prop(Stains.CakeOnBody, (0, 0, 0.015))).Hidden());
        events.berrysOnBody = Spots(onBody, spot => Berries(spot, Stains.BurstBerries, 1.7));
        events.berrysOnFace =
        [
            .. new[] { 1, -1 }.Select(side =>
                Berries(Cast.Mount(her, "Lens", Bone.Head, Stains.EyeSpot(side)).Part("Stain"), Stains.BerryPatches(side), 1)
            ),
        ];

        foreach (
            var (tag, drops) in PaintTexturesOnFace.Drops.Zip(
                (Action<MeshBuilder>[])[Stains.WetCheeks, Stains.ClownNose, Stains.PaintDrops]
            )
        )
        {
            var wet = Worn(her, drops).Shown();
            wet.Tag = tag;
            wet.Get<Model>()!.Enabled = false;
        }
        stagehand.stains =
        [
            Worn(her, Stains.ChalkOnFace),
            Worn(her, Stains.WinterHat, Bone.Hair),
            Worn(her, Stains.Frizz),
            Worn(her, Stains.Stings),
            Worn(her, Stains.ChalkOnBody, Bone.Chest),
            Worn(her, Stains.PlaneInBun, Bone.Hair),
        ];

        SceneObject[] Spots((Bone Bone, Vector3 At)[] places, Func<SceneObject, SceneObject> fill) =>
            [
                .. places.Select(place =>
                    fill(Cast.Mount(her, "Spot", place.Bone, place.At).Part("Stain").Tipped(place.Bone == Bone.Hips ? -72 : 0))
                ),
            ];

        static SceneObject Berries(SceneObject spot, Mesh[] berries, double size) =>
            spot.With([.. berries.Select(berry => Thing(berry, berry.Name, default, size).Hidden())]);
    }

    static void AddWear(TeaserAnimationEvents events, Stagehand stagehand)
    {
        var her = events.Object;
        var berries = events.berrysOnFace.Concat(events.berrysOnBody).SelectMany(spot => spot.Children);
        her.Add(
            new WearsDown
            {
                ruffled = [Worn(her, Stains.Plaster), Worn(her, Stains.StrayHairs, Bone.Hair)],
                battered = [Worn(her, Stains.CrackedLens, Bone.Glasses), Worn(her, Stains.ForeheadPlasters)],
                mess = [events.brokenEggOnFace, events.Cake, .. events.eggsOnBody, .. events.cakesOnBody, .. berries, .. stagehand.stains],
            }
        );
    }

    // -- her hands

    static void AddHands(TeaserAnimationEvents events)
    {
        var her = events.Object;
        events.BeeHiveParent = Holder("RightHand");
        events.LeftHand = Holder("LeftHand");
        events.BoxCoverTransformInLeftHand = events.LeftHand.Part("Lid", new(-0.04f, 0.08f, 0.06f)).Tipped(50, 20);
        events.GiftBoxParent = her.Part("On her knees", new(0, 0.68f, 0.44f));
        events.MirrorObject = Held("Mirror");
        events.GiftBoxObject = Held("Present");
        events.HoneyBeeObject = Held("Hive");
        events.RightHandObject = Held("Cup");
        events.LeftHandObject = Held("Biscuit");

        SceneObject Holder(string hand) => her.Child(hand)!.Part("Holds").Add<StaysUpright>().Object;

        static SceneObject Held(string name) => Resources.Get<SceneObject>("Teaser/Held/" + name)!;
    }

    /// <summary>Where her palms can be laid.</summary>
    static void AddMarks(Stagehand stagehand)
    {
        var her = stagehand.Object;
        stagehand.marks =
        [
            Cast.Mount(her, "RightCheek", Bone.Head, new(0.115f, 0.04f, 0.07f)),
            Cast.Mount(her, "LeftCheek", Bone.Head, new(-0.115f, 0.04f, 0.07f)),
            Cast.Mount(her, "Temple", Bone.Head, new(0.15f, 0.15f, 0.13f)),
            Cast.Mount(her, "Mouth", Bone.Head, new(0, 0.02f, 0.25f)),
            Cast.Mount(her, "Bite", Bone.Head, new(0.03f, -0.04f, 0.2f)),
            Cast.Mount(her, "Breakfast", Bone.Head, new(0.25f, 0.235f, 0.2f)),
            Cast.Mount(her, "Bun", Bone.Head, new(0.2f, 0.36f, 0.12f)),
            Cast.Mount(her, "Drawing", Bone.Chest, new(0.04f, 0.02f, 0.3f)),
            Cast.Mount(her, "RightOfSlate", Bone.Chest, new(0.27f, 0, 0.25f)),
            Cast.Mount(her, "LeftOfSlate", Bone.Chest, new(-0.27f, 0, 0.25f)),
            Cast.Mount(her, "RightOfFlower", Bone.Chest, new(0.03f, -0.05f, 0.15f)),
            Cast.Mount(her, "LeftOfFlower", Bone.Chest, new(-0.03f, -0.1f, 0.15f)),
            Cast.Mount(her, "RightBelly", Bone.Spine, new(0.06f, 0.02f, 0.12f)),
            Cast.Mount(her, "LeftBelly", Bone.Spine, new(-0.06f, -0.05f, 0.13f)),
            Cast.Mount(her, "LeftKnee", Bone.LeftShin, new(-0.1f, -0.06f, 0.06f)),
            Cast.Mount(her, "RightKnee", Bone.RightShin, new(0.1f, -0.06f, 0.06f)),
            her.Part("RightOfBox", new(0.17f, 0.84f, 0.42f)),
            her.Part("LeftOfBox", new(-0.17f, 0.84f, 0.42f)),
        ];
    }

    // -- what comes and goes with a movement

    static void AddEffects(TeaserAnimationEvents events, Stagehand stagehand)
    {
        var her = events.Object;
        Vector3 face = new(0, 0.14f, 0.16f),
            mouth = new(0, 0.035f, 0.13f),
            crown = new(0, 0.42f, -0.02f),
            belly = new(0, 0.05f, 0.16f);
        Color cream = "FFF3E2",
            yolk = "FFC21F";

        events.Burger = stagehand.Passing(
            events.BeeHiveParent,
            Group("Burger", (-0.03, 0, 0.07), Prop(PropLooks.Burger, default, 1.15), Giving(Trace.Fire, (0.12, 0.37, 0), 0.3))
        );
        // A fuse doesn't light a whole room.
        events.Burger.InChildren<Gleam>()!.Strength = 0.3f;
        events.BombEffect = stagehand.OnHead(
            "Blast",
            face,
            Giving(Trace.Blast, (0.1, 0, -0.5), 1, "8A8496"),
            Giving(Trace.Blast, (0.2, 0, -0.35), 0.8, "FFA02E")
        );
        events.Cockroaches = stagehand.OnBone("Cockroaches", Bone.Spine, default, [.. Roaches()]);
        events.puke = stagehand
            .OnHead("Puke", mouth, Giving(Trace.Dust, (0, -0.05, 0.2), 0.6, "DDF3FF").Tipped(95), Prop(PropLooks.Cockroach, default, 1.1))
            .Acting("0 Cockroach at 0 .08 .1 | .3 Cockroach at .22 .2 .7 lin | .8 Cockroach at .5 -.5 1.1 in");
        events.Stars = stagehand.OnHead("Stars", crown, Giving(Trace.Stars, default, 1.15));
        events.StarsAfterFalling = stagehand.OnHead(
            "More stars",
            crown,
            Giving(Trace.Stars, default, 1.35),
            Giving(Trace.Glints, default, 3)
        );
        events.defibrillatorEffectOnBody = stagehand.OnBone(
            "Paddles",
            Bone.Chest,
            default,
            Prop(PropLooks.WiredPaddle, On(0.13, -0.07, 0.08, 235), 1.2),
            Prop(PropLooks.WiredPaddle, On(-0.13, -0.07, 0.08, 125), 1.2)
        );
        events.electricEffectOnBody = stagehand
            .OnBone("Current", Bone.Chest, default, Prop(PropLooks.Lightning))
            .Acting("loop | 0 Lightning turn 0 0 0 | .1 Lightning turn 0 0 0 | .101 Lightning turn 0 180 8 | .2 Lightning turn 0 180 8");
        events.RatOnShoulder = stagehand
            .OnBone("Rat", Bone.Chest, new(0.22f, 0.13f, 0.05f), Prop(PropLooks.SittingRat, On(0, 0, 0, -35), 1.15))
            .Acting("0 SittingRat size .1 | .25 SittingRat size 1.15 back");
        events.PunchEffect = stagehand.OnHead("Punch", new(0, -0.1f, 0.12f), Giving(Trace.Pow, default, 0.6));
        events.HoneyBees = stagehand.OnHead(
            "Bees",
            new(0, 0.17f, 0),
            Giving(Trace.Bees, default, 1.25),
            Giving(Trace.Bees, On(0, 0.1, 0, 70), 1.5)
        );
        events.steamFromMouth = stagehand.OnHead("Breath", mouth, Giving(Trace.Steam, (-0.08, -0.02, 0.06), 0.26).Tipped(20, 60));

        stagehand.OnHead("Pow", new(0, 0.22f, -0.08f), Giving(Trace.Pow, default, 0.95));
        stagehand.OnBone("BodyPow", Bone.Spine, belly, Giving(Trace.Pow, default, 0.7));
        stagehand.OnBone("LeftPow", Bone.LeftFoot, new(0, 0.1f, 0.15f), Giving(Trace.Pow, default, 0.7));
        stagehand.OnBone("RightPow", Bone.RightFoot, new(0, 0.1f, 0.15f), Giving(Trace.Pow, default, 0.7));
        foreach (
            var (name, trace, color, size) in (ReadOnlySpan<(string, Trace, Color, double)>)
                [
                    ("Dust", Trace.Dust, PropLooks.ChalkBlue, 0.28),
                    ("Yolk", Trace.Crumbs, yolk, 0.9),
                    ("Cream", Trace.Crumbs, cream, 1.3),
                    ("Juice", Trace.Crumbs, "7A4FD8", 0.7),
                ]
        )
        {
            stagehand.OnHead(name, face, Giving(trace, default, size, color));
            stagehand.OnBone("Body" + name, Bone.Spine, belly, Giving(trace, default, size, color));
        }
        var tears = Giving(Trace.Tears, default, 1.1);
        // Her head is larger than usual here, and they would run over her glasses.
        tears.LocalScale = new(1.5f, 1, 1);
        stagehand.OnHead("Tears", new(0, 0.13f, 0.08f), tears);
        stagehand.OnHead("Sweat", new(0, 0.26f, 0.08f), Giving(Trace.Sweat, default, 1.3));
        stagehand.OnHead("EarSteam", new(0, 0.14f, 0), Giving(Trace.EarSteam, default, 1.3));
        stagehand.OnHead("Smoke", new(0, 0.45f, 0), Giving(Trace.Smoke, default, 1.3));
        stagehand.OnHead("Snores", mouth, Giving(Trace.Snores, (-0.06, 0, 0.03), 1.2));
        stagehand.OnHead("Sneeze", mouth, Giving(Trace.Dust, (0, -0.1, 0.15), 0.45, "DDF3FF").Tipped(110));
        stagehand.OnHead("Shaken", face, Giving(Trace.Dust, (0, 0, -0.15), 1.1, "8A8490"));
        stagehand
            .OnBone("Chick", Bone.Spine, belly + new Vector3(0, 0.06f, 0.05f), Prop(Levels.AirRaid.Chick, default, 0.9))
            .Acting(
                "loop .5 | 0 Chick size .01 | .2 Chick size .9 back | .5 Chick size .9 | .6 Chick turn 0 0 10 | .8 Chick turn 0 0 -10 | 1 Chick turn 0 0 10"
            );
        // It likes it up there.
        stagehand
            .OnBone(
                "BunRat",
                Bone.Hair,
                new(0, 0.25f, 0),
                Prop(PropLooks.SittingRat, default, 1.3),
                Prop(PropLooks.SleepingRat, default, 1.4)
            )
            .Acting(
                "0 SittingRat at .3 -.6 .1 | .25 SittingRat at 0 0 0 back | 0 SittingRat show 1 | 1.1 SittingRat show 1 | 1.11 SittingRat show 0"
                    + " | 0 SleepingRat show 0 | 1.1 SleepingRat show 0 | 1.11 SleepingRat show 1 | 1.1 SleepingRat size 1.4 .8 1.4 | 1.4 SleepingRat size 1.4 back"
            );
        stagehand.OnBone("Zs", Bone.Hair, new(0.24f, 0.42f, 0.05f), Giving(Trace.Sleep));
        foreach (var shape in (Action<MeshBuilder>[])[Stains.CreamLips, Stains.Skull, Stains.BucketHat, Stains.Icicles, Stains.PlaneAsBeak])
            stagehand.passing.Add(Worn(her, shape));
        stagehand.passing.Add(Worn(her, Stains.Ribs, Bone.Chest));

        // The paper plane glances off her and loops onto her nose; sneezed off, it comes round once more for her bun.
        Flight(
            "PlaneClimbing",
            "0 Plane at 0 .9 .35 | .2 Plane at .4 1.05 .6 lin | .4 Plane at .6 1.4 .5 lin | .55 Plane at .15 1.3 .45 lin"
                + " | 0 Plane turn -30 70 0 | .2 Plane turn -50 70 0 lin | .4 Plane turn -150 70 0 lin | .55 Plane turn -200 70 0 lin"
        );
        Flight(
            "PlaneReturning",
            "0 Plane at .1 1.3 .45 | .35 Plane at -.5 1.35 .6 lin | .7 Plane at -.75 1.7 .3 lin | 1.1 Plane at 0 1.95 -.1 lin | 1.3 Plane at .45 1.8 0 lin | 1.5 Plane at -.05 1.66 .05 lin"
                + " | 0 Plane turn 0 -70 0 | .35 Plane turn -20 -80 0 lin | .7 Plane turn -90 -70 0 lin | 1.1 Plane turn -180 -70 0 lin | 1.3 Plane turn -250 -70 0 lin | 1.5 Plane turn -330 -70 0 lin"
        );
        void Flight(string name, string way) =>
            stagehand.Passing(her, Group(name, default, Prop(PropLooks.Plane).Named("Plane"))).Acting(way);

        // Marked, it goes back to where it came from.
        Flight("PlaneHome", "0 Plane at .35 1.5 .5 | .3 Plane at .3 1.3 1.2 lin | 0 Plane turn 32 20 25");

        var whirl = Prop(PropLooks.Whirl);
        whirl.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 1100 });
        stagehand.Passing(her, whirl);

        // The player's own hand: it is on her in the step of the click, and then draws back.
        Blow("FaceGlove", PropLooks.GloveOnSpring, "-20 112 0", "-.3 1.3 .26", "-.2 1.33 .16", "-.5 .8 1.3");
        Blow("BodyGlove", PropLooks.GloveOnSpring, "0 118 0", "-.2 .86 .26", "-.12 .86 .16", "-.7 .7 1.3");
        Blow("LeftGlove", PropLooks.GloveOnSpring, "25 100 0", "-.34 .26 .52", "-.26 .22 .5", "-1.2 .6 .7");
        Blow("RightGlove", PropLooks.GloveOnSpring, "25 260 0", ".34 .26 .52", ".26 .22 .5", "1.2 .6 .7");
        Blow("LeftPalm", PropLooks.PalmOnStick, "-20 0 50", ".3 1.38 .22", ".1 1.38 .26", ".9 1 1");
        Blow("RightPalm", PropLooks.PalmOnStick, "20 180 50", "-.3 1.38 .22", "-.1 1.38 .26", "-.9 1 1");

        void Blow(string name, Action<MeshBuilder> hand, string turn, string first, string deepest, string gone) =>
            stagehand
                .Passing(her, Group(name, default, Prop(hand).Named("Hand")))
                .Acting(
                    $"0 Hand turn {turn} | 0 Hand at {first} | .08 Hand at {deepest} out | .2 Hand at {deepest} | .42 Hand at {gone} in"
                        + " | 0 Hand size 1 | .3 Hand size 1 | .42 Hand size 0.001"
                );
    }

    /// <summary>On her cardigan, and on her lap.</summary>
    static IEnumerable<SceneObject> Roaches() =>
        Enumerable
            .Range(0, 9)
            .Select(i =>
            {
                var roach = Prop(PropLooks.Cockroach, default, 0.85);
                roach.Add(new Scuttles { reach = i < 5 ? new(0.11f, 0.07f) : new(0.17f, 0.08f), phase = i * 2.4f });
                return i < 5
                    ? Group("Round", (0, i * 0.07 - 0.03, 0.12), roach)
                    : Group("Round", (0, -0.05, i * 0.06 - 0.06), roach).Tipped(-75);
            });

    // -- her own chair, and the one that takes its place

    static void AddChairs(TeaserAnimationEvents events, Stagehand stagehand)
    {
        const float Seat = 0.572f;
        var her = events.Object;
        var armchair = Thing(Seats.Armchair("Wing chair", Palette.Mustard, Palette.Mustard).Mesh, "Wing chair", (0, 0, -0.14));
        armchair.LocalScale = new(1.12f, 1, 1);
        // It covers much of the picture, and a sheen is dear there.
        armchair.Get<Model>()!.Material = Surfaces.Carpet;
        her.With(armchair);
        stagehand.seat = armchair.Add(
            new ClipPlayer
            {
                Clips =
                [
                    PartsClip.Read(
                        "rocks",
                        "0 . turn 0 0 0 | .12 . turn -9 0 0 out | .4 . turn 0 0 0 in | .5 . turn -2 0 0 out | .6 . turn 0 0 0 in"
                    ),
                    PartsClip.Read("leaves", "0 . at 0 0 -.14 | .5 . at -4.2 0 -.14 out"),
                    PartsClip.Read("returns", "0 . at -3 0 -.14 | .35 . at 0 0 -.14 out"),
                ],
            }
        );

        events.chair = Prop(PropLooks.OfficeChair).Hidden();
        her.With(events.chair);
        events.chair.Add(
            new MoveTween
            {
                shouldResetStartPos = true,
                ignoreTimeScale = false,
                time = 0.9f,
                StartPos = new(2.6f, 0, 0),
                EaseType = Ease.InOutSine,
            }
        );
        events.chairForRotation = Group(
                "Screwed chair",
                (0, -Seat, 0),
                Group("Seat", default, Prop(PropLooks.OfficeSeat), Prop(PropLooks.Screw))
            )
            .Hidden();
        stagehand.screw = events.chairForRotation.Add(
            new ClipPlayer
            {
                Clips =
                [
                    PartsClip.Read("carries", "0 Seat at 0 0 0"),
                    PartsClip.Read("sinks", "0 Seat at 0 0 0 | .8 Seat at 0 -1.84 0 in"),
                ],
                PlayOnStart = "carries",
            }
        );
        events.chairForRotation.With(Prop(PropLooks.OfficeFoot).Add<StaysOnTheFloor>().Object);
        var hips = Cast.Mount(her, "Under her", Bone.Hips).With(events.chairForRotation);
        her.Add(
            new CharacterIK
            {
                Hand_Target_R = Armrest(1),
                Hand_Target_L = Armrest(-1),
                FollowRotation = true,
            }
        );

        // Palm down.
        SceneObject Armrest(int side)
        {
            var rest = hips.Part("Armrest", new(side * 0.34f, 0.22f, 0.17f));
            rest.LocalAngles = new(0, 0, side * 90);
            return rest;
        }
    }
}
