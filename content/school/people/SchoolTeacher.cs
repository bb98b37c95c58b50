/*
 * Builds the teacher with her senses, voice, props and mishaps, and also the children who can hang
 * from her hand. Her root object carries the mind, the walking agent and the detection, and the
 * model below it carries the animator, the sight and the handler of her mishaps. The mind is made
 * first, because sight and handler are given a reference to it and take parts from it, and both
 * are then stored back in it. Other methods add stops to her rounds and the camera for the moment
 * when she catches him. The held children are templates, which the build looks up by name.
 */
using badStundent;
using Content.Gags;
using Content.People;
using static Content.School.Words;

namespace Content.School;

/// <summary>Dame Vorla as she keeps order at school, with everything that can be done to her.</summary>
static class SchoolTeacher
{
    /// <summary>
    /// Measured from the front of her face: up and back to the top of her head. Stars, flies,
    /// sparks and water share it, so they move together if it changes.
    /// </summary>
    static readonly Vector3 crown = new(0, 0.22f, -0.15f);

    static AnimatorRules Rules => field ??= Classmate.RulesOf("teacher");

    /// <summary>Just her figure in her costume, without her behaviour.</summary>
    public static SceneObject Figure()
    {
        // Works on a fresh copy, so that costume and rules don't touch the template. The build
        // expects to find an animator and a costume handler on the finished figure.
        var model = Copy("People/Vorla");
        model.Get<Animator>()!.Rules = Rules;
        Costumes.Dress(model);
        People.HerSkeleton.Under(model);
        return model;
    }

    public static AiLocomotion Build(SceneObject parent)
    {
        // Root and model have different tags, so a check for one doesn't match the other.
        var she = Classmate.Standing(parent, "Dame Vorla", default, InSchool.TeacherTag, height: 2);
        var voice = she.Voice(height: 1.6f);
        she.Add(new Speech { Source = voice });
        var model = Figure().Under(she);
        model.Tag = InSchool.TeacherBodyTag;
        // Her noises have a source of their own, apart from the one she speaks with, so that a
        // noise and her words can sound at once.
        model.Add(new Foley { source = model.Voice("Noises") });

        // These names must exist in her model. Nearly everything below hangs from one of the
        // three: what hits her head from the face, what she holds from the hand, shocks and crumbs
        // from the chest.
        SceneObject face = model.Child("FaceFront")!,
            hand = model.Child("RightHand")!,
            chest = model.Child("Torso")!;
        // The initializer runs before the component is added, so the agent, the colliders and the
        // props already exist when the mind joins her. The child for her hand is chosen here from
        // the saved character, and a later change of character needs a new build. Sight and
        // mishaps are missing until the two lines after this.
        var mind = she.Add(
            new AiLocomotion
            {
                NavAgent = she.Add(new Agent()),
                animator = model.Get<Animator>()!,
                audioSource = voice,
                NormalModel = model,
                characterCostumeHandler = model.Get<CharacterCostumeHandler>()!,
                normalModelCollider = model.Add(
                    new BoxCollider
                    {
                        IsTrigger = true,
                        Center = new(0, 0.9f, 0),
                        Size = new(0.4f, 1.8f, 0.4f),
                    }
                ),
                ragdollRigidbodies = Classmate.Limp(model, Vorla.Bones, mass: 190),
                dameVorlaRightHand = hand,
                kidInsideHandPrefab = Template(Saved.Character.Value == 1 ? "School/HeldWelna" : "School/HeldJory"),
                kidAIInsideHandPrefab = Template("School/HeldBully"),
                chair = she.Thing(HouseParts.Seats.Chair("Her chair", Pictures.Palette.Wine).Mesh, new(0, 0, -0.36f)).Hidden(),
                discoProps = she.Disco(height: 2.6f),
                teacherBeeHive = Mishaps.Hive(face),
                Bees = chest.Circling(Looks.Bees, default),
                plunger = Mishaps.Plunger(face, onTop: new(0, 0.42f, -0.18f)),
                teacherSlapTrigger = Mishaps.FlailingArms(face),
                HitParticles = face.Comic(Gags.Trace.Sparks, crown, size: 0.5f),
                AngryParticle = Mishaps.Ears(face),
                electrocutedParticle = chest.Sparkling("BFF0FF", speed: 3),
                skeleton = chest.Together("Shock", default, all => [all.Part("Bones").With(new People.XRay()), all.Thing(Looks.Bolts)]),
                dustVfx = face.Comic(Gags.Trace.Dust, size: 0.6f, color: Color.White),
                cloudVFX = chest.Comic(Gags.Trace.Crumbs, size: 0.4f, color: "FFE07A"),
                ChaseClips = Clips("vorla_catch_1", "vorla_catch_2", "vorla_catch_3"),
                AlertClips = Clips("vorla_escape_2", "vorla_escape_3"),
                angryClip = Clips("vorla_detention", "vorla_anger", "vorla_escape_1"),
                GettingHitAudio = Clip("vorla_hit_2"),
                teacherAlertAudio = Clip("vorla_hit_4"),
                discodance = Clip("music_school_disco"),
                catchSound = Clip("sting_seen"),
                electrocuteSfx = Clip("stun_gun"),
                sneezeSound = Clip("vorla_sneeze"),
            }
        );
        // Must be set before the first frame, because the alarm at the edge of the screen reads it
        // through the mind during the mini game.
        mind.fieldOfView = Sight(mind);
        // Takes the animator, the model and the plunger from the mind, so those have to be filled
        // in first.
        mind.teacherAnimHandler = WhatBefallsHer(mind);
        she.Add(
            new DetectionManager
            {
                aiLocomotion = mind,
                wallsLayer = Walls,
                targetLayer = Layers.Mask(Constant.LAYER.SOUNDRANGE),
                playerLayer = Layers.Mask(Constant.LAYER.PLAYER),
            }
        );
        // Her capsule collider has to be on her by now, since nothing in this method adds it by
        // name.
        var mark = Teacher.HerSelf.OutOfView(model, she.Get<CapsuleCollider>()!);
        mark.IconSize = 10;
        // Sets the mark's icon and whether it is enabled anew in each frame, so setting either of
        // them elsewhere doesn't last.
        she.Add(new ComesAfterHim { Mind = mind, Mark = mark });
        she.Add(new StaysOnHerBody { Chest = chest });
        return mind;
    }

    /// <summary>
    /// Her model now has two trigger boxes, so this one is handed over directly instead of being
    /// looked up by type. It is 1.1 deep around a middle 0.2 ahead of her, and so reaches 0.75 in
    /// front and 0.35 behind, well beyond the box around her body. The chase music loops on its own
    /// object and leaves her voice free.
    /// </summary>
    static FieldOfView Sight(AiLocomotion mind) =>
        mind.NormalModel.Add(
            new FieldOfView
            {
                locomotion = mind,
                boxCollider = mind.NormalModel.Add(
                    new BoxCollider
                    {
                        IsTrigger = true,
                        Center = new(0, 0.9f, 0.2f),
                        Size = new(1, 1.8f, 1.1f),
                    }
                ),
                _chaseAudioSource = mind
                    .Object.Part("Chase music")
                    .Add(
                        new AudioSource
                        {
                            Clip = Clip("music_chase"),
                            Loop = true,
                            Volume = 0.75f,
                        }
                    ),
            }
        );

    /// <summary>Adds the props, effects and sounds of everything that can happen to her, hidden until her clips need them.</summary>
    static AnimationHandler WhatBefallsHer(AiLocomotion mind)
    {
        // Fetched again by name from the mind, so this method needs nothing but a mind whose model
        // is set.
        SceneObject she = mind.Object,
            model = mind.NormalModel,
            face = model.Child("FaceFront")!,
            hand = model.Child("RightHand")!,
            chest = model.Child("Torso")!;
        // What is fixed to the face or chest follows her movements, while puddle, dust and alert
        // hang from her root and stay with her place on the ground. The plunger is the very object
        // that the mind holds, so hiding it in one place hides it in the other. The steam from her
        // ears, by contrast, is made anew for each field, and so are the two irons, so those can
        // be shown separately.
        return model.Add(
            new AnimationHandler
            {
                teachAILocomotion = mind,
                teacherAnimator = mind.animator,
                Burger = hand.Thing(Looks.Burger).Hidden(),
                Fire = face.Comic(Gags.Trace.FireBreath, new(0, -0.1f, 0.05f), size: 0.8f),
                BombEffect = chest.Explosion(size: 0.6f),
                singed = face.Together(
                    "Singed",
                    default,
                    all => [all.Thing(Looks.Singed, size: 0.95f), all.Plume(Effects.Smoke, crown * 2)]
                ),
                peel = Mishaps.Peel(face, new(0, 0.27f, -0.04f)),
                darts = Looks.Darts(face),
                handPrint = face.Thing(Looks.HandPrint, new(0, 0.01f, 0)).Hidden(),
                ironMark = face.Thing(Looks.IronMark).With(new Coats()).Hidden(),
                chalk = face.Thing(Looks.Powdered, new(0, 0.03f, 0), size: 0.9f).With(new Coats()).Hidden(),
                CakeSplatter = face.Thing(Looks.Creamed).Hidden(),
                ketchupOnface = SauceAndChips(face),
                waterCovering = Mishaps.Soaked(face),
                waterSplashfx = face.Gush(crown),
                // The balloon bounces off her nose, and then comes down on her head.
                balloon = model
                    .Thing(Looks.Balloon, new(0, 1.5f, 0.4f), size: 2)
                    .With(
                        new ClipPlayer
                        {
                            Clips = [PartsClip.Read("Bounce", "0 . at 0 1.5 .4 | 1 . at 0 2.4 .12 out | 1.95 . at 0 1.95 0 in")],
                            PlayOnStart = "Bounce",
                        }
                    )
                    .Hidden(),
                puddle = she.Thing(Looks.Puddle, new(0, 0.008f, 0), size: 1.2f).Hidden(),
                DizzyParticles = face.Circling(Looks.Stars, crown),
                EyeStarParticle = face.Comic(Gags.Trace.Pow, size: 0.6f),
                flieseffect = face.Circling(Looks.Flies, crown),
                IronObj = face.Thing(Looks.FlatIron, new(0, 0, 0.03f), new(-90, 180, 0), size: 1.15f).Hidden(),
                IronFootObj = model
                    .Thing(Looks.FlatIron, new(0.12f, 0, 0.62f), new(0, 110, 0), size: 1.4f)
                    .With(new ComesFrom { Start = new(0, 1.7f, 0.3f), Seconds = 0.4f })
                    .Hidden(),
                InjuredEmoji = face.Circling(Looks.Stars, crown),
                HitFaceVFX = face.Comic(Gags.Trace.Steam, new(0, 0.2f, 0), size: 0.5f),
                BangText = model
                    .Child("FootRight")!
                    .Together(
                        "Sore toe",
                        new(0, 0, 0.15f),
                        all => [all.Comic(Gags.Trace.Pow), all.Thing(Looks.SoreToe), all.Circling(Looks.Stars, new(0, 0.15f, 0))]
                    ),
                GroundHitParticles = she.Puff(Effects.Dust, size: 0.8f),
                plungerOnDameVorlaFace = mind.plunger,
                peg = face.Thing(Looks.Peg, new(0, -0.015f, 0.03f), new(0, 0, -22), size: 1.1f).Hidden(),
                fartFx = model.Child("DameVorlaPelvis")!.Fart(size: 1.1f),
                fallSmokeFx = she.Comic(Gags.Trace.Dust),
                sneezePartcile = face.Sneeze(size: 0.7f),
                redAlertIcon = Alert(she),
                earsParticles = [Mishaps.Ears(face)],
                EarFog = [Mishaps.Ears(face)],
                EatSound = Clip("eat"),
                BlastSound = Clip("explosion"),
                BurgerScreamSound = Clip("vorla_scream"),
                BurgerSniffingSound = Clip("bees"),
                BurgerFireSound = Clip("ignite"),
                IronHitSound = Clip("bonk"),
                AfterIronHitSound = Clip("thud_body"),
                ScreamSound = Clip("vorla_scream"),
                slapScreamSound = Clip("vorla_pain"),
                longScreamSound = Clip("vorla_scream_long"),
                screamDameVorla = Clip("vorla_scold"),
                slipSound = Clip("slip"),
                fallSound = Clip("vorla_fear_1"),
                dizzySound = Clip("vorla_dizzy"),
                fartSound = Clip("whoopee"),
                fartFallSound = Clip("fall_whistle"),
                CakeHitSound = Clip("splat"),
                CakeDizzyAudio = Clip("vorla_dizzy"),
                CakeLickAudio = Clip("vorla_yum"),
                WinkEyeSound = Clip("star"),
                AfterCakeHitSound = Clip("vorla_disgust"),
                SuspenseSound = Clip("snare_roll"),
                AfterLickSound = Clip("vorla_laugh"),
                gibberishSounds = Clips("vorla_mutter"),
            }
        );
    }

    /// <summary>Ketchup in her face. The chips follow a little later.</summary>
    static SceneObject SauceAndChips(SceneObject face)
    {
        var sauce = face.Thing(Looks.Sauce).Hidden();
        // The chips hang from the sauce, so they are hidden and shown with it. They stay at size
        // .001, too small to see, until 1.05 seconds. Within a hundredth of a second they then
        // grow and jump to 1.5 above her face, and land at 1.4, where they tilt and spring back.
        // The keys at 1.05 hold them still, for without them they would grow and rise slowly from
        // the start.
        sauce
            .Thing(Looks.Chips, new(0, 0.4f, -0.14f))
            .With(
                new ClipPlayer
                {
                    Clips =
                    [
                        PartsClip.Read(
                            "Falls",
                            "0 . size .001 | 1.05 . size .001 | 1.06 . size 1.25 | 0 . at 0 .4 -.14 | 1.05 . at 0 .4 -.14 | 1.06 . at 0 1.5 -.14 | 1.4 . at 0 .4 -.14 in | 1.4 . turn 0 0 20 | 1.7 . turn 0 0 -8 spring"
                        ),
                    ],
                    PlayOnStart = "Falls",
                }
            );
        return sauce;
    }

    /// <summary>The sounds that she makes while she goes about her duties.</summary>
    static readonly Dictionary<badStundent.Enemy_States, string> murmurs = new()
    {
        [badStundent.Enemy_States.Task1] = "vorla_hm",
        [badStundent.Enemy_States.Task2] = "vorla_snore",
        [badStundent.Enemy_States.Task3] = "vorla_hum_1",
        [badStundent.Enemy_States.Task4] = "vorla_hum_2",
        [badStundent.Enemy_States.Task5] = "vorla_laugh",
        [badStundent.Enemy_States.Task6] = "vorla_yum",
        [badStundent.Enemy_States.Task7] = "vorla_hum_3",
    };

    /// <summary>Adds a stop to her rounds.</summary>
    public static void Duty(this SceneObject round, Spot at, badStundent.Enemy_States task, float seconds)
    {
        var place = round.Stop(at, task, seconds);
        // A task without a murmur leaves the sounds of the stop as they were made.
        if (murmurs.TryGetValue(task, out var sound))
            place.audioClips = [Clip(sound)];
    }

    static SceneObject Alert(SceneObject she)
    {
        // Floats at 2.2, just above her height of 2, and hangs from the root, so nodding or
        // falling clips don't shake it.
        var mark = Effects.Marker("Alert", SchoolPictures.Alert, 110).Under(she).Hidden();
        mark.LocalPosition = new(0, 2.2f, 0);
        return mark;
    }

    /// <summary>Adds a camera that shows her and the child she is holding, from the front.</summary>
    public static SceneObject CaughtCamera(AiLocomotion she)
    {
        // Hangs from her root, so it goes wherever she catches him. It starts hidden, and the
        // caller has to show it.
        var shot = she.Object.Shot("Caught camera", new(-0.9f, 1.6f, 2.4f), new(0.15f, 1.55f, 0.3f), order: 5, fieldOfView: 46).Hidden();
        // Finds her face through the model, so she must have been built before.
        shot.Get<Camera>()!.Subject = she.NormalModel.Child("FaceFront");
        shot.Get<Camera>()!.HiddenBy = Walls;
        return shot;
    }

    /// <summary>
    /// The build asks for this name as text, so the two must be changed together. The same goes for
    /// the other two held children.
    /// </summary>
    [Template("School/HeldJory")]
    static SceneObject HeldJory() => Held("HeldJory", Copy("People/Jory"));

    [Template("School/HeldWelna")]
    static SceneObject HeldWelna() => Held("HeldWelna", Copy("People/Welna"));

    [Template("School/HeldBully")]
    static SceneObject HeldBully()
    {
        // He bawls, while the player's child kicks, which is what he would do if no clip were
        // named.
        var bully = Held("HeldBully", Pupils.Bully.Figure(), "school_bawl");
        // The mount on his head bone gives the tears a place that moves with his face. They are
        // switched on here, so he weeps from the start.
        Cast.Mount(bully, "FaceFront", Bone.Head, new(0, 0.15f, 0.15f)).Comic(Gags.Trace.Tears, size: 0.7f).Active = true;
        // The hanging allows for this scale when it works out where his collar is, so he still
        // meets her hand.
        bully.LocalScale = Bully.Size;
        // Moves the grip from the back of the collar to the front, and turns him by 200 degrees
        // instead of -10, so that he looks at her.
        bully.Get<Dangles>()!.FacesHer = true;
        return bully;
    }

    /// <summary>
    /// Expects a copy of its own, since it renames the child and replaces his rules. The result
    /// works just under her hand or another object with an agent above it, because the hanging
    /// takes its place from the parent and its direction from that agent.
    /// </summary>
    static SceneObject Held(string name, SceneObject child, string clip = "school_kick")
    {
        child.Name = name;
        // A single clip replaces whatever rules the figure came with, so he doesn't walk or idle
        // while he hangs.
        child.Get<Animator>()!.Rules = AnimatorRules.Of(Cast.Moves.Clip(clip));
        return child.With(new Dangles());
    }
}
