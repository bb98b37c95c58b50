/*
 * Puts together the seated Dame Vorla of the teaser: a copy of her with a larger head, her
 * animator's rules, and the objects that her reactions show, hide or move. Build creates the
 * TeaserAnimationController, the TeaserAnimationEvents and the Stagehand, and the Add methods then
 * fill in the fields of the last two. Their order matters, because some read what others have
 * stored: AddEffects needs the hands from AddHands, and AddWear needs the stains from AddStains.
 * Much of what is built starts out hidden and waits for a reaction.
 */
using Content.HouseParts;
using Content.People;
using Content.Pictures;
using static Content.Teaser.Stagecraft;
using static TeaserModeAnimations;

namespace Content.Teaser;

/// <summary>Dame Vorla in her chair, with everything that can appear on her. Positions are relative to her:
/// +x is her right, which the player sees on the left, and +z is towards him.</summary>
static partial class SeatedVorla
{
    /// <summary>Her head is larger here than in the house, because the player is mostly watching her face.</summary>
    const float HeadScale = 1.42f;

    /// <summary>
    /// A Biped of its own, made from the same measures, so that the larger head doesn't alter
    /// Vorla.Bones.
    /// </summary>
    static readonly Biped bones = new(Vorla.Bones.Measures, Vorla.Skirt) { HeadScale = HeadScale };

    public static SceneObject Build(TeaserModeUIController teaser, Cameraman cameraman)
    {
        var her = Copy("People/Vorla", On(0, 0, 0, 180));
        // Replaced before the methods below hang anything on her bones.
        her.Get<Figure>()!.Skeleton = bones;
        var animator = her.Get<Animator>()!;
        // Rules refers to clips by name, and Cast.Moves.Clip is passed along to find them.
        animator.Rules = AnimatorRules.Read("Teased", Rules(), Cast.Moves.Clip);
        var voice = her.Part("Voice");
        // Reads from the inside out: the AudioSource is added first, then the Speech that uses it,
        // then the player that uses the Speech.
        voice.Add(new TeaserDialoguePlayer { speech = voice.Add(new Speech { Source = voice.Add<AudioSource>() }) });

        // Has to exist before the events, which keep a reference to it.
        var reactions = her.Add(Reactions(teaser, animator));
        var events = her.Add(new TeaserAnimationEvents { teacherAnimator = animator, teaserAnimationController = reactions });
        var stagehand = her.Add(new Stagehand { cameraman = cameraman });
        AddZones(her);
        AddSounds(events);
        // Comes before AddWear, which copies these stains into its list of mess. Whatever is put
        // into stagehand.stains after that would be missing from the list.
        AddStains(events, stagehand);
        AddHands(events);
        AddEffects(events, stagehand);
        Encores.Add(events, stagehand);
        AddChairs(events, stagehand);
        AddMarks(stagehand);
        AddWear(events, stagehand);
        stagehand.passing.Add(HerSkeleton.Under(her));
        return her;
    }

    /// <summary>Each state plays the clip with the same name.
    /// All but the doze in the revolving chair play to their end, and then go straight to the resting state that follows.</summary>
    static string Rules()
    {
        // The name of the enum value ties everything together: PunchOnFace becomes the state
        // PunchOnFace, chosen by its number and playing tz_PunchOnFace. A new value therefore
        // needs a clip called tz_ and its name.
        var states = Enum.GetValues<TeaserModeAnimations>()
            .Select(state =>
                $"State={(int)state} {state} = tz_{state}, 1, .07" + (state == RevolvingChairReaction ? "" : Ends($"tz_{state}"))
            );
        // The raw string loses its indentation, so the joined states line up with the lines around
        // them. RotateLeft, RotateRight and Dizzy have no ending here, but Stand has one. The last
        // line has no condition and serves when she is neither ruffled (Wear=1) nor battered
        // (Wear=2).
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

        // The length is read from the clip, so the rule follows when a clip is made longer or
        // shorter. It is formatted invariantly because a culture that writes 1.2 as 1,2 would put
        // a comma into a line where commas separate the values.
        static string Ends(string clip) => FormattableString.Invariant($" | 0 @ResetAnimatorState | {Cast.Moves.Clip(clip).Length}");
    }

    // csharpier-ignore
    static TeaserAnimationController Reactions(TeaserModeUIController teaser, Animator animator)
    {
        // Reactions that are the same wherever the prop lands. They are spread into both lists
        // below at indexes 4 to 14, so that the face list and the body list stay parallel: an egg
        // is at 2 in both, and the slingshot at 15. Keep the order, and add to both lists at the
        // same place.
        TeaserModeAnimations[] placed =
        [
            BombReaction, DefibrillatorReaction, CockroachReaction, IceBucketReaction, Dance3, Dance1, Dance2, RatReaction, FacePaintReaction,
            GiftBoxRection, HoneyBeeReaction,
        ];
        // PunchOnFace has two meanings in this initializer: inside faceAnimations it is the enum
        // value, imported by the using static above, and further down it is the controller's field
        // for a sound.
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
        // A source apart from the one in the Voice part, so that noises and speech don't have to
        // share one.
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
        // This and the next are spoken lines, fetched with Line, whereas the sounds above are
        // clips.
        events.hangYouByTail = Line("tail");
        events.DisgustingSound = Line("yuck");
    }

    // -- where she can be hit

    static void AddZones(SceneObject her)
    {
        // The offset moves the mount on the bone, and the last argument moves the capsule within
        // it, so the two add up. For the face that gives 0.14 + 0.17 = 0.31 above the head bone,
        // and 0.02 - 0.02 = 0 in depth.
        Zone(Constant.TAG.FACE, Bone.Head, new(0, 0.14f, 0.02f), 0.23f, 0.9f, new(0, 0.17f, -0.02f));
        Zone(Constant.TAG.BODY, Bone.Spine, default, 0.22f, 0.62f, new(0, 0.06f, -0.06f));
        // Her lap counts as body too, so two zones carry the same tag.
        Zone(Constant.TAG.BODY, Bone.Hips, new(0, -0.1f, 0.2f), 0.2f, 0.4f, default);
        Zone(Constant.TAG.LEFTLEG, Bone.LeftShin, default, 0.15f, 0.62f, new(-0.06f, -0.25f, 0.04f));
        Zone(Constant.TAG.RIGHTLEG, Bone.RightShin, default, 0.15f, 0.62f, new(0.06f, -0.25f, 0.04f));
        // Left and right are the player's here, as with the palms in AddBlows: side 1 is +x, which
        // is her right and the left of the picture. The leg zones above go by her own left and
        // right.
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

        // This zone is behind her, so that it catches only what misses her.
        void Air(string tag, float side)
        {
            // Each box is 3 wide and centred 1.5 from the middle, so one covers x 0 to 3 and the
            // other -3 to 0, and they meet without a gap or an overlap. In height they reach from
            // 0 to 3.2.
            var air = her.Part(tag, new(side * 1.5f, 1.6f, -0.55f));
            air.Tag = tag;
            air.Add(new BoxCollider { IsTrigger = true, Size = new(3, 3.2f, 0.02f) });
        }
    }

    // -- what stays on her

    static void AddStains(TeaserAnimationEvents events, Stagehand stagehand)
    {
        var her = events.Object;
        // Hides the field of the same name, which is an offset for effects. Her model must have a
        // child called Face, or the next line fails.
        var face = her.Child("Face")!;
        face.Tag = PaintTexturesOnFace.Face;
        events.face = face.Get<Model>()!;
        events.Body = her.Get<Model>()!;
        // The normal materials are kept beside the sooty ones, so that her looks can be put back
        // after the bomb.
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
        // The three calls of Spots use the same five places in the same order, so index 0 is the
        // same spot on her chest for eggs, cakes and berries. Each call makes mounts of its own,
        // and eggs and cakes are hidden as whole spots.
        events.eggsOnBody = Spots(onBody, spot => spot.With(Prop(Stains.EggOnBody)).Hidden());
        events.cakesOnBody = Spots(onBody, spot => spot.With(Prop(Stains.CakeOnBody, (0, 0, 0.015), 1.15)).Hidden());
        // Unlike the eggs, the spots themselves stay shown and the berries in them are hidden one
        // by one.
        events.berrysOnBody = Spots(onBody, spot => Berries(spot, Stains.BurstBerries, 1.7));
        // Index 0 is side 1, her right lens, and index 1 her left. The size follows HeadScale, so
        // the stains keep up with her glasses if that changes.
        events.berrysOnFace =
        [
            .. new[] { 1, -1 }.Select(side =>
                Berries(Cast.Mount(her, "Lens", Bone.Head, Stains.EyeSpot(side)).Part("Stain"), Stains.BerryPatches(side), HeadScale)
            ),
        ];

        // Tags and drawings are paired by position, and Zip stops at the shorter list: a tag added
        // to Drops without a drawing here would be left out silently.
        foreach (
            var (tag, drops) in PaintTexturesOnFace.Drops.Zip(
                (Action<MeshBuilder>[])[Stains.WetCheeks, HeadwearLooks.ClownNose, Stains.PaintDrops]
            )
        )
        {
            // The object itself is shown and just its Model is switched off, so it appears when
            // Enabled is set, not through Shown.
            var wet = Worn(her, drops).Shown();
            wet.Tag = tag;
            wet.Get<Model>()!.Enabled = false;
        }
        // Those with Bone.Hair move with her bun. PlaneOnBun is here and not among the passing
        // things because it stays after its flight has ended.
        stagehand.stains =
        [
            Worn(her, Stains.ChalkOnFace),
            Worn(her, HeadwearLooks.WinterHat, Bone.Hair),
            Worn(her, HeadwearLooks.Frizz),
            Worn(her, Stains.Stings),
            Worn(her, Stains.ChalkOnBody, Bone.Chest),
            Worn(her, HeadwearLooks.PlaneInBun, Bone.Hair),
            Worn(her, HeadwearLooks.PlaneOnBun, Bone.Hair),
            Worn(her, Stains.FriedYolk),
        ];

        // Makes a fresh mount for each place and lets fill put something into its Stain part.
        // Stains on the hips are tipped by 72 degrees, because her lap is nearly level while her
        // chest is upright.
        SceneObject[] Spots((Bone Bone, Vector3 At)[] places, Func<SceneObject, SceneObject> fill) =>
            [
                .. places.Select(place =>
                    fill(Cast.Mount(her, "Spot", place.Bone, place.At).Part("Stain").Tipped(place.Bone == Bone.Hips ? -72 : 0))
                ),
            ];

        // Each mesh becomes an object of its own, named after it, so that berries can appear
        // singly.
        static SceneObject Berries(SceneObject spot, Mesh[] berries, double size) =>
            spot.With([.. berries.Select(berry => Thing(berry, berry.Name, default, size).Hidden())]);
    }

    static void AddWear(TeaserAnimationEvents events, Stagehand stagehand)
    {
        var her = events.Object;
        // Goes down to the single berries, since they are what is hidden and shown. The list of
        // mess takes eggs and cakes as whole spots for the same reason.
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
        // Named for the hive, but it is simply her right hand's holder, and AddPranks puts the
        // burger there as well.
        events.BeeHiveParent = Holder("RightHand");
        events.LeftHand = Holder("LeftHand");
        events.BoxCoverTransformInLeftHand = events.LeftHand.Part("Lid", new(-0.04f, 0.08f, 0.06f)).Tipped(50, 20);
        // Belongs to her root and not to a hand, so the present stays on her knees while her hands
        // move. The marks RightOfBox and LeftOfBox in AddMarks are placed around it.
        events.GiftBoxParent = her.Part("On her knees", new(0, 0.68f, 0.44f));
        // These five are templates and aren't attached to her here.
        events.MirrorObject = Held("Mirror");
        events.GiftBoxObject = Held("Present");
        events.HoneyBeeObject = Held("Hive");
        events.RightHandObject = Held("Cup");
        events.LeftHandObject = Held("Biscuit");

        // Her model must have a child with this name. The holder keeps upright by itself,
        // whichever way the hand turns.
        SceneObject Holder(string hand) => her.Child(hand)!.Part("Holds").With(new StaysUpright());

        static SceneObject Held(string name) => Template("Teaser/Held/" + name);
    }

    /// <summary>Where she can put her hands.</summary>
    static void AddMarks(Stagehand stagehand)
    {
        var her = stagehand.Object;
        // The marks on bones move along with her, while the last two hang from her root, as the
        // present does: they are 0.16 above GiftBoxParent and 0.17 to either side. Right is +x,
        // her own right.
        stagehand.marks =
        [
            Cast.Mount(her, "RightCheek", Bone.Head, new(0.115f, 0.04f, 0.07f)),
            Cast.Mount(her, "LeftCheek", Bone.Head, new(-0.115f, 0.04f, 0.07f)),
            Cast.Mount(her, "Temple", Bone.Head, new(0.15f, 0.15f, 0.13f)),
            Cast.Mount(her, "Mouth", Bone.Head, new(0, 0.02f, 0.25f)),
            Cast.Mount(her, "Bite", Bone.Head, new(0.03f, -0.04f, 0.2f)),
            Cast.Mount(her, "BesideMouth", Bone.Head, new(0.115f, -0.12f, 0.22f)),
            Cast.Mount(her, "Breakfast", Bone.Head, new(0.255f, 0.28f, 0.19f)),
            Cast.Mount(her, "Mouthful", Bone.Head, new(0.265f, -0.02f, 0.22f)),
            Cast.Mount(her, "Bun", Bone.Head, new(0.2f, 0.36f, 0.12f)),
            Cast.Mount(her, "Drawing", Bone.Chest, new(0.04f, -0.09f, 0.31f)),
            Cast.Mount(her, "RightOfSlate", Bone.Chest, new(0.265f, -0.08f, 0.36f)),
            Cast.Mount(her, "LeftOfSlate", Bone.Chest, new(-0.265f, -0.08f, 0.36f)),
            Cast.Mount(her, "RightOfNews", Bone.Chest, new(0.255f, 0.08f, 0.235f)),
            Cast.Mount(her, "LeftOfNews", Bone.Chest, new(-0.255f, 0.08f, 0.235f)),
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

    // -- her own chair, and the one that takes its place

    static void AddChairs(TeaserAnimationEvents events, Stagehand stagehand)
    {
        // How far the seat of the revolving chair is above the chair's origin. The chair hangs
        // from her hips, so it is lowered by this much to bring the seat up against her.
        const float Seat = 0.572f;
        var her = events.Object;
        var armchair = Thing(Seats.Armchair("Wing chair", Palette.Mustard, Palette.Mustard).Mesh, "Wing chair", (0, 0, -0.14));
        armchair.LocalScale = new(1.12f, 1, 1);
        // The chair isn't shiny, because shine would take too long to draw on something that covers so much of the picture.
        armchair.Get<Model>()!.Material = Surfaces.Carpet;
        her.With(armchair);
        // The dot in the scripts is the armchair itself. The clips that move it repeat its depth
        // of -.14, so a change to its position above has to be made in them too, or the chair
        // would jump. It leaves towards -x, the right of the picture, and comes back from the same
        // side.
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
        // Rolls in from x 2.6, her right, the side opposite to the one where the armchair leaves.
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
        // The seat and the screw are in a group of their own, because the script below moves that
        // group and leaves the rest of the chair alone.
        events.chairForRotation = Group(
                "Screwed chair",
                (0, -Seat, 0),
                Group("Seat", default, Prop(PropLooks.OfficeSeat), Prop(PropLooks.Screw))
            )
            .Hidden();
        // The single key of "carries" puts the seat back to where "sinks" started from, so the
        // chair can be used again.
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
        // Added beside the Seat group and not inside it, so the foot doesn't go down with the
        // seat.
        events.chairForRotation.With(Prop(PropLooks.OfficeFoot).With(new StaysOnTheFloor()));
        // The mount carries the whole chair along with her hips. The armrests are hung on the
        // mount too, not on the chair, so they don't depend on the chair being shown.
        var hips = Cast.Mount(her, "Under her", Bone.Hips).With(events.chairForRotation);
        her.Add(
            new CharacterIK
            {
                Hand_Target_R = Armrest(1),
                Hand_Target_L = Armrest(-1),
                FollowRotation = true,
            }
        );

        // A place for her hand, turned so that her palm lies flat on the armrest.
        SceneObject Armrest(int side)
        {
            // The height is counted from her hips: 0.22 above them is 0.572 + 0.22 = 0.792 above
            // the chair's origin. The side mirrors both the position and the turn.
            var rest = hips.Part("Armrest", new(side * 0.34f, 0.22f, 0.17f));
            rest.LocalAngles = new(0, 0, side * 90);
            return rest;
        }
    }
}
