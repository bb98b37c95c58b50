/*
 * Assembles her from a copied body, colliders, senses, sounds and cameras, and wires the
 * components to each other. Build does the work around a given mind, which is the hub: movement,
 * alert and animation hold references to it or to each other. AtHome calls Build and then sets
 * what applies only in the house. The order inside Build matters, because later steps look up
 * colliders, cameras and fields that earlier ones made. Relay prepares the body for her clips, and
 * AddLooks gives them the things and materials that they switch on.
 */
using Content.Gags;
using Gloomhall_5;

namespace Content.Teacher;

/// <summary>Dame Vorla as she walks about her house: her body, mind and voice, what she notices, and how she is filmed.</summary>
static class HerSelf
{
    /// <summary>
    /// Everything here comes after Build, because it adjusts what Build has made: grabsAfter, for
    /// one, is 1.2 there and becomes 2.4 here.
    /// </summary>
    [Template("Teacher")]
    static SceneObject AtHome()
    {
        var she = Build(new(), new());
        var mind = she.Get<NeighbourController>()!;
        // These seconds give him time to notice her. If he runs at once he gets away, even if they meet in a doorway.
        mind.gaspsFor = 1.6f;
        mind.grabsAfter = 2.4f;
        // The marker starts disabled and hangs on her body's model. It takes her capsule as its
        // upright shape, so Build must have added that collider.
        she.Add(new ShowsWhenceSheComes { Mind = mind, Mark = OutOfView(mind.bodyMesh.Object, she.Get<CapsuleCollider>()!) });
        SteamsUp.AddTo(she, mind);
        return she;
    }

    /// <summary>A mark at the edge of the screen that shows which side she is on. Off at first.</summary>
    public static OffscreenMarker OutOfView(SceneObject model, Collider body) =>
        model.Add(
            new OffscreenMarker
            {
                Enabled = false,
                Icon = Screens.HudStickers.Bun,
                Arrow = Round.Tip,
                Color = Tone.Tomato.Face,
                IconColor = Color.White,
                Upright = body,
            }
        );

    /// <summary>Builds her with the given mind, because the bot in an online match has a different one.</summary>
    public static SceneObject Build(NeighbourController mind, AlertComponent alert)
    {
        // She is inactive while she is put together, and is returned like that, so whoever uses
        // her has to switch her on.
        var she = new SceneObject("Neighbor")
        {
            Tag = Constant.TAG.ENEMY,
            Layer = Layers.Number(Constant.LAYER.TEACHER),
            Active = false,
        };
        // The centre is half the height, so the capsule stands on her origin: from 0 at her feet
        // to 1.7.
        she.Add(
            new CapsuleCollider
            {
                Center = new(0, 0.85f, 0),
                Radius = 0.26f,
                Height = 1.7f,
            }
        );
        she.Add(new Body { IsFixed = true });
        // She takes a second to get going, so a quick player has time to reach the next door.
        var agent = she.Add(new Agent { StoppingDistance = 0.2f, Acceleration = 3 });

        // Her voice must be the first child, because speech looks for it there.
        var mouth = she.Part("Voice", new(0, 1.6f, 0)).Add<AudioSource>();
        var speech = she.Add(new Speech { Source = mouth });
        var body = Copy("People/Vorla").Under(she);
        People.HerSkeleton.Under(body);
        var animator = body.Get<Animator>()!;
        var cameras = Cameras(she, body);

        var route = new WayPointMovement { body = body, SecondaryCamera = cameras.Object };
        var front = new EnemyAnimationController
        {
            animator = animator,
            Neighbor = route,
            Obj = body,
        };
        var events = Relay(body, she);
        var sight = Sight(she);
        alert.lineOfSight = sight;
        alert.chaseSound = Chase(she);
        alert.detectionSound = Sting(she);
        mind.EnemyAnimator = animator;
        mind.animationController = front;
        mind.myBodyForRotation = body.Add(new RotateHumanBodyToLook { Enabled = false });
        mind.intellegentSecondaryCam = cameras;
        // The children are taken by number, in the order in which Cameras makes them: 0 is the
        // small view, 1 the full screen. Another part added to the rig before them would shift
        // both.
        mind.secondaryCamera = cameras.Object.Child(0);
        mind.cameraForFullScreenReaction = cameras.Object.Child(1);
        mind.bodyMesh = body.Get<SkinnedModel>()!;
        mind.face = body.Child("FaceFront")!;
        mind.alert = alert;
        mind.NavAgent = agent;
        mind.wayPointMovement = route;
        mind.enemyAnimationEvents = events;
        mind.lipSyncReference = speech;
        mind.throwItemsList = body.Child("RightHand")!.Add(new ThrowableItems { items = Missiles.InHerHand() });
        // The value for anybody who calls Build directly and doesn't set another.
        mind.grabsAfter = 1.2f;
        mind.eggSplat = Template("Teacher/Egg");
        mind.cameraAngleOnChase = new(14, 180, 0);
        mind.cameraPositionOnChase = new(0, 1.75f, -2.3f);
        mind.fieldOfViewOnChase = 50;
        mind.dialogueOnCatchPlayer = Clips("vorla_catch_1", "vorla_catch_2", "vorla_catch_3");
        mind.dialoguesOnPlayerEscape = Clips("vorla_escape_1", "vorla_escape_2", "vorla_escape_3", "vorla_escape_4");
        // Mind, route, alert and sight refer to each other in a circle, so the last links can be
        // set only once all of them exist.
        route.neighborController = mind;
        alert.NController = mind;
        sight.alertComponent = alert;
        // They are added only now, with their links in place, so that whatever they do on being
        // added finds its partners and not null.
        foreach (var part in new Component[] { mind, route, front, alert })
            she.Add(part);
        Dress(she);
        mind.throwFilm = she.Part("Throw film").Add<ThrowFilm>();
        mind.throwFilm.lens = Viewfinder.Make(mind.throwFilm.Object);
        mind.throwFilm.lens.isForPunchlines = false;
        mind.throwFilm.lens.Get<Camera>()!.LayerMask = WithoutThePlayer;
        // These two colliders are the ones that Relay put on her head and torso through Hit, so
        // Relay has to run first. The film gets the same spheres that thrown things are tested
        // against.
        mind.throwFilm.head = body.Child("Head")!.Get<SphereCollider>()!;
        mind.throwFilm.torso = body.Child("Torso")!.Get<SphereCollider>()!;
        // Attention reads mind.lipSyncReference, so it must come after that is set. It gets the
        // same eyes as her sight.
        Attention(she, mind, sight.pointForRaycast);
        events.cameraForLevelFail = FailCameras(she);
        return she;
    }

    static void Dress(SceneObject she)
    {
        var (cloth, usual) = (People.Vorla.Dyes.Cloth, People.Vorla.UsualClothes);
        // The usual clothes come first, at index 0, and the costumes follow in their own order.
        // HerWardrobe below gets the same cloth and the same usual picture, so keep the two in
        // agreement.
        she.Add(
            new RandomCostumeSelector
            {
                dameVorlaJockey = cloth,
                costumeVariations = [usual, .. People.Vorla.Costumes.Select(costume => costume.Cloth.Picture)],
            }
        );
        she.Add(new HerWardrobe { cloth = cloth, usual = usual });
    }

    /// <summary>The objects on her bones, in the order of <see cref="CustomBodyParts"/>.</summary>
    static readonly string[] Bones =
    [
        "LeftHand",
        "RightHand",
        "FaceFront",
        "Head",
        "FootRight",
        "FootLeft",
        "Torso",
        "Spine",
        "SpineMiddle",
    ];

    // -- how she is filmed

    /// <summary>The rig turns about her. It holds two cameras: one for the small view of her, and one for the whole screen.</summary>
    static SecondaryCam Cameras(SceneObject she, SceneObject body)
    {
        var rig = she.Part("Secondary camera");
        // The view is x, y, width and height as shares of the screen. 0.797 + 0.184 = 0.981, so
        // the small picture ends just short of the right edge.
        var small = Camera("2ndaryCamera (1)", new(0.797f, 0.028f, 0.184f, 0.228f), order: 2);
        var large = Camera("CameraForFullScreenCinematics", new(0, 0, 1, 1), order: 1);
        small.Get<Camera>()!.LayerMask = ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER);
        // The full-screen camera stays off until it is needed; left on, it would cover the whole
        // screen from the start.
        large.Active = false;
        large.Get<Camera>()!.LayerMask = WithoutThePlayer;
        large.Add<Viewfinder>();
        small.Add(new SmallView { she = she, finder = small.Add(new Viewfinder { isForPunchlines = false, shunsGlass = true }) });
        return rig.Add(
            new SecondaryCam
            {
                cam = small.Get<Camera>()!,
                cameraForFullScreen = large,
                RaycastPos = body.Child("Torso")!,
                layerContainingObjects = Layers.Mask(Constant.LAYER.ENVIRONMENT),
                CameraPositions = [Around(0), Around(70), Around(140), Around(220), Around(290)],
            }
        );

        SceneObject Camera(string name, Vector4 view, int order)
        {
            var camera = rig.Part(name, new(0, 1.6f, -2.2f));
            camera.LocalAngles = new(10, 0, 0);
            camera.Add(
                new Camera
                {
                    FieldOfView = 43.5f,
                    Viewport = view,
                    Order = order,
                    Far = 25,
                    Subject = body.Child("Torso"),
                    HiddenBy = Layers.Mask(Constant.LAYER.ENVIRONMENT),
                }
            );
            return camera;
        }

        // A point 1.7 up and 1.7 away, turned about her: 0 is straight in front, and at 140 z is
        // 1.7 × cos 140° ≈ -1.3, behind her. The points hang on her and not on the rig, so they
        // stay put when the rig turns, and don't disturb the numbers of its children.
        SceneObject Around(float yaw) => she.Part("View " + yaw, Vector3.Transform(new(0, 1.7f, 1.7f), Turn.Yaw(yaw)));
    }

    /// <summary>
    /// All layers but the player's two. The catch films show a copy of the child, so the player's
    /// own body has to stay out of the picture.
    /// </summary>
    static int WithoutThePlayer => ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER, Constant.LAYER.PLAYERNOTVISIBLELAYER);

    /// <summary>One camera for each child that she can catch.</summary>
    public static SceneObject[] FailCameras(SceneObject she) => [FailCamera(she, "Jory"), FailCamera(she, "Welna")];

    /// <summary>The camera for the films after she has caught a child. It leaves room for the card that offers him a way out.</summary>
    static SceneObject FailCamera(SceneObject she, string who)
    {
        var camera = she.Part("Caught camera", new(0.1f, 1.35f, 1.95f)).Hidden();
        camera.Add(new Camera { Order = 5, LayerMask = WithoutThePlayer });
        var finder = camera.Add(new Viewfinder { isForPunchlines = false });
        // Films and remarks are both made from Catches.All in the same order, so the same index
        // fits both. The films are built here and not at the moment of the catch.
        camera.Add(new CatchFilms { films = [.. Catches.All.Select(Film)], remarks = [.. Catches.All.Select(each => each.Remark)] });
        return camera;

        // Each film gets its own hidden copy of the child. She is the actor, so the film plays on
        // her, and its object hangs on her to stay where she is.
        Punchline Film((Func<SceneObject, string, Reel> Of, string Remark) each)
        {
            var film = each.Of(Copy($"People/{who}").Hidden(), who).Build("Catch", handsBack: false);
            film.actor = she;
            film.camera = finder;
            she.With(film.Object);
            return film;
        }
    }

    // -- what she notices

    static LineOfSight Sight(SceneObject she)
    {
        var eyes = she.Part("Eyes", new(0, 1.6f, 0.1f));
        var volume = she.Part("Sight", new(0, 1, 0));
        volume.Layer = Layers.IgnoresRays;
        // The box starts 0.1 in front of her and ends at 14.1, since 7.1 ± 7. It is 2.7 wide to
        // either side and reaches from 0.3 below her feet to 2.3 above them, which stays below the
        // next floor at 3.2.
        volume.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, 0, 7.1f),
                Size = new(5.4f, 2.6f, 14),
            }
        );
        // The mask holds the player and also what can hide him. Without walls and doors in it, a
        // ray would go through them to the player.
        return volume.Add(
            new LineOfSight
            {
                pointForRaycast = eyes,
                layerContainingObjects = Layers.Mask("Default", Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR, Constant.LAYER.PLAYER),
            }
        );
    }

    static void Attention(SceneObject she, NeighbourController mind, SceneObject eyes)
    {
        var volume = she.Part("Attention", new(0, 0.8f, 0));
        volume.Layer = Layers.IgnoresRays;
        // Unlike the box of her sight, this sphere also covers what is beside and behind her, up
        // to 4 away.
        volume.Add(new SphereCollider { IsTrigger = true, Radius = 4 });
        volume.Add(
            new EnemyObservence
            {
                neighbourController = mind,
                pointForRaycast = eyes,
                lipSyncReference = mind.lipSyncReference,
            }
        );
    }

    static AudioSource Chase(SceneObject she) =>
        she.Part("Chase")
            .Add(
                new AudioSource
                {
                    Clip = Clip("heartbeat"),
                    Loop = true,
                    Volume = 1,
                }
            );

    static SceneObject Sting(SceneObject she)
    {
        // Showing this object is what plays the sound, because the source plays on waking. The
        // mark hangs under it, so it comes and goes with the sound.
        var sting = she.Part("Sting", new(0, 1.6f, 0)).Hidden();
        sting.Add(new AudioSource { Clip = Clip("sting_seen"), PlaysOnWake = true });
        sting.Add(new DisableAfterTime { disableTime = 2 }); // so that it can be heard the next time, too
        var mark = School.Effects.Marker("Alert", School.SchoolPictures.Alert, 110).Under(sting);
        mark.LocalPosition = new(0, 0.85f, 0);
        return sting;
    }

    // -- what her clips call

    internal static AnimationEvents Relay(SceneObject body, SceneObject she)
    {
        // The right hand serves twice: it sets off pranks, and it is where her clips put the
        // things that she holds.
        var hand = body.Child("RightHand")!;
        Touch(hand, 0.07f);
        Touch(body.Child("DameVorlaPelvis")!, 0.2f);
        Hit(body.Child("Torso")!, Constant.TAG.BODY, 0.3f);
        Hit(body.Child("Head")!, Constant.TAG.FACE, 0.2f);
        AddHeels(body);
        AddNoises(body);
        return body.Add<AnimationEvents>(e =>
        {
            e.neighbor = she;
            // The index in Bones becomes the enum value, so "Head", fourth in the list, is
            // (CustomBodyParts)3. Worn goes the other way, from enum to name. A new bone must have
            // the same position in both.
            e.bodyParts =
            [
                .. Bones.Select(
                    (bone, part) => new BodyPartEntity { bodyPartIdentity = (CustomBodyParts)part, bodyPartTransform = body.Child(bone) }
                ),
            ];
            e.face = body.Child("Face")!.Get<Model>();
            e.body = body.Get<Model>();
            e.l_eye = body.Child("LeftEye")!.Get<Model>();
            e.r_eye = body.Child("RightEye")!.Get<Model>();
            e.itemPosForRightHand = hand;
            e.itemPosForLeftHand = body.Child("LeftHand");
            e.itemsForThrowingWhileSearching = Missiles.OutOfADrawer();
            e.scream = Clip("vorla_scream_long");
            e.clipOnGetup = Clip("vorla_alert");
            e.explosionAudio = Clip("vorla_pain");
            e.beesBittenClip = Clip("vorla_pain");
            // Must come last, because the dirty materials are made from e.face and e.body.
            AddLooks(e, body);
        });
    }

    static void AddNoises(SceneObject body)
    {
        // Foley and SituationSounds share this source, which is separate from the one for her
        // speech.
        var noises = body.Part("Sounds", new(0, 1.5f, 0)).Add<AudioSource>();
        body.Add(new Foley { source = noises });
        body.Add(
            new SituationSounds
            {
                mAudioSource = noises,
                pinReaction = Clip("vorla_pin"),
                shoutBeforeLeave = Clip("vorla_shout_leave"),
                shoutInFear = Clip("vorla_fear_1"),
                shoutInFear2 = Clip("vorla_fear_2"),
                snoring = Clip("vorla_snore"),
                dameVorlaScreem = Clip("vorla_scream"),
                angerDialogue = Clip("vorla_anger"),
                screamSound = Clip("vorla_scream_long"),
                animalTrap = Clip("vorla_bear_trap"),
                animalTrapAfter = Clip("vorla_bear_trap_after"),
                mouseTrap = Clip("vorla_mouse_trap"),
                mouseTrapAfter = Clip("vorla_mouse_trap_after"),
            }
        );
    }

    /// <summary>Things that stick to her for a while, and the faces that her clips put on.</summary>
    static void AddLooks(AnimationEvents e, SceneObject body)
    {
        e.steamFromEars = Worn("SmokeFromEars");
        e.cakeSplattersOnFace = Worn("CakeOnFace");
        e.cakeOnBody = Worn("CakeOnBody");
        e.GlassInHand = Worn("GlassInHand", seconds: 2.6f);
        // Null means no timer, so the jacket stays until something else takes it off.
        e.myJacket = Worn("Jacket", seconds: null);
        e.cakeOnFace_Material = new("Cake on her face");

        // Must be set before the calls of Dyed below, because each of them starts from this
        // material.
        e.normalEyes_Material = body.Child("Face")!.Get<Model>()!.Material;
        e.redEyes_Material = Dyed("Red eyes", "ff7a6a");
        e.greenEyes_Material = Dyed("Green eyes", "a5e86a");
        e.rashOnFace_Material = Dyed("Rash", "ff9c8c");
        e.tannicFace_Material = Dyed("Far too much tan", "c8763a");
        (e.faceBomb_Material, e.bodyBombMaterial) = Dirty("Soot", Clinging.Dust, "b9becb", 0.64f);
        (e.choclateFaceMaterial, e.choclateBodyMaterial) = Dirty("Chocolate", Clinging.Splashes, "7a4a2c", 0.6f);

        // Her eyes turn normal again when the steam disappears, so that they can't stay red forever.
        e.steamFromEars.Get<DisableAfterTime>()!.eventOnDisable = new(Call.To(e, a => a.MakeNormalEyes()));

        // Copies a thing, hangs it on the bone that its own EnemyHandObject names, and leaves it
        // switched off for her clips to show. A value for seconds adds a timer that takes it off
        // again. The steam must keep its timer, because AddLooks hooks the return of normal eyes
        // onto it.
        SceneObject Worn(string name, float? seconds = 7)
        {
            var thing = Copy("EnemyHandsItems/" + name);
            var place = thing.Get<EnemyHandObject>()!;
            thing.Under(body.Child(Bones[(int)place.bodyPartToAttachWith])!);
            place.Initialize();
            if (seconds != null)
                thing.Add(new DisableAfterTime { disableTime = seconds.Value });
            thing.Active = false;
            return thing;
        }

        (Material Face, Material Body) Dirty(string name, Clinging kind, Color color, float share)
        {
            // Her face gets four fifths of the body's share: soot covers 0.64 of the body and 0.64
            // × 0.8 = 0.512 of the face.
            return (On(e.face!, share * 0.8f), On(e.body!, share));

            Material On(Model part, float covers)
            {
                var own = part.MaterialAt(0)!.Own();
                own.Name = name;
                own.Dirt = new()
                {
                    Kind = kind,
                    Color = color,
                    Share = covers,
                };
                return own;
            }
        }

        Material Dyed(string name, Color tint)
        {
            var dyed = e.normalEyes_Material!.Own();
            dyed.Name = name;
            dyed.Tint = tint;
            return dyed;
        }
    }

    /// <summary>
    /// The steps have their own source, placed in space, so they can be heard coming from where she
    /// is.
    /// </summary>
    public static void AddHeels(SceneObject body) =>
        body.Add(
            new Heels
            {
                source = body.Part("Heels").Add(new AudioSource { InSpace = true, NearDistance = 1.5f }),
                usualStep = Clip("vorla_step_wood"),
                stepSounds = StepSounds.Under("vorla_step_"),
            }
        );

    /// <summary>Makes a part of her body set off the triggers of pranks.</summary>
    static void Touch(SceneObject part, float radius)
    {
        part.Layer = Layers.IgnoresRays;
        part.Add(new SphereCollider { IsTrigger = true, Radius = radius });
    }

    /// <summary>Makes a part of her body a target for thrown things.</summary>
    static void Hit(SceneObject part, string tag, float radius)
    {
        // The tag tells a hit on the face from one on the body. Touch follows, so head and torso
        // are also triggers like her hand, and can set off pranks too.
        part.Tag = tag;
        Touch(part, radius);
    }
}
