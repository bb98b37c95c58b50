/*
 * Assembles her from a root object with collider and agent, a copied body model, and the
 * components that steer, animate, voice and film her. Build makes the parts in order of need: the
 * body before the cameras, triggers and animation events that look up its bones, and all of those
 * before the NeighbourController that gathers them. The links back to the controller are filled in
 * afterwards, because the objects refer to each other in a circle. Bone names and child order
 * serve as keys between the methods, so renaming or reordering objects can break a link without a
 * compile error.
 */
using Gloomhall_5;

namespace Content.Teacher;

/// <summary>Dame Vorla as she walks about her house: body, mind, voice, what she notices and how she is filmed.</summary>
static class HerSelf
{
    [Template("Teacher")]
    static SceneObject Build()
    {
        // She is returned inactive: nothing in Build switches her on.
        var she = new SceneObject("Neighbor") { Tag = Constant.TAG.ENEMY, Layer = Layers.Number(Constant.LAYER.TEACHER), Active = false };
        // Centre 0.85 and height 1.7 put the capsule's bottom at her feet, at 0, and its top at
        // 1.7.
        she.Add<CapsuleCollider>(c => (c.Center, c.Radius, c.Height) = (new(0, 0.85f, 0), 0.26f, 1.7f));
        she.Add<Body>(b => b.IsFixed = true);
        var agent = she.Add<Agent>(a => a.StoppingDistance = 0.2f);

        // Her voice is the first child: that is where speech looks for it.
        var mouth = Part(she, "Voice", new(0, 1.6f, 0)).Add<AudioSource>();
        var speech = she.Add<Speech>(s => s.Source = mouth);
        // The copy is what gets parented, tagged and fitted with components below, not the shared
        // resource.
        var body = Resources.Get<SceneObject>("People/Vorla")!.Copy();
        body.SetParent(she, keepWorldPose: false);
        var animator = body.Get<Animator>()!;
        var cameras = Cameras(she, body);

        var route = new WayPointMovement { body = body, SecondaryCamera = cameras.Object };
        var front = new EnemyAnimationController { animator = animator, Neighbor = route, Obj = body };
        var events = Relay(body, she);
        var sight = Sight(she, body);
        var alert = new AlertComponent { lineOfSight = sight, chaseSound = Chase(she), detectionSound = Sting(she) };
        // Child(0) and Child(1) of the rig are the small and the large camera, in the order in
        // which Cameras creates them. Another child put before them would hand the controller the
        // wrong object.
        var mind = new NeighbourController
        {
            EnemyAnimator = animator, animationController = front, myBodyForRotation = body.Add<RotateHumanBodyToLook>(r => r.Enabled = false),
            intellegentSecondaryCam = cameras, secondaryCamera = cameras.Object.Child(0), cameraForFullScreenReaction = cameras.Object.Child(1),
            bodyMesh = body.Get<SkinnedModel>(), face = body.Child("FaceFront"), alert = alert, NavAgent = agent, wayPointMovement = route,
            enemyAnimationEvents = events, lipSyncReference = speech, throwItemsList = body.Child("RightHand")!.Add<ThrowableItems>(t => t.items = Missiles.InHerHand()), eggSplat = Resources.Get<SceneObject>("Teacher/Egg"),
            cameraAngleOnChase = new(14, 180, 0), cameraPositionOnChase = new(0, 1.75f, -2.3f), fieldOfViewOnChase = 50,
            dialogueOnCatchPlayer = Lines("vorla_catch_1", "vorla_catch_2", "vorla_catch_3"),
            dialoguesOnPlayerEscape = Lines("vorla_escape_1", "vorla_escape_2", "vorla_escape_3", "vorla_escape_4"),
        };
        (route.neighborController, alert.NController, sight.alertComponent) = (mind, mind, alert);
        // These four are added only once the references between them are set, so code that runs on
        // adding finds its partners.
        foreach (var part in new Component[] { mind, route, front, alert }) she.Add(part);
        // This comes after the controller is filled in, because Attention reads its
        // lipSyncReference. Both of her senses share one ray origin, the "Eyes" object made in
        // Sight.
        Attention(she, mind, sight.pointForRaycast!);
        // FailCamera runs once per entry, so the list holds two separate cameras with the same
        // pose.
        events.cameraForLevelFail = [.. Enumerable.Range(0, 2).Select(_ => FailCamera(she))];
        return she;
    }

    /// <summary>The objects on her bones, in the order of <see cref="CustomBodyParts"/>.</summary>
    public static readonly string[] Bones = ["LeftHand", "RightHand", "FaceFront", "Head", "FootRight", "FootLeft", "Torso", "Spine", "SpineMiddle"];

    /// <summary>
    /// Without keeping the world pose, the offset counts from the parent: "Voice" at 1.6 sits 1.6
    /// above her root wherever she stands.
    /// </summary>
    static SceneObject Part(SceneObject parent, string name, Vector3 at = default)
    {
        var part = new SceneObject(name) { LocalPosition = at };
        part.SetParent(parent, keepWorldPose: false);
        return part;
    }

    static AudioClip Line(string name) => Resources.Get<AudioClip>("Sounds/" + name)!;
    static AudioClip[] Lines(params string[] names) => [.. names.Select(Line)];

    // -- how she is filmed

    /// <summary>The rig turns about her; the cameras hang on it, one for the small picture and one for the whole screen.</summary>
    static SecondaryCam Cameras(SceneObject she, SceneObject body)
    {
        var rig = Part(she, "Secondary camera");
        // The view reads as left, bottom or top, width and height: 0.797 + 0.184 = 0.981, which
        // leaves a narrow margin at the side. Only the large camera is switched off below.
        var small = Camera("2ndaryCamera (1)", new(0.797f, 0.028f, 0.184f, 0.228f), order: 2);
        var large = Camera("CameraForFullScreenCinematics", new(0, 0, 1, 1), order: 1);
        large.Active = false;
        return rig.Add<SecondaryCam>(s =>
        {
            (s.cam, s.cameraForFullScreen, s.RaycastPos) = (small.Get<Camera>(), large, body.Child("Torso"));
            s.layerContainingObjects = Layers.Mask(Constant.LAYER.ENVIRONMENT);
            s.CameraPositions = [Around(0), Around(70), Around(140), Around(220), Around(290)];
        });

        // This local function shares its name with the component type; between angle brackets,
        // Camera still means the component.
        SceneObject Camera(string name, Vector4 view, int order)
        {
            var camera = Part(rig, name, new(0, 1.6f, -2.2f));
            camera.LocalAngles = new(10, 0, 0);
            camera.Add<Camera>(c => (c.FieldOfView, c.Viewport, c.Order, c.Far, c.Subject, c.HiddenBy) = (43.5f, view, order, 25, body.Child("Torso"), Layers.Mask(Constant.LAYER.ENVIRONMENT)));
            return camera;
        }

        // Turning about the vertical keeps the height at 1.7 and the distance at 1.7, so the views
        // form a ring. They hang on her, not on the rig, so turning the rig does not move them.
        SceneObject Around(float yaw) => Part(she, "View " + yaw, Vector3.Transform(new(0, 1.7f, 1.7f), Turn.Yaw(yaw)));
    }

    /// <summary>Her face from just below: the last thing a caught child sees.</summary>
    static SceneObject FailCamera(SceneObject she)
    {
        var camera = Part(she, "Caught camera", new(0.1f, 1.35f, 0.95f));
        // A turn of 180 faces her, and 6 more make up for standing 0.1 to the side at a distance
        // of 0.95. The tilt of 12 raises the aim by about 0.2, to about 1.55 high.
        camera.LocalAngles = new(-12, 186, 0);
        camera.Add<Camera>(c => (c.FieldOfView, c.Order) = (48, 5));
        camera.Active = false;
        return camera;
    }

    // -- what she notices

    static LineOfSight Sight(SceneObject she, SceneObject body)
    {
        // The eyes hang on her root, not on the head bone, so her animations don't shake the ray's
        // origin.
        var eyes = Part(she, "Eyes", new(0, 1.6f, 0.1f));
        var volume = Part(she, "Sight", new(0, 1, 0));
        volume.Layer = Layers.IgnoresRays;
        // The box reaches from 0.1 to 8.5 ahead of her, 2.7 to each side, and from 0.3 below the
        // floor to 2.3 above it.
        volume.Add<BoxCollider>(b => (b.IsTrigger, b.Center, b.Size) = (true, new(0, 0, 4.3f), new(5.4f, 2.6f, 8.4f)));
        return volume.Add<LineOfSight>(s =>
        {
            s.pointForRaycast = eyes;
            // Doors and walls are in the mask beside the player, so a ray cast with it can strike
            // them before it reaches him.
            s.layerContainingObjects = Layers.Mask("Default", Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR, Constant.LAYER.PLAYER);
        });
    }

    static void Attention(SceneObject she, NeighbourController mind, SceneObject eyes)
    {
        var volume = Part(she, "Attention", new(0, 0.8f, 0));
        volume.Layer = Layers.IgnoresRays;
        // Unlike the box in Sight, this sphere surrounds her, so it also covers 4 metres behind
        // her back.
        volume.Add<SphereCollider>(s => (s.IsTrigger, s.Radius) = (true, 4));
        volume.Add<EnemyObservence>(o => (o.neighbourController, o.pointForRaycast, o.lipSyncReference) = (mind, eyes, mind.lipSyncReference));
    }

    /// <summary>
    /// The heartbeat loops, and unlike the sting it is not set here to play on waking.
    /// </summary>
    static AudioSource Chase(SceneObject she) =>
        Part(she, "Chase").Add<AudioSource>(s => (s.Clip, s.Loop, s.Volume) = (Line("heartbeat"), true, 1));

    static SceneObject Sting(SceneObject she)
    {
        var sting = Part(she, "Sting", new(0, 1.6f, 0));
        // Switched off before the source is added, so that building her doesn't sound it.
        // Activating the object is what plays the clip.
        sting.Active = false;
        sting.Add<AudioSource>(s => (s.Clip, s.PlaysOnWake) = (Line("sting_seen"), true));
        sting.Add<DisableAfterTime>(d => d.disableTime = 2); // so that it is heard the next time too
        return sting;
    }

    // -- what her clips call

    static AnimationEvents Relay(SceneObject body, SceneObject she)
    {
        var hand = body.Child("RightHand")!;
        Touch(hand, 0.07f);
        Touch(body.Child("DameVorlaPelvis")!, 0.2f);
        Hit(body.Child("Torso")!, Constant.TAG.BODY, 0.3f);
        Hit(body.Child("Head")!, Constant.TAG.FACE, 0.2f);
        body.Add<Heels>(h =>
        {
            h.source = Part(body, "Heels").Add<AudioSource>(s => (s.InSpace, s.NearDistance) = (true, 1.5f));
            (h.usualStep, h.stepSounds) = (Line("vorla_step_wood"), Footing.Sounds("vorla_step_"));
        });
        // Foley and SituationSounds share this one source, so a change to its settings affects
        // both.
        var noises = Part(body, "Sounds", new(0, 1.5f, 0)).Add<AudioSource>();
        body.Add<Foley>(f => f.source = noises);
        body.Add<SituationSounds>(s =>
        {
            s.mAudioSource = noises;
            (s.pinReaction, s.shoutBeforeLeave, s.shoutInFear, s.shoutInFear2) = (Line("vorla_pin"), Line("vorla_shout_leave"), Line("vorla_fear_1"), Line("vorla_fear_2"));
            (s.snoring, s.dameVorlaScreem, s.angerDialogue, s.screamSound) = (Line("vorla_snore"), Line("vorla_scream"), Line("vorla_anger"), Line("vorla_scream_long"));
            (s.animalTrap, s.animalTrapAfter) = (Line("vorla_bear_trap"), Line("vorla_bear_trap_after"));
            (s.mouseTrap, s.mouseTrapAfter) = (Line("vorla_mouse_trap"), Line("vorla_mouse_trap_after"));
        });
        return body.Add<AnimationEvents>(e =>
        {
            e.neighbor = she;
            // A bone's index in Bones is cast to its CustomBodyParts value, so "LeftHand" at index
            // 0 becomes value 0. Reordering either list alone pairs parts with the wrong bones.
            e.bodyParts =
            [
                .. Bones.Select((bone, part) => new BodyPartEntity { bodyPartIdentity = (CustomBodyParts)part, bodyPartTransform = body.Child(bone) }),
            ];
            (e.face, e.body) = (body.Child("Face")!.Get<Model>(), body.Get<Model>());
            (e.l_eye, e.r_eye) = (body.Child("LeftEye")!.Get<Model>(), body.Child("RightEye")!.Get<Model>());
            (e.itemPosForRightHand, e.itemPosForLeftHand) = (hand, body.Child("LeftHand"));
            (e.steamFromEars, e.cakeSplattersOnFace, e.cakeOnBody) = (Worn("SmokeFromEars"), Worn("CakeOnFace"), Worn("CakeOnBody"));
            e.cakeOnFace_Material = new("Cake on her face");
            (e.scream, e.clipOnGetup, e.explosionAudio, e.beesBittenClip) = (Line("vorla_scream_long"), Line("vorla_alert"), Line("vorla_pain"), Line("vorla_pain"));

            // This must be set before the first call of Dyed, which starts from it.
            e.normalEyes_Material = body.Child("Face")!.Get<Model>()!.Material;
            e.redEyes_Material = Dyed("Red eyes", "ff7a6a");
            e.greenEyes_Material = Dyed("Green eyes", "a5e86a");
            e.rashOnFace_Material = Dyed("Rash", "ff9c8c");
            e.tannicFace_Material = Dyed("Far too much tan", "c8763a");
            // Face and body hold the same material object here, as they do for chocolate below, so
            // changing one's tint changes the other's.
            e.faceBomb_Material = e.bodyBombMaterial = Dyed("Soot", "4a4348");
            e.choclateFaceMaterial = e.choclateBodyMaterial = Dyed("Chocolate", "7a4a2c");

            // Whatever else happens to her meanwhile, it does not stay for ever.
            e.steamFromEars.Get<DisableAfterTime>()!.eventOnDisable = new(Call.To(e, a => a.MakeNormalEyes()));

            // Makes a prop, hidden at first, that hangs on the bone its own EnemyHandObject names,
            // found by index in Bones. Initialize is called only once the prop hangs there.
            SceneObject Worn(string name)
            {
                var thing = Resources.Get<SceneObject>("EnemyHandsItems/" + name)!.Copy();
                var place = thing.Get<EnemyHandObject>()!;
                thing.SetParent(body.Child(Bones[(int)place.bodyPartToAttachWith])!, keepWorldPose: false);
                place.Initialize();
                // The steam's callback above fetches this component, so the 7 seconds also decide
                // when her eyes turn normal again.
                thing.Add<DisableAfterTime>(d => d.disableTime = 7);
                thing.Active = false;
                return thing;
            }

            Material Dyed(string name, Color tint)
            {
                // Name and tint go on what Own returns, not on the normal material directly, which
                // has to keep its look for when she recovers.
                var dyed = e.normalEyes_Material!.Own();
                (dyed.Name, dyed.Tint) = (name, tint);
                return dyed;
            }
        });
    }

    /// <summary>Where pranks feel her.</summary>
    static void Touch(SceneObject part, float radius)
    {
        // The part's own layer changes, so rays pass it by; only the trigger sphere is there to
        // feel contact.
        part.Layer = Layers.IgnoresRays;
        part.Add<SphereCollider>(s => (s.IsTrigger, s.Radius) = (true, radius));
    }

    /// <summary>Where thrown things hit her.</summary>
    static void Hit(SceneObject part, string tag, float radius)
    {
        // The tag tells a hit on the face from one on the body. The sphere itself is the same kind
        // that Touch gives her hand and pelvis.
        part.Tag = tag;
        Touch(part, radius);
    }
}
